import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { theme } from '#/ui/theme/theme';
import { NothingToShow } from './NothingToShow';
import { OnWork } from './onWork';
import { useAnnouncement } from './useAnnouncement';
import { WayOut } from './WayOut';

type LoadFailureProps = {
  /** What couldn't be loaded. */
  title: string;
  /** Why, where somebody has said so. */
  reason?: string;
  /** Loads it anew. The button spins until that has ended. */
  onRetry: () => unknown;
  /** Tells more of what is missing than the usual one. */
  picture?: ImageSourcePropType;
  /** Stands among other content, without a picture. Otherwise it fills the page. */
  isSection?: boolean;
};

/** Stands where something couldn't be loaded, and tries again on request. */
export function LoadFailure(props: LoadFailureProps) {
  const { title, reason, onRetry, picture = imageAssets.alert, isSection = false } = props;
  const { isBusy, run } = useBusy();
  useAnnouncement(title);
  return (
    <NothingToShow
      description={reason}
      picture={isSection ? undefined : picture}
      style={isSection ? styles.section : styles.page}
      testID="loadFailure"
      title={title}
    >
      <OnWork value={null}>
        <Button center linkGreen onPress={() => run(async () => onRetry())} showSpinner={isBusy} variant="outlined">
          Try again
        </Button>
      </OnWork>
      <WayOut />
    </NothingToShow>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', padding: theme.spacing(4) },
  section: { flexGrow: 0, paddingVertical: theme.spacing(2) },
});

/*
 * Invites customers to pick a store, in two forms that share one text and one button to the store
 * search. StoreTooltip is a panel above a store that was only guessed, and can be dismissed;
 * NoStore fills the page when there is none to show, so it offers no way to dismiss it. Whether
 * the panel is still shown is up to the parent, which gets told through onDismiss.
 */
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Button } from '#/ui/buttons/Button';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

const INVITATION = "Find out what's happening at your favorite store or place a pickup order from the café.";

/** Leads customers without a store of their own to the finder. */
export const StoreTooltip = ({ onDismiss }: { onDismiss: () => void }) => (
  <View style={styles.panel}>
    <Text style={styles.text}>{INVITATION}</Text>
    <View style={styles.buttons}>
      <FindButton />
      <Button linkGreen onPress={onDismiss} size="small" textTransform="none">
        Dismiss
      </Button>
    </View>
  </View>
);

/** The same where there is no store to show either. */
export const NoStore = () => (
  <NothingToShow picture={imageAssets.emptyStoreList} style={styles.page} testID="noStore" title={INVITATION}>
    <FindButton />
  </NothingToShow>
);

/**
 * Defined below the components that use it, which works because they read it only when they
 * render, after the module has been evaluated.
 */
const FindButton = () => (
  <Button
    onPress={() => navigate(Routes.MY_QF__SEARCH_STORE)}
    size="small"
    style={styles.find}
    textTransform="none"
    variant="contained"
  >
    Find My Q&F
  </Button>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  panel: { gap: spacing(2), padding: spacing(2), borderRadius: 4, backgroundColor: palette.lightYellow },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  find: { paddingVertical: spacing(1), paddingHorizontal: spacing(2) },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  page: { justifyContent: 'center', padding: spacing(4) },
});

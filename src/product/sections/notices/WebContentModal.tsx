import { StyleSheet } from 'react-native';
import { CQContentRenderGate } from '#/content/CQContent';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type WebContentModalProps = {
  isOpen: boolean;
  onDismiss: () => void;
  header: string;
  /** The address of managed content. */
  url: string;
};

/** Something that the shop's editors wrote, in a sheet. */
export const WebContentModal = ({ isOpen, onDismiss, header, url }: WebContentModalProps) => (
  <ModalControl
    fullContent
    header={
      <Text accessibilityRole="header" style={styles.header}>
        {header}
      </Text>
    }
    isOpen={isOpen}
    onDismiss={onDismiss}
  >
    <CQContentRenderGate cqContent={{ source: url }} isNoResponsiveCss onPressLink={onDismiss} />
  </ModalControl>
);

const styles = StyleSheet.create({
  header: {
    ...theme.typography.body1,
    color: theme.palette.grey1,
    textAlign: 'center',
    marginHorizontal: 56,
    marginBottom: theme.spacing(2),
  },
});

/*
 * Shows a web page in a sheet at the bottom of the screen, under a head with a close button. The
 * parent owns the open state and hears of a closing in two ways: `onClose` when the customer
 * dismisses the sheet, and `setModalWebview(false)` when the page itself asks to be closed.
 */
import { StyleSheet, View } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { ModalHost } from '#/ui/overlays/ModalHost';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { theme } from '#/ui/theme/theme';
import { UserSessionWebview } from './UserSessionWebview';

type ModalWebViewProps = {
  /** Whether the sheet is open. */
  modalWebview: boolean;
  /**
   * Passed on as `url`, which takes precedence over the page named by the route beneath.
   */
  webviewUrl: string;
  /** Called with false when the customer follows a link to a screen of the app. */
  setModalWebview: (isOpen: boolean) => void;
  /** The customer closes the sheet. */
  onClose: () => void;
};

/** A web page in a sheet over the screen. */
export function ModalWebView({ modalWebview, webviewUrl, setModalWebview, onClose }: ModalWebViewProps) {
  // Giving `closeModal` also tells `UserSessionWebview` that it stands in a sheet, so it leaves
  // the header and the title of the screen beneath alone.
  return (
    <ModalHost
      accessibilityLabel="Web page"
      animationType="fade"
      backdropOpacity={0.4}
      contentStyle={styles.sheet}
      headHeight={HEAD_HEIGHT}
      isVisible={modalWebview}
      onRequestClose={onClose}
      onSwipeDown={onClose}
      style={styles.screen}
    >
      <ScreenContainer style={styles.page}>
        <View style={styles.head}>
          <View style={styles.topLine} />
          <View style={styles.closeRow}>
            <Button accessibilityLabel="close" icon onPress={onClose}>
              <Icon size={32} source={icons.icon_close} />
            </Button>
          </View>
        </View>
        <View style={styles.divider} />
        <UserSessionWebview closeModal={() => setModalWebview(false)} url={webviewUrl} />
      </ScreenContainer>
    </ModalHost>
  );
}

const { palette } = theme;
/**
 * Used for the drawn head and for the `headHeight` given to `ModalHost`, so that both agree. The
 * line takes 12 of the 64 and the row's padding 4, which leaves 48 for the button with its icon of
 * 32.
 */
const HEAD_HEIGHT = 64;
/**
 * Shared by the sheet and the page in it, so that their corners match.
 */
const roundedTop = { borderTopLeftRadius: 15, borderTopRightRadius: 15 };

const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end' },
  sheet: {
    ...roundedTop,
    height: phoneSystem === 'ios' ? '85%' : '95%',
    overflow: 'hidden',
    backgroundColor: palette.lightYellow,
  },
  page: roundedTop,
  head: { height: HEAD_HEIGHT },
  topLine: { alignSelf: 'center', width: 29, height: 4, marginTop: 8, borderRadius: 2, backgroundColor: palette.grey5 },
  closeRow: { alignItems: 'flex-end', paddingTop: 4, paddingHorizontal: 16 },
  divider: {
    marginBottom: 1,
    borderTopWidth: 0.5,
    borderTopColor: palette.grey3,
    boxShadow: '1px 1px 4px rgba(0, 0, 0, 0.9)',
  },
});

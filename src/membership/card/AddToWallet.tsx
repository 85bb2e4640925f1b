/*
 * Shows the wallet's badge and, at a press, fetches a pass for the card and hands it to the
 * phone's wallet. `run` covers the fetching, during which a spinner takes the badge's place. The
 * sheets are left only once there is a pass, so a failure before that leaves the customer where
 * they were, with a toast.
 */
import { Image, StyleSheet, View } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { WalletAPI } from '#/platform/wallet';
import { membership } from '#/ui/assets/membership';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { useLeaveSheets } from '#/ui/overlays/sheetsAround';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { Spinner } from '#/ui/screens/Spinner';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { fetchWalletPass, type MembershipWalletPassRequest, openWallet } from './walletPass';

type AddToWalletProps = {
  /** Null for a card of which there is no pass. */
  card: MembershipWalletPassRequest | null;
  /**
   * Called only after `openWallet` has reported success.
   */
  onAdded?: () => void;
};

/** Puts the member's card into the phone's wallet. */
export function AddToWallet({ card, onAdded }: AddToWalletProps) {
  const { isBusy, run } = useBusy();
  const leaveSheets = useLeaveSheets();
  const toast = useToast();
  // Finds the toast host when there is something to tell, not at render: the sheet that was open
  // may be gone by then.
  const tell = (text: string) => showErrorToast(text, uppermostToasts(toast));

  async function add() {
    if (!card) return tell("This card can't be added to a wallet.");
    // Only iOS is asked, as `&&` stops short elsewhere. It comes before the fetch, so that no pass
    // is requested for a phone that can't take it.
    if (phoneSystem === 'ios' && !WalletAPI.canAddPasses()) return tell('This device has no wallet for your card.');
    const pass = await fetchWalletPass(card);
    // 'left' is a truthy string and would pass the next check as if it were a pass. It ends
    // without a message.
    if (pass === 'left') return;
    if (!pass) return tell(FAILED);
    // The wallet opens from the callback, after the pass has arrived. `add` doesn't wait for it,
    // so the spinner doesn't stand for this step.
    leaveSheets(async () => {
      if (await openWallet(pass)) onAdded?.();
      else tell(FAILED);
    });
  }

  return (
    <View style={styles.area} testID="membershipModal_addToWalletButtonContainer">
      {isBusy ? (
        <Spinner accessibilityLabel="loading" />
      ) : (
        <Touchable
          accessibilityLabel="Add to Wallet"
          hitSlop={6}
          onPress={() => run(add)}
          style={styles.badge}
          testID="membershipModal_addToWalletButton"
        >
          <Image
            resizeMode="contain"
            source={phoneSystem === 'ios' ? membership.appleWallet : membership.androidWallet}
          />
        </Touchable>
      )}
    </View>
  );
}

const FAILED = "Your card couldn't be added to your wallet. Please try again.";

/**
 * The fixed height and least width keep the area from jumping when spinner and badge change
 * places.
 */
const styles = StyleSheet.create({
  area: { minWidth: 111, height: 36, alignItems: 'center', justifyContent: 'center' },
  badge:
    phoneSystem === 'ios'
      ? {}
      : { width: '100%', alignItems: 'center', borderRadius: 4, backgroundColor: theme.palette.grey1 },
});

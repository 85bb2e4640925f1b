/*
 * Shows the membership in a sheet and, for a customer who wants to link one, leads on to a second
 * sheet or to the login. `link` only notes the wish and asks the parent to close the drawer;
 * `goOn` runs once the drawer is hidden, reads the note and takes the next step. `onGone` is put
 * off while linking goes on, and is handed to the linking sheet instead.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { theme } from '#/ui/theme/theme';
import { MembershipBenefits } from '../benefits/MembershipBenefits';
import { LinkMembershipSheet } from '../linking/LinkMembershipSheet';
import { useMember } from '../member';
import { areProgrammesOffered, isGuest, isMembershipKnown } from '../membershipType';
import { UnknownMembership } from '../UnknownMembership';
import { MembershipHeader } from './MembershipHeader';

type MembershipDrawerProps = {
  isOpen: boolean;
  onDismiss: () => void;
  /** The drawer is gone, and so is what it had opened. */
  onGone?: () => void;
};

/** A sheet with the member's card, or with what members get. */
export function MembershipDrawer({ isOpen, onDismiss, onGone }: MembershipDrawerProps) {
  const [isLinking, setIsLinking] = useState(false);
  // A ref, because the wish changes nothing on the screen and `goOn` has to read the latest value
  // whichever render it comes from.
  const wantsToLink = useRef(false);

  function link() {
    wantsToLink.current = true;
    onDismiss();
  }

  /** One sheet after the other: never two at once. */
  function goOn() {
    if (!wantsToLink.current) return onGone?.();
    // Cleared so that the next time the drawer is simply dismissed, linking doesn't start again.
    wantsToLink.current = false;
    if (!isGuest()) return setIsLinking(true);
    onGone?.();
    navigate(Routes.ONBOARDING__LOGIN_SIGNUP);
  }

  return (
    <>
      <ModalControl
        header={<SheetTitle testID="membershipModal_membershipHeaderText" text="Membership" />}
        isFullWidth
        isOpen={isOpen}
        onDismiss={onDismiss}
        onModalHide={goOn}
        yellowBackground
      >
        <DrawerContent onLink={link} />
      </ModalControl>
      <LinkMembershipSheet
        isOpen={isLinking}
        onDismiss={() => setIsLinking(false)}
        onGone={onGone}
        source="Membership Drawer"
      />
    </>
  );
}

function DrawerContent({ onLink }: { onLink: () => void }) {
  const { membershipType: type } = useMember();
  const isKnown = useCustomer(isMembershipKnown);
  // Employees and premium members get no offers, and legacy members get them only while the
  // programmes are offered. The other types, guests among them, see the benefits as soon as the
  // membership is known.
  const hasOffers = !['employee', 'premium'].includes(type) && (type !== 'legacy' || areProgrammesOffered());
  return (
    <View style={styles.content}>
      <MembershipHeader place="Membership Drawer" />
      {isKnown ? hasOffers && <MembershipBenefits onLink={onLink} place="Membership Drawer" /> : <UnknownMembership />}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: theme.spacing(4), paddingHorizontal: theme.spacing(2), paddingBottom: theme.spacing(3) },
});

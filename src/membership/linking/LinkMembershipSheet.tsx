/*
 * Puts the card form into a modal sheet with a title and ties both to one opening, which the form
 * uses to report problems and to close itself. Whether the sheet is open is up to the parent,
 * through isOpen and onDismiss.
 */
import { DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { atForm } from '#/core/holders/forms';
import { useOpening } from '#/navigation/useOpening';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import type { MembershipSource } from './addMembershipAction';
import { CartAddMembershipCard } from './CartAddMembershipCard';

type LinkMembershipSheetProps = {
  isOpen: boolean;
  onDismiss: () => void;
  /**
   * Handed on as onModalHide, apart from onDismiss, which is the request to close.
   */
  onGone?: () => void;
  source: MembershipSource;
};

export function LinkMembershipSheet({ isOpen, onDismiss, onGone, source }: LinkMembershipSheetProps) {
  const opening = useOpening({
    isOpen,
    onClose: onDismiss,
    onProblem: atForm(DISCOUNTS_FORM),
    subject: 'Your membership',
  });
  return (
    <ModalControl
      header={<SheetTitle testID="membershipModal_linkMembershipHeader" text="Link Membership" />}
      isOpen={isOpen}
      onDismiss={onDismiss}
      onModalHide={onGone}
    >
      <CartAddMembershipCard opening={opening} source={source} />
    </ModalControl>
  );
}

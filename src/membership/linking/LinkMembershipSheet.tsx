import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import type { MembershipSource } from './addMembershipAction';
import { CartAddMembershipCard } from './CartAddMembershipCard';

type LinkMembershipSheetProps = {
  isOpen: boolean;
  onDismiss: () => void;
  onGone?: () => void;
  source: MembershipSource;
};

export const LinkMembershipSheet = ({ isOpen, onDismiss, onGone, source }: LinkMembershipSheetProps) => (
  <ModalControl
    header={<SheetTitle testID="membershipModal_linkMembershipHeader" text="Link Membership" />}
    isOpen={isOpen}
    onDismiss={onDismiss}
    onModalHide={onGone}
  >
    <CartAddMembershipCard modalClose={onDismiss} source={source} />
  </ModalControl>
);

import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import type { MembershipSource } from './addMembershipAction';
import { CartAddMembershipCard } from './CartAddMembershipCard';

type LinkMembershipSheetProps = { isOpen: boolean; onDismiss: () => void; source: MembershipSource };

export const LinkMembershipSheet = ({ isOpen, onDismiss, source }: LinkMembershipSheetProps) => (
  <ModalControl header={<SheetTitle text="Link Membership" />} isOpen={isOpen} onDismiss={onDismiss}>
    <CartAddMembershipCard modalClose={onDismiss} source={source} />
  </ModalControl>
);

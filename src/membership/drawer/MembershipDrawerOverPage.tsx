import { useState } from 'react';
import { MembershipDrawer } from './MembershipDrawer';

/** The drawer in place of the site's own page about the membership: open at once, and gone when it is closed. */
export function MembershipDrawerOverPage({ handleMembershipModal }: { handleMembershipModal: () => void }) {
  const [isOpen, setIsOpen] = useState(true);
  return <MembershipDrawer isOpen={isOpen} onDismiss={() => setIsOpen(false)} onGone={handleMembershipModal} />;
}

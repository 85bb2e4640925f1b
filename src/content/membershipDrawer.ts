import type { ComponentType } from 'react';

type MembershipDrawerProps = {
  /** The drawer, open from the start, is closed again, and so is everything that it had opened. */
  handleMembershipModal: () => void;
};

/** Loads the drawer's code when it is first shown. */
type GetDrawer = () => ComponentType<MembershipDrawerProps>;

let getDrawer: GetDrawer | undefined;

/** The drawer with the membership's benefits belongs to a feature, which puts it in here when the app starts. */
export function plugInMembershipDrawer(getComponent: GetDrawer) {
  getDrawer = getComponent;
}

export const membershipDrawer = () => getDrawer?.();

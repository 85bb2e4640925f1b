import type { ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { myYarnixProfileSelector } from '../../me/selectors';
import type { MemberProfile } from '../../records/member';
import { Known } from '../Known';
import { fetchProfileAction } from '../members';

/** A page about how the community knows the customer. */
export const MyProfile = ({ children }: { children: (profile: MemberProfile) => ReactElement }) => (
  <Known
    failure="Your profile couldn't be loaded."
    load={fetchProfileAction}
    value={useSelector(myYarnixProfileSelector)}
  >
    {children}
  </Known>
);

import type { ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { fetchProfileAction } from '../../members';
import type { MemberProfile } from '../../records/member';
import { myYarnixProfileSelector } from '../../selectors';
import { Known } from '../Known';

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

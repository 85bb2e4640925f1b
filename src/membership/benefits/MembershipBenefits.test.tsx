import { render, screen } from '@testing-library/react-native';
import { useMembershipContext } from '../MembershipContext';
import { MembershipBenefits } from './MembershipBenefits';

let mockConfig = {};
jest.mock('#/core/config/remoteConfig', () => ({
  ...jest.requireActual('#/core/config/remoteConfig'),
  nodeConfig: () => mockConfig,
}));

const REWARDS = 'Join Rewards';
const PREMIUM = 'Join Premium';
const LINK = 'Link Membership';
const TERMS = 'Terms & Conditions';
const COMPARISON = 'Yearly Cost';

const guest = 'not-member';

test.each([
  ['a guest', guest, true, [COMPARISON, REWARDS, PREMIUM, LINK, TERMS]],
  ['a guest while nothing new is on offer', guest, false, [REWARDS, PREMIUM, LINK, TERMS]],
  ['a former member', '14', true, [COMPARISON, REWARDS, PREMIUM, LINK, TERMS]],
  ['a former member while nothing new is on offer', '14', false, [REWARDS, PREMIUM, LINK]],
  ['a rewards member', '19', true, [COMPARISON, PREMIUM, LINK, TERMS]],
  ['a premium member', '16', true, [TERMS]],
])('%s finds what is there for them', (_, id, enableNewMembership, expected) => {
  mockConfig = { enableNewMembership };
  useMembershipContext.setState({ rawMembershipType: { id, description: '' } });
  render(<MembershipBenefits onLink={() => {}} place="Account Page" />);
  const all = [COMPARISON, REWARDS, PREMIUM, LINK, TERMS];
  expect(all.filter((text) => screen.queryByText(text))).toEqual(expected);
});

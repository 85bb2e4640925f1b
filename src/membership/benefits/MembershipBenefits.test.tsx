/*
 * Renders the benefits for six kinds of customer and checks which of five texts are on the screen.
 * The membership type is put straight into the context, and the flag comes from the mocked
 * `nodeConfig`.
 */
import { render, screen } from '@testing-library/react-native';
import { useMembershipContext } from '../MembershipContext';
import type { MembershipType } from '../programmes';
import { MembershipBenefits } from './MembershipBenefits';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names start with `mock`. `nodeConfig` reads it at each call, so every case can set its own.
 */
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

test.each<[string, MembershipType, boolean, string[]]>([
  ['a guest', 'guest', true, [COMPARISON, REWARDS, PREMIUM, LINK, TERMS]],
  ['a guest while nothing new is on offer', 'guest', false, [REWARDS, PREMIUM, LINK, TERMS]],
  ['a former member', 'legacy', true, [COMPARISON, REWARDS, PREMIUM, LINK, TERMS]],
  ['a former member while nothing new is on offer', 'legacy', false, [REWARDS, PREMIUM, LINK]],
  ['a rewards member', 'rewards', true, [COMPARISON, PREMIUM, LINK, TERMS]],
  ['a premium member', 'premium', true, [TERMS]],
])('%s finds what is there for them', (_, membershipType, enableNewMembership, expected) => {
  mockConfig = { enableNewMembership };
  useMembershipContext.setState({ membershipType });
  render(<MembershipBenefits onLink={() => {}} place="Account Page" />);
  // `filter` keeps this order, so the expected lists must follow it; it proves nothing about the
  // order on the screen. `queryByText` throws if a text is there twice.
  const all = [COMPARISON, REWARDS, PREMIUM, LINK, TERMS];
  expect(all.filter((text) => screen.queryByText(text))).toEqual(expected);
});

/*
 * Maps each member type to the pictures and colours of its card, and works out the card's size
 * from the screen. Whether an entry has a `back` decides more than looks: `MembershipCard` lets a
 * card turn only where there is one, and otherwise shows the barcode at once.
 */
import type { ImageRequireSource } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { membershipCards } from '#/ui/assets/membershipCards';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import type { MemberType } from '../membershipType';

const { palette } = theme;

/** The side with the barcode. */
type Face = { name: string; picture: ImageRequireSource; title: ImageRequireSource; miniature: ImageRequireSource };

/** The side with rewards and stamps, for the memberships that collect them. */
export type Back = { ground: string; text: string; accent: string; smallPrint: string; ampersand: ImageRequireSource };

/**
 * Shared by `legacy` and `legacyRewards`, so `name` is the same for both and can't tell them
 * apart. It has to be declared before `cardLooks`, which reads it while it is built.
 */
const legacy: Face = {
  name: 'legacy',
  picture: membershipCards.legacyCard,
  title: membershipCards.legacyCardText,
  miniature: membershipCards.legacyMembershipCardImg,
};

/** How the card of each kind of member looks. */
export const cardLooks: Record<MemberType, Face & { back?: Back }> = {
  premium: {
    name: 'premium',
    picture: membershipCards.premiumCard,
    title: membershipCards.premiumCardText,
    miniature: membershipCards.premiumMembershipCardImg,
    back: {
      ground: palette.navyBlue,
      text: palette.white,
      accent: palette.lightGold,
      smallPrint: palette.lightBlue,
      ampersand: membershipCards.ampersandGlitter,
    },
  },
  rewards: {
    name: 'rewards',
    picture: membershipCards.rewardsCard,
    title: membershipCards.rewardsCardText,
    miniature: membershipCards.rewardMembershipCardImg,
    back: {
      ground: palette.teal,
      text: palette.white,
      accent: palette.lightTan,
      smallPrint: palette.white,
      ampersand: icons.ampersandLight,
    },
  },
  legacyRewards: {
    ...legacy,
    back: {
      ground: palette.lightGold,
      text: palette.grey1,
      accent: palette.grey1,
      smallPrint: palette.grey2,
      ampersand: membershipCards.ampersandGold,
    },
  },
  legacy,
  employee: {
    name: 'employee',
    picture: membershipCards.employeeCard,
    title: membershipCards.employeeCardText,
    miniature: membershipCards.employeeMembershipCardImg,
  },
};

/**
 * Screens from 414 points upwards reach this width, as 32 of them go to the margins.
 */
const WIDEST = 382;

/** As wide as the phone allows, in the shape of a card for a purse. */
export function useCardSize() {
  // A screen 375 points wide gives a card of 343 by 217.
  const width = Math.min(useResponsiveDimensions().width - 32, WIDEST);
  return { width, height: Math.round(width / 1.58064) };
}

import { pictureTable } from './pictureTable';

/** Card art of each membership kind, and the pictures of the membership pages. */
export const membershipCards = pictureTable({
  employeeCard: require('#assets/images/graphics/Membership/employeeCard.png'),
  employeeCardText: require('#assets/images/graphics/Membership/employeeCardText.png'),
  ampersandGlitter: require('#assets/images/graphics/Membership/ampersandGlitter.png'),
  legacyCard: require('#assets/images/graphics/Membership/legacyCard.png'),
  legacyCardText: require('#assets/images/graphics/Membership/legacyCardText.png'),
  ampersandGold: require('#assets/images/graphics/Membership/ampersandGold.png'),
  premiumCard: require('#assets/images/graphics/Membership/premiumCard.png'),
  premiumCardText: require('#assets/images/graphics/Membership/premiumCardText.png'),
  rewardsCard: require('#assets/images/graphics/Membership/rewardsCard.png'),
  rewardsCardText: require('#assets/images/graphics/Membership/rewardsCardText.png'),
  memberCardSet: require('#assets/images/graphics/Membership/memberCardSet.png'),
  upgradeToPremium: require('#assets/images/graphics/Membership/upgradeToPremium.png'),
  employeeMembershipCardImg: require('#assets/images/graphics/Membership/employeeMembershipCardImg.png'),
  legacyMembershipCardImg: require('#assets/images/graphics/Membership/legacyMembershipCardImg.png'),
  rewardMembershipCardImg: require('#assets/images/graphics/Membership/rewardMembershipCardImg.png'),
  premiumMembershipCardImg: require('#assets/images/graphics/Membership/premiumMembershipCardImg.png'),
  rewardsCardPromo: require('#assets/images/graphics/Membership/rewardsCardPromo.png'),
  premiumCardPromo: require('#assets/images/graphics/Membership/premiumCardPromo.png'),
  premiumCardPromoFlipped: require('#assets/images/graphics/Membership/premiumCardPromoFlipped.png'),
  guestMembershipPromo: require('#assets/images/graphics/Membership/guestMembershipPromo.png'),
});

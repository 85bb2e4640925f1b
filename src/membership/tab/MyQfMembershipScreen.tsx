/*
 * Shows the membership tab: the card, the list of benefits and the web pages that go with them.
 * Whether there is a card record decides the heading, the list and the button below it, and
 * whether linking is offered. A guest who wants to link is held up by a check in the store, while
 * somebody signed in gets the linking sheet. The web pages open in the web view with the session.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deployment } from '#/core/config/config';
import { WebRoutes } from '#/core/links/webRoutes';
import { storeBackDoor } from '#/core/store/backDoor';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { customCheckIsUserLoggedOutToBreakAction, GlobalModals } from '#/navigation/globalModals';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { crashReporter } from '#/platform/crashReporter';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { LinkMembershipSheet } from '../linking/LinkMembershipSheet';
import { useMember } from '../member';
import { redirectToTermsAndConditions } from '../terms';
import { BenefitList } from './BenefitList';
import { QfMembershipCard } from './QfMembershipCard';

const openPage = (page: string) => navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: page });

/** The customer's member card and what it is good for; for everybody else, what they would have of one. */
export function MyQfMembershipScreen() {
  // The default turns a missing record into null, which the card component takes as no card. The
  // date plays no part: with an ended membership the customer still counts as a member here, and
  // the card says that it has ended.
  const { qfMembership: card = null } = useMember();
  const isMember = card !== null;
  // Reported once for as long as the screen stays mounted, not at each return to it.
  useEffect(() => crashReporter.event('Membership_VIEWED', {}), []);
  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.page}>
        <QfMembershipCard qfMembership={card} />
        {!isMember && <LinkAccount />}
        <Text headingLevel={2} style={styles.heading}>
          {isMember ? 'Your Member Benefits' : 'Member Benefits'}
        </Text>
        <BenefitList joined={isMember} />
        {isMember ? (
          <Button center linkGreen onPress={() => openPage(WebRoutes.MANAGE_MY_MEMBERSHIP)}>
            Manage your membership
          </Button>
        ) : (
          <Button large onPress={() => openPage(WebRoutes.MEMBERSHIP_MAIN)} variant="contained">
            {`learn more on ${deployment.siteName}`}
          </Button>
        )}
        <View style={styles.pair}>
          <Text style={styles.text}>View Membership Program</Text>
          <Button center linkGreen onPress={redirectToTermsAndConditions}>
            Terms & Conditions
          </Button>
        </View>
      </ScrollContainer>
    </ScreenContainer>
  );
}

/** For members whose account doesn't know it yet. A guest signs in first. */
function LinkAccount() {
  // Lives with the link button, which is there only without a card: once a card arrives, the sheet
  // goes too, open or not.
  const [isOpen, setIsOpen] = useState(false);

  function link() {
    const isGuest = storeBackDoor.dispatch(customCheckIsUserLoggedOutToBreakAction(GlobalModals.GUEST_USER_MEMBERSHIP));
    // For a guest the sheet stays closed, and this screen is noted as the one they came from.
    if (isGuest) useGuestInfoContext.getState().setPreviousScreen(Routes.MY_QF__MEMBERSHIP);
    else setIsOpen(true);
  }

  return (
    <View style={styles.pair}>
      <Text style={styles.text}>Already have a Membership?</Text>
      <Button center linkGreen onPress={link}>
        Link your account
      </Button>
      <LinkMembershipSheet isOpen={isOpen} onDismiss={() => setIsOpen(false)} source="Stores" />
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: spacing(3) },
  heading: { ...typography.heading3, color: palette.grey1, textAlign: 'center' },
  pair: { alignItems: 'center', gap: spacing(1) },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});

/*
 * Shows one checkbox for marketing, whose value lives in the user context whoever is looking. A
 * customer's choices are first read from the profile backend into that context, a guest's from the
 * app's store. The loaders give only whether the choice is known, and the checkbox waits for that.
 * A toggle changes the context, and for a guest it is then written to the store as well.
 */
import { StyleSheet } from 'react-native';
import { loadNotificationSettings, NotificationSetting } from '#/account/notificationSettings';
import { notificationsSettingSelector } from '#/account/selectors';
import { setNotificationAction } from '#/account/userActions';
import { useUserContext } from '#/account/userContext';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { CheckBox } from '#/ui/fields/CheckBox';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { useLoaded } from '#/ui/screens/useLoaded';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Whether marketing may be pushed to the phone. */
export function AccountNotifications() {
  const isCustomer = useCustomer(({ user }) => user.loggedIn);
  // The key and the loader depend on the same flag and have to change together, or one kind of
  // user would be shown the other's choice.
  const { data: isKnown, retry } = useLoaded(
    isCustomer ? 'customer' : 'guest',
    isCustomer ? readCustomersChoices : readGuestsChoice,
  );
  const isOn = useUserContext(({ marketing }) => marketing);

  function toggle() {
    useUserContext.getState().toggleMarketing();
    // The context is asked again after the toggle, because a state taken before it would still
    // hold the old value: going from off to on has to store true.
    if (!isCustomer) setGuestNotification(useUserContext.getState().marketing);
  }

  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.content}>
        <HeaderBodyText header="Notifications" />
        <UntilLoaded data={isKnown} onRetry={retry} title="Your settings couldn't be loaded." />
        {isKnown && (
          <>
            <Text headingLevel={2} style={theme.typography.subTitle1}>
              Marketing
            </Text>
            <CheckBox onChange={toggle} value={isOn}>
              Offers, news, updates and more
            </CheckBox>
          </>
        )}
      </ScrollContainer>
    </ScreenContainer>
  );
}

async function readCustomersChoices() {
  const choices = await loadNotificationSettings();
  // Null tells the screen that the load failed. The context is left as it was, and the checkbox
  // stays hidden.
  if (!choices) return null;
  // The context is filled before true is given, so the checkbox never appears with a value from
  // before the load.
  useUserContext.setState({
    marketing: choices.MARKETING_PUSH_ENABLED,
    offer: choices.CAFE_OFFERS_PUSH_ENABLED,
    orderStatus: choices.CAFE_STATUS_PUSH_ENABLED,
  });
  return true;
}

async function readGuestsChoice() {
  useUserContext.getState().setMarketing(getGuestNotification());
  return true;
}

/** What a guest chose is known to this phone alone. */
const getGuestNotification = () =>
  notificationsSettingSelector(storeBackDoor.getState())[NotificationSetting.MARKETING_PUSH_ENABLED];

const setGuestNotification = (isOn: boolean) =>
  storeBackDoor.dispatch(setNotificationAction(NotificationSetting.MARKETING_PUSH_ENABLED, isOn));

const styles = StyleSheet.create({ content: { gap: theme.spacing(2) } });

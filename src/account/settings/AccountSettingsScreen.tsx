/*
 * Lists the customer's details from the profile in the customer store, one row each, and sends
 * them to another screen for a change. Nothing is edited here except the biometric sign-in, whose
 * row keeps its own state. As the rows read the store through a hook, a profile that is replaced
 * there shows at once. The last row leaves for a page of the web store.
 */
import { openURLDeepLink } from '#/core/links/links';
import { WebRoutes } from '#/core/links/webRoutes';
import { formatStorePhoneNumber } from '#/core/text/phoneNumber';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { TitledSectionRow } from '#/ui/sections/TitledSectionRow';
import { BiometricSignIn } from './BiometricSignIn';

/**
 * Seven dots stand for the password and the security question alike. Neither is read from the
 * profile, so their number says nothing of the real length.
 */
const SECRET = '. . . . . . .';

/** What the account says of the customer, and the way to change it. */
export function AccountSettingsScreen() {
  const profile = useCustomer(({ atgProfile }) => atgProfile);
  // Each row must bear a profile that isn't there yet. Missing parts of the name are dropped
  // before joining, so 'Ada' without a last name gives 'Ada' with no space after it. A content
  // setting that is missing or off reads 'Do not allow erotica content'. The email address has
  // neither icon nor onPress, since it is only shown.
  return (
    <ScreenContainer>
      <ScrollContainer>
        <HeaderBodyText header="Account Settings" testID="accountSettingsScreen_header" />
        <TitledSectionRow
          details={[profile?.firstName, profile?.lastName].filter(Boolean).join(' ')}
          icon={editIcon('nameSection')}
          onPress={() => navigate(Routes.ACCOUNT__NAME)}
          title="Name"
        />
        <TitledSectionRow details={profile?.email} title="Email Address" />
        <TitledSectionRow
          details={formatStorePhoneNumber(profile?.phoneNumber)}
          icon={editIcon('phoneNumberSection')}
          onPress={() => navigate(Routes.ACCOUNT__PHONE__NUMBER)}
          title="Mobile Phone Number"
        />
        <TitledSectionRow
          details={SECRET}
          icon={editIcon('passwordSection')}
          isPasswordField
          onPress={() => navigate(Routes.PASSWORD__PASSWORD__ASSISTANT__FORM)}
          title="Change Password"
        />
        <TitledSectionRow
          details={SECRET}
          icon={editIcon('securityQuestionSection')}
          isPasswordField
          onPress={() => navigate(Routes.ACCOUNT__SECURITY__QUESTION)}
          title="Security Question"
        />
        <BiometricSignIn />
        <TitledSectionRow
          details={profile?.explicitContentSetting ? 'Allow erotica content' : 'Do not allow erotica content'}
          icon={editIcon('contentSettingsSection')}
          onPress={() => navigate(Routes.ACCOUNT__EXPLICIT__CONTENT__SETTING)}
          title="Content Settings"
        />
        <TitledSectionRow
          icon={<Icon source={icons.browser} testID="accountSettingsScreen_digitalRightsIcon" />}
          onPress={() => openURLDeepLink(WebRoutes.DIGITAL_RIGHT_REQUEST)}
          title="Digital Rights Request"
          titleTestID="accountSettingsScreen_digitalRightsText"
        />
      </ScrollContainer>
    </ScreenContainer>
  );
}

/**
 * The section becomes part of the test ID: 'nameSection' gives
 * 'accountSettingsScreen_nameSection_editIcon'. Renaming a section therefore breaks whatever looks
 * the icon up by that ID.
 */
const editIcon = (section: string) => (
  <Icon source={icons.settingEdit} testID={`accountSettingsScreen_${section}_editIcon`} />
);

/*
 * Lets a customer choose whether erotica shows up in search and browsing. The form holds a single
 * boolean that both radio buttons read and set, and it is sent as a text when the customer saves.
 * The page closes as soon as that is sent.
 */
import { useCustomer } from '#/customer/customer';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { EditScreen } from './EditScreen';
import { useAccountForm } from './useAccountForm';

export function ExplicitContentSettingScreen() {
  // Only a true on record counts as allowed. Without a profile or a setting, the second button is
  // the one selected.
  const isAllowedNow = useCustomer(({ atgProfile }) => atgProfile?.explicitContentSetting === true);
  const form = useAccountForm({
    id: 'AccountContentSetting',
    initial: { isAllowed: isAllowedNow },
    // The gateway takes it as a text alone.
    changesOf: ({ isAllowed }) => ({ explicitContentSetting: String(isAllowed) }),
    closesAtOnce: true,
  });
  // Props for one of the two buttons. Both compare with the same value, so exactly one is
  // selected.
  const choice = (isAllowed: boolean) => ({
    onPress: () => form.change({ isAllowed }),
    selected: form.values.isAllowed === isAllowed,
    text: true,
  });
  return (
    <EditScreen form={form} heading="Content Settings">
      <Text style={[theme.typography.body2, { lineHeight: 20 }]}>
        Selecting “Allow Erotica Content” will enable those products to appear in search results and your browsing
        experience.
      </Text>
      <RadioButton {...choice(true)}>Allow erotica content</RadioButton>
      <RadioButton {...choice(false)}>Don't allow erotica content</RadioButton>
    </EditScreen>
  );
}

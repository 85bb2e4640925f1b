/*
 * Collects the e-mail address of a guest and whether they want marketing mail. Each change of the
 * text goes to the form, which shows it and its error, and tells the parent whether checkout can
 * go on. A valid address is also written to two stores that outlive the component, and the form
 * starts from one of them when it mounts again. The marketing choice is held by the parent and
 * only passed through.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebRoutes } from '#/core/links/webRoutes';
import { isValidEmail } from '#/core/text/text';
import { useCustomer } from '#/customer/customer';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { CheckBox } from '#/ui/fields/CheckBox';
import { emailInput } from '#/ui/fields/emailInput';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type EmailOptInProps = {
  isOptedIn: boolean;
  /** Turns the other way whether the customer wants marketing e-mails. */
  onToggle: () => void;
  /** Told whether there is an address to send the order's e-mails to. */
  setCanContinue: (canContinue: boolean) => void;
};

const FORM = 'checkoutEmail';
const TEST_ID = 'checkoutScreen_paymentDetails_emailOptIn';

/** Where somebody without an account hears of their order. The last valid address is kept for all of checkout. */
export function EmailOptIn({ isOptedIn, onToggle, setCanContinue }: EmailOptInProps) {
  // Keeps the rule below quiet until something has been typed, so that passing through an empty
  // field brings no error. Text that is typed and then cleared does count as a mistake.
  const [hasTyped, setHasTyped] = useState(false);
  // The stored address is read with `getState`, without subscribing: it only gives the starting
  // value, and later writes to the store must not disturb what is being typed.
  const form = useForm({
    id: FORM,
    initial: { checkoutEmail: useGuestInfoContext.getState().guestEmail.email },
    rules: {
      checkoutEmail: ({ checkoutEmail }) =>
        hasTyped && !isValidEmail(checkoutEmail) && 'Please insert a valid email address',
    },
  });
  const email = form.field('checkoutEmail');

  // An address kept from an earlier visit lets the customer continue without typing it again. The
  // effect runs once on mount; without it the parent would hear nothing until the first change.
  const begin = useEffectEvent(() => {
    if (email.value) setCanContinue(true);
  });
  useEffect(() => begin(), []);

  function type(text: string) {
    setHasTyped(true);
    email.onChange(text);
    const address = text.trim();
    setCanContinue(isValidEmail(address));
    // Leaving here keeps the last valid address in both stores while the text is incomplete,
    // though the parent has already been told `false`.
    if (!isValidEmail(address)) return;
    useCustomer.setState({ guestEmail: address });
    useGuestInfoContext.getState().setGuestEmailObj(address);
  }

  // In the text field, `onChange` stands after the spreads because later props win. Before them,
  // the form's own handler would replace `type`, and neither the parent nor the stores would learn
  // of a change.
  return (
    <View style={styles.column}>
      <Text style={styles.text} testID={`${TEST_ID}_emailRequired`}>
        Email address required for order confirmation and shipping updates
      </Text>
      <TextField
        {...email}
        {...emailInput}
        onChange={type}
        onlyBackgroundInput
        placeholder="Email Address"
        sectionTestID={`${TEST_ID}_emailTextField`}
        testID={`${TEST_ID}_emailField`}
      />
      <CheckBox
        label="Sign me up to receive Quillfield offers & updates."
        onChange={onToggle}
        rowTestID={`${TEST_ID}_signUpSection`}
        testID={`${TEST_ID}_toggleCheckbox`}
        textTestID={`${TEST_ID}_signUpText`}
        value={isOptedIn}
      >
        Sign me up to receive Quillfield offers & updates. You can view Quillfield’s Privacy Policy{' '}
        <Text
          accessibilityRole="link"
          onPress={() => navigate(Routes.CART__WEBVIEW, { [Params.WEB_ROUTE]: WebRoutes.PRIVACY_POLICY })}
          style={styles.link}
          testID={`${TEST_ID}_privacyLink`}
        >
          here
        </Text>
        <Text testID={`${TEST_ID}_signUpTextCont`}>. Unsubscribe from our emails at any time.</Text>
      </CheckBox>
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 12 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  link: { color: palette.linkGreen, textDecorationLine: 'underline' },
});

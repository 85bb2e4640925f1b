/*
 * Holds the form for a card's type and number, and hands both to addMembershipAction when it is
 * submitted. The number passes through digitsIn before the form takes it. The surrounding sheet
 * supplies the opening, which receives the problems and is closed after success. The terms open in
 * a web view within the same component, so what has been entered is still there when the customer
 * comes back from reading.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { ModalWebView } from '#/content/ModalWebView';
import { WebRoutes } from '#/core/links/webRoutes';
import { digitsIn } from '#/core/text/digits';
import type { Opening } from '#/navigation/useOpening';
import { membershipCards } from '#/ui/assets/membershipCards';
import { Button } from '#/ui/buttons/Button';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { FormError } from '#/ui/fields/FormError';
import { Select } from '#/ui/fields/Select';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useMembershipType } from '../membershipType';
import { addMembershipAction, type MembershipSource } from './addMembershipAction';

/**
 * The value goes to addMembershipAction as the membership type, while the label is what the
 * customer reads. A changed value would change the request, a changed label wouldn't.
 */
const MEMBER = { value: 'QFMembership', label: 'Q&F Premium / Q&F Rewards' };
const BOOKSELLER = { value: 'Employee', label: 'Bookseller' };

type CartAddMembershipCardProps = { opening: Opening; source: MembershipSource };

/** Asks for a membership card and links it to the account. */
export function CartAddMembershipCard({ opening, source }: CartAddMembershipCardProps) {
  // Whatever type isn't 'guest' leaves Bookseller as the one choice; a guest may choose between
  // both.
  const isMember = useMembershipType() !== 'guest';
  const [isReading, setIsReading] = useState(false);
  // The id and the field ids have to agree with what addMembershipAction reports. For the code
  // QF065 it names the field 'MembershipCode', which is the number field here; other problems go
  // to 'message', which belongs to neither field.
  const form = useForm({
    id: DISCOUNTS_FORM,
    initial: { type: '', number: '' },
    fieldIds: { type: 'MembershipTypeFieldId', number: 'MembershipCode' },
    async onSubmit({ type, number }) {
      // Closes only when the card is linked. After a failure the form stays open with its entries,
      // so that the customer can correct them. Passing opening.tell replaces the action's default
      // of writing straight to the discounts form.
      if (await addMembershipAction(number, type, source, opening.tell)) opening.close();
    },
  });

  return (
    <View style={styles.content}>
      <FieldColumn>
        <Select
          {...form.field('type')}
          data={isMember ? [BOOKSELLER] : [MEMBER, BOOKSELLER]}
          label="Select Membership Type"
          testID="membershipModal_selectMembershipTypeDropdown"
        />
        <TextField
          {...form.field('number')}
          isJSXError
          keyboardType="number-pad"
          label="Membership Number"
          onChange={(text) => form.change({ number: digitsIn(text) })}
          testID="membershipModal_membershipNumberTextField"
        />
      </FieldColumn>
      <Image
        resizeMode="contain"
        source={membershipCards.memberCardSet}
        style={styles.cards}
        testID="membershipModal_membershipCardSetImage"
      />
      <Text style={styles.agreement} testID="membershipModal_agreementText">
        By continuing, I agree to the membership{' '}
        <Text
          accessibilityRole="link"
          onPress={() => setIsReading(true)}
          style={styles.link}
          testID="membershipModal_termsAndConsitionsLinkButton"
        >
          Terms & Conditions
        </Text>
        . Furthermore, I acknowledge that the card number entered above is mine and that I am the owner of this Member
        account.
      </Text>
      <FormError>{form.message}</FormError>
      <Button
        large
        onPress={form.submit}
        showSpinner={form.isBusy}
        testID="membershipModal_linkMembershipModalButton"
        variant="contained"
      >
        Link Membership
      </Button>
      <ModalWebView
        modalWebview={isReading}
        onClose={() => setIsReading(false)}
        setModalWebview={setIsReading}
        webviewUrl={WebRoutes.MEMBERSHIP_TERMS_CONDITIONS}
      />
    </View>
  );
}

/**
 * The style sheet below needs these while the module loads, so they have to come before it.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(2), paddingBottom: spacing(3) },
  cards: { alignSelf: 'center', width: '100%', height: 96 },
  agreement: { ...typography.caption, lineHeight: 18, color: palette.grey3 },
  link: { textDecorationLine: 'underline' },
});

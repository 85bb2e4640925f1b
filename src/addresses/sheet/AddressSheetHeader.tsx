import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { BackRow } from './BackRow';
import type { AddressSheetView, VerifyShippingAddressProps } from './VerifyShippingAddressScreen';

type AddressSheetHeaderProps = VerifyShippingAddressProps & {
  view: AddressSheetView;
  onBack: () => void;
  onDelete: () => void;
};

const TEST_ID = 'verifyShippingAddress';

/** What the address sheet is about. */
export function AddressSheetHeader(props: AddressSheetHeaderProps) {
  const { view, edit, isFormAccount, isGuest, shouldHideTitle, onBack, onDelete } = props;
  const isForm = view === 'AddAddress';
  if (edit && isFormAccount) {
    return (
      <View>
        <Title text={getTitle(props)} />
        <Touchable hitSlop={12} onPress={onDelete} style={styles.delete}>
          <Text style={styles.deleteLabel} testID={`${TEST_ID}_deleteButtonText`}>
            DELETE
          </Text>
        </Touchable>
      </View>
    );
  }
  if (isForm && shouldHideTitle) {
    return (
      <View style={styles.backRow}>
        <BackRow
          iconTestID={`${TEST_ID}_backButtonIcon`}
          label="Add Payment"
          onPress={onBack}
          testID={`${TEST_ID}_backButtonContainer`}
          textTestID={`${TEST_ID}_addPaymentText`}
        />
      </View>
    );
  }
  if (isForm) return <Title text={getTitle(props)} />;
  if (view === 'VerifyAddress' && isGuest) {
    return <SheetTitle testID={`${TEST_ID}_headerTitle_verifyYourAddressText`} text="Verify Your Address" />;
  }
  // The close button has its place all the same.
  return <View style={styles.noTitle} />;
}

function getTitle({ add, edit, isFormAccount, isFromDelivery }: VerifyShippingAddressProps) {
  if (!add && !edit) return 'Add Address';
  const kind = isFromDelivery ? 'Shipping ' : 'Billing ';
  return `${add ? 'Add' : 'Edit'} ${isFormAccount ? '' : kind}Address`;
}

const Title = ({ text }: { text: string }) => (
  <SheetTitle testID={`${TEST_ID}_headerTitle_${testIdOf(text)}`} text={text} />
);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  delete: { position: 'absolute', left: 24, top: 4 },
  deleteLabel: { ...typography.button.small, color: palette.supportingError },
  backRow: { marginHorizontal: 24, marginBottom: 20 },
  noTitle: { height: 36 },
});

import { CvvTextField } from '#/payment/cards/CvvTextField';
import { useForm } from '#/ui/fields/useForm';
import { Alert } from '#/ui/overlays/Alert';

type CvvDialogProps = {
  cardType?: string;
  /** What is confirmed without a code is cancelled. Otherwise the dialog insists on one. */
  mayBeEmpty?: boolean;
  /** A press beside the dialog cancels, too. */
  closesBeside?: boolean;
  onConfirm: (cvv: string) => void;
  onCancel: () => void;
};

const CVV_FORM = 'CVV_CONFIRM';
const CVV_FIELD = 'cvv_field';

/** Asks for the security code of a placed order's card. */
export function CvvDialog(props: CvvDialogProps) {
  const { cardType, mayBeEmpty = false, closesBeside = false, onConfirm, onCancel } = props;
  const form = useForm({
    id: CVV_FORM,
    fieldIds: { cvv: CVV_FIELD },
    rules: { cvv: ({ cvv }) => !cvv && !mayBeEmpty && 'Valid CVV is required' },
    initial: { cvv: '' },
    onSubmit: ({ cvv }) => (cvv ? onConfirm(cvv) : onCancel()),
  });
  return (
    <Alert
      buttons={[{ title: 'CONFIRM & CONTINUE', onPress: form.submit, withoutDismiss: true }]}
      cancelText="Cancel"
      customBody={
        <CvvTextField
          cardType={cardType}
          formFieldId={CVV_FIELD}
          formId={CVV_FORM}
          onChange={(cvv) => form.change({ cvv })}
          onSubmit={form.submit}
          testID="orderDetails_cvvField"
          value={form.values.cvv}
        />
      }
      isOpen
      onCancelCallback={onCancel}
      onDismiss={closesBeside ? onCancel : () => {}}
      title="Verify Credit Card Security Code"
    />
  );
}

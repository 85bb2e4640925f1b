import { CvvTextField } from '#/payment/cards/CvvTextField';
import { useForm } from '#/ui/fields/useForm';
import { Alert } from '#/ui/overlays/Alert';

type CvvDialogProps = { cardType?: string; onConfirm: (cvv: string) => void; onCancel: () => void };

const CVV_FORM = 'CVV_CONFIRM';
const CVV_FIELD = 'cvv_field';

/** Asks for the security code of a placed order's card. Only its own buttons close it. */
export function CvvDialog({ cardType, onConfirm, onCancel }: CvvDialogProps) {
  const form = useForm({
    id: CVV_FORM,
    fieldIds: { cvv: CVV_FIELD },
    rules: { cvv: ({ cvv }) => !cvv && 'Valid CVV is required' },
    initial: { cvv: '' },
    onSubmit: ({ cvv }) => onConfirm(cvv),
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
      onDismiss={() => {}}
      title="Verify Credit Card Security Code"
    />
  );
}

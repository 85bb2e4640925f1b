import { CvvAlert } from '#/payment/cards/CvvAlert';
import { CVV_FIELD, CVV_FORM } from '#/payment/cards/cvvForm';
import { useForm } from '#/ui/fields/useForm';

type CvvDialogProps = {
  cardType?: string;
  /** What is confirmed without a code is cancelled. Otherwise the dialog insists on one. */
  mayBeEmpty?: boolean;
  /** A press beside the dialog cancels, too. */
  closesBeside?: boolean;
  onConfirm: (cvv: string) => void;
  onCancel: () => void;
};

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
    <CvvAlert
      cardType={cardType}
      closesBeside={closesBeside}
      isOpen
      onCancel={onCancel}
      onChange={(cvv) => form.change({ cvv })}
      onConfirm={form.submit}
      testID="orderDetails_cvvField"
      value={form.values.cvv}
    />
  );
}

import { Alert } from '#/ui/overlays/Alert';
import { CvvTextField } from './CvvTextField';
import { CVV_FIELD, CVV_FORM } from './cvvForm';

type CvvAlertProps = {
  isOpen: boolean;
  cardType?: string;
  value: string;
  testID: string;
  onChange: (cvv: string) => void;
  onConfirm: () => void;
  onCancel: () => void;
  /** A press beside it cancels, too. */
  closesBeside?: boolean;
};

/** Asks for the security code of a card that is about to be charged. */
export const CvvAlert = ({ isOpen, onConfirm, onCancel, closesBeside = false, ...field }: CvvAlertProps) => (
  <Alert
    buttons={[{ title: 'CONFIRM & CONTINUE', onPress: onConfirm, withoutDismiss: true }]}
    cancelText="Cancel"
    customBody={<CvvTextField {...field} formFieldId={CVV_FIELD} formId={CVV_FORM} onSubmit={onConfirm} />}
    isOpen={isOpen}
    onDismiss={onCancel}
    staysOnPressBeside={!closesBeside}
    title="Verify Credit Card Security Code"
  />
);

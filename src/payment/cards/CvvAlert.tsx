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
  /** A press beside it. Without this, only its own buttons close it. */
  onDismiss?: () => void;
};

/** Asks for the security code of a card that is about to be charged. */
export const CvvAlert = ({ isOpen, onConfirm, onCancel, onDismiss = () => {}, ...field }: CvvAlertProps) => (
  <Alert
    buttons={[{ title: 'CONFIRM & CONTINUE', onPress: onConfirm, withoutDismiss: true }]}
    cancelText="Cancel"
    customBody={<CvvTextField {...field} formFieldId={CVV_FIELD} formId={CVV_FORM} onSubmit={onConfirm} />}
    isOpen={isOpen}
    onCancelCallback={onCancel}
    onDismiss={onDismiss}
    title="Verify Credit Card Security Code"
  />
);

import { useState } from 'react';
import { CvvTextField } from '#/payment/cards/CvvTextField';
import { Alert } from '#/ui/overlays/Alert';

type CvvDialogProps = { cardType?: string; onConfirm: (cvv: string) => void; onCancel: () => void };

/** Asks for the security code of a placed order's card. Only its own buttons close it. */
export function CvvDialog({ cardType, onConfirm, onCancel }: CvvDialogProps) {
  const [cvv, setCvv] = useState('');
  const confirm = () => {
    if (cvv) onConfirm(cvv);
  };
  return (
    <Alert
      buttons={[{ title: 'CONFIRM & CONTINUE', onPress: confirm, withoutDismiss: true }]}
      cancelText="Cancel"
      customBody={
        <CvvTextField
          cardType={cardType}
          onChange={setCvv}
          onSubmit={confirm}
          testID="orderDetails_cvvField"
          value={cvv}
        />
      }
      isOpen
      onCancelCallback={onCancel}
      onDismiss={() => {}}
      title="Verify Credit Card Security Code"
    />
  );
}

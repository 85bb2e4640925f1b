import { Alert, type AlertProps } from '#/ui/overlays/Alert';

type ChangePickupStoreProps = Pick<AlertProps, 'isOpen' | 'onDismiss' | 'animationType' | 'bodyTextCentered'> & {
  onChangePress: () => void;
};

/** An order has one pickup store: whoever picks another for one item moves all of them. */
export const ChangePickupStore = ({ onChangePress, ...alert }: ChangePickupStoreProps) => (
  <Alert
    {...alert}
    buttons={[{ title: 'Change store', onPress: onChangePress }]}
    cancelText="CANCEL"
    description="Changing your store will change your pickup location for all items in your cart."
    title="Change Your Pickup Store"
  />
);

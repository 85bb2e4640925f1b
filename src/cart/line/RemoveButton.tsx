import { Button } from '#/ui/buttons/Button';
import type { LineWork } from './lineWork';

type RemoveButtonProps = { onPress: () => void; work: LineWork };

export const RemoveButton = ({ onPress, work: { busyWith, isBusy } }: RemoveButtonProps) => (
  <Button
    disabled={isBusy && busyWith !== 'remove'}
    linkGreen
    onPress={onPress}
    showSpinner={busyWith === 'remove'}
    size="small"
    testID="cartScreen_removeButton"
  >
    Remove
  </Button>
);

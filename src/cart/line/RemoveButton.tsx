/*
 * Draws the button that takes a cart line out: it spins while the work named remove runs, and is
 * disabled while other work keeps the line busy.
 */
import { Button } from '#/ui/buttons/Button';
import type { LineWork } from './lineWork';

type RemoveButtonProps = { name: string; onPress: () => void; work: LineWork };

export const RemoveButton = ({ name, onPress, work: { busyWith, isBusy } }: RemoveButtonProps) => (
  <Button
    accessibilityLabel={`Remove, ${name}`}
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

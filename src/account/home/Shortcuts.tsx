/*
 * Draws a scrolling row of buttons from a list of labels and actions. The label is also the
 * button's key and the source of its test id, so no two may be alike.
 */
import { Scroll } from '#/addresses/tiles/Scroll';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { testIdOf } from '#/ui/text/testId';

/** The ways that customers take most often from here. */
export function Shortcuts({ hasMembership }: { hasMembership: boolean }) {
  // Without a membership the spread adds an empty list, leaving two buttons instead of three.
  const shortcuts = [
    { label: 'PAYMENT METHODS', open: () => navigate(Routes.ACCOUNT_PAYMENT_METHODS) },
    { label: 'GIFT CARDS', open: () => navigate(Routes.ACCOUNT__GIFT_CARDS_BALANCE) },
    ...(hasMembership ? [{ label: 'MEMBERSHIPS', open: () => navigate(Routes.ACCOUNT__MEMBERSHIP) }] : []),
  ];
  return (
    <Scroll>
      {shortcuts.map(({ label, open }) => (
        <Button key={label} onPress={open} testID={`accountScreen_${testIdOf(label)}_button`} variant="outlined">
          {label}
        </Button>
      ))}
    </Scroll>
  );
}

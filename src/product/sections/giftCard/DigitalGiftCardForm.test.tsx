/*
 * Takes the gift card form through a failed check and then a passed one by changing only its
 * props, the way a parent would drive it. The mocked `handleOnSubmit` records each outcome.
 */
import { render, screen } from '@testing-library/react-native';
import type { BookModel } from '#/catalog/bookModel';
import { CheckType } from '#/product/constants';
import { DigitalGiftCardForm, type DigitalGiftCardFormProps } from './DigitalGiftCardForm';

const handleOnSubmit = jest.fn();
/**
 * Two values are wrong on purpose: 5 is below the least amount of 10, and `R2D2` has digits in a
 * name.
 */
const form: DigitalGiftCardFormProps = {
  product: { ean: '1', name: 'Gift Card', skuType: 'giftCard', availabilityStatus: 'inStock' } as BookModel,
  values: {
    giftCardValue: '5',
    toNameMessage: 'R2D2',
    fromNameMessage: 'Jo',
    gcMessage: 'Enjoy!',
    reciepientEmailAddress: '',
    confirmEmailAddress: '',
  },
  onChange: () => {},
  isEGiftCardType: false,
  isChecking: CheckType.None,
  handleOnSubmit,
  inStock: true,
  addDisabled: false,
  addToCartProgress: false,
  onSelectOption: () => {},
  addToCart: () => {},
};

test('a check reports every wrong field, then lets the corrected form pass', () => {
  const { rerender } = render(<DigitalGiftCardForm {...form} />);
  // `Enjoy!` has six characters.
  expect(screen.getByText('6/250')).toBeOnTheScreen();
  rerender(<DigitalGiftCardForm {...form} isChecking={CheckType.Checking} />);
  expect(handleOnSubmit).toHaveBeenLastCalledWith(false);
  expect(screen.getByText('Gift cards must have a value between $10 and $350')).toBeOnTheScreen();
  expect(screen.getByText(/^The To Name can only contain letters/)).toBeOnTheScreen();

  const values = { ...form.values, giftCardValue: '50', toNameMessage: 'Artoo' };
  // The detour through `Failed` is needed: the form checks when `isChecking` changes to
  // `Checking`, so going from `Checking` to `Checking` would not check the new values.
  rerender(<DigitalGiftCardForm {...form} isChecking={CheckType.Failed} values={values} />);
  rerender(<DigitalGiftCardForm {...form} isChecking={CheckType.Checking} values={values} />);
  expect(handleOnSubmit).toHaveBeenLastCalledWith(true);
});

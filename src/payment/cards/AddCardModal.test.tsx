/*
 * Tries the sheet for a new card inside a small host that opens and closes it, with the request
 * mocked and the form real. One test follows a refused card through closing and opening again, the
 * other looks at the button before an address has been chosen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { Text } from '#/ui/text/Text';
import { AddCardModal } from './AddCardModal';
import { addCardToOrder } from './addCardToOrder';

jest.mock('./addCardToOrder', () => ({ addCardToOrder: jest.fn() }));

const home = { firstName: 'Ada', lastName: 'Reader', address1: '12 Garden Street', city: 'Hoboken', state: 'NJ' };

/**
 * Stays mounted while the sheet is closed, since only `addModal` changes. So what the form holds
 * can outlive a closing.
 */
function Payment({ hasBopisItem }: { hasBopisItem: boolean }) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>Add NEW</Text>
      <AddCardModal
        addModal={isOpen}
        hasBopisItem={hasBopisItem}
        selectedShippingAddress={home}
        toggleAddModal={() => setIsOpen(!isOpen)}
        updateCardDefault={() => {}}
      />
    </>
  );
}

/**
 * The async `act` also lets promises begun by the press settle, so the mocked refusal is on the
 * screen before the next line looks for it.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) => act(async () => fireEvent.press(element));
const addButton = () => screen.getByRole('button', { name: 'Apply in checkout' });

// `true` replaces the whole state instead of merging into it, so nothing that one test left in the
// cart reaches the next.
beforeEach(() => useCartContext.setState(useCartContext.getInitialState(), true));

test('that the account has the card already is forgotten when the sheet closes; what was typed is not', async () => {
  const fieldErrors = { message: 'This card already exists' };
  jest.mocked(addCardToOrder).mockResolvedValue({ isAdded: false, fieldErrors });
  render(<Payment hasBopisItem={false} />);
  const card = { Cardholder: 'Ada', 'Card Number': '4111111111111111', EXP: '12/30', CVV: '123' };
  for (const [label, text] of Object.entries(card)) {
    fireEvent.changeText(screen.getByLabelText(new RegExp(`^${label}.*edit box`)), text);
  }
  await press(addButton());
  expect(screen.getByText('This card already exists')).toBeOnTheScreen();

  await press(screen.getByRole('button', { name: 'close' }));
  await press(screen.getByText('Add NEW'));
  expect(await screen.findByDisplayValue('4111 1111 1111 1111')).toBeOnTheScreen();
  expect(screen.queryByText('This card already exists')).toBeNull();
});

test('a card without a billing address cannot be added', () => {
  render(<Payment hasBopisItem />);
  // `home` is given as the shipping address, yet the button stays disabled: with `hasBopisItem` it
  // doesn't serve as the billing address.
  expect(addButton()).toBeDisabled();
});

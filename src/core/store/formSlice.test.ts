/*
 * Takes one form through setting and clearing its messages, in a store that holds only the form
 * slice. Each step starts from what the step before left, so their order matters.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import {
  clearFormErrorMessagesAction,
  clearFormFieldErrorMessagesAction,
  formReducer,
  setformErrorMessagesAction,
} from './formSlice';

test('a form keeps its messages until each is cleared', () => {
  const store = configureStore({ reducer: combineReducers({ form: formReducer }) });
  const errors = () => store.getState().form.errors;
  const dispatch = jest.fn(store.dispatch);
  // Calls the operation by hand, so that what it dispatches passes through the mock and can be
  // counted.
  const run = (action: (dispatch: never, getState: never, extra: undefined) => void) =>
    action(dispatch as never, store.getState as never, undefined);

  run(
    setformErrorMessagesAction('pdp', [
      { formFieldId: 'body', error: 'Sold out', boldError: 'Sorry', isErrorEligible: false },
      { formFieldId: 'empty', error: '' },
    ]),
  );
  // `isErrorEligible: false` still ends up as 'true', because the field was given at all.
  const rest = { body_bold: 'Sorry', body_isEligibleError: 'true', empty: '' };
  expect(errors()).toEqual({ pdp: { body: 'Sold out', ...rest } });

  run(clearFormFieldErrorMessagesAction({ formId: 'pdp', formFieldId: 'body' }));
  expect(errors()).toEqual({ pdp: rest });

  dispatch.mockClear();
  run(clearFormFieldErrorMessagesAction({ formId: 'pdp', formFieldId: 'empty' }));
  run(clearFormErrorMessagesAction({ formId: 'other' }));
  // An empty message counts as nothing to clear, and `other` has no messages, so neither operation
  // reaches the store.
  expect(dispatch).not.toHaveBeenCalled();

  run(clearFormErrorMessagesAction({ formId: 'pdp' }));
  expect(errors()).toEqual({});
});

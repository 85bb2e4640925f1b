/*
 * Keeps the error messages of forms, by form id and then by field id, and the range of a progress
 * bar. Setting messages flattens a list of entries into one record, which the reducer lays over
 * what the form already has. The clearing operations look at the state first and dispatch only if
 * there is something to clear, so needless calls wake no subscriber.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { type ActionFunction, createAction } from './actions';
import { makeReducer } from './makeReducer';
import type { RootState } from './rootState';

/** Messages by field id. Beside a field's own, `<field>_bold` and `<field>_isEligibleError` may stand. */
type FieldErrors = Record<string, string>;
/** How far an animated progress bar runs, as texts such as "90%". */
type ProgressOption = { start?: string; end?: string };

type FormState = { errors: Record<string, FieldErrors>; progress: ProgressOption };

declare module './rootState' {
  interface RootState {
    form: FormState;
  }
}

export const SET_FORM_ERROR_MESSAGES = 'FORM__ERROR_MESSAGES_SET';
export const CLEAR_FORM_ERROR_MESSAGES = 'FORM__ERROR_MESSAGES_CLEAR';
export const CLEAR_FORM_FIELD_ERROR_MESSAGES = 'FORM__FIELD_ERROR_MESSAGES_CLEAR';
export const SET_PROGRESS_OPTION = 'SET_PROGRESS_OPTION';
export const RESET_PROGRESS_OPTION = 'RESET_PROGRESS_OPTION';

type FormField = { formId: string; formFieldId: string };

const noErrors: FormState['errors'] = {};
const noProgress: ProgressOption = {};

export const formReducer = combineReducers({
  errors: makeReducer(noErrors, {
    // Messages of fields that aren't named stay: `{ a: 'x' }` with `{ b: 'y' }` set gives both. A
    // form's first messages work too, since spreading undefined adds nothing.
    [SET_FORM_ERROR_MESSAGES]: (errors, { formId, formErrors }: { formId: string; formErrors: FieldErrors }) => ({
      ...errors,
      [formId]: { ...errors[formId], ...formErrors },
    }),
    [CLEAR_FORM_ERROR_MESSAGES]: (errors, { formId }: { formId: string }) => without(formId, errors),
    // Takes away the field's own message only; `body_bold` outlives the clearing of `body`. For an
    // unknown form the same object comes back, so nothing counts as changed.
    [CLEAR_FORM_FIELD_ERROR_MESSAGES]: (errors, { formId, formFieldId }: FormField) => {
      const form = errors[formId];
      return form ? { ...errors, [formId]: without(formFieldId, form) } : errors;
    },
  }),
  progress: makeReducer(noProgress, {
    // What is left out keeps its value: `{ end: '90%' }` over `{ start: '10%', end: '50%' }` gives
    // 10% to 90%.
    [SET_PROGRESS_OPTION]: (progress, option: ProgressOption) => ({ ...progress, ...option }),
    // The shared initial object, so resetting twice changes no reference the second time.
    [RESET_PROGRESS_OPTION]: () => noProgress,
  }),
});

/**
 * Copies everything but the key and leaves the record itself untouched, as a reducer must.
 */
function without<Value>(key: string, record: Record<string, Value>) {
  const { [key]: _, ...others } = record;
  return others;
}

export const setProgressOption = createAction<ProgressOption>(SET_PROGRESS_OPTION);
export const resetProgress = createAction(RESET_PROGRESS_OPTION);

type FormErrorEntry = {
  formFieldId: string;
  error: string;
  boldError?: string;
  /** Marks an error about what the cart may hold. Its mere presence counts. */
  isErrorEligible?: boolean;
};

/** @public */ export const setformErrorMessagesAction =
  (formId: string, entries: FormErrorEntry[] = []): ActionFunction =>
  (dispatch) => {
    const formErrors: FieldErrors = {};
    for (const { formFieldId, error, boldError, isErrorEligible } of entries) {
      // If a field comes twice, the later message wins, but a bold part from the earlier entry
      // stays unless the later one brings its own.
      formErrors[formFieldId] = error;
      if (boldError !== undefined) formErrors[`${formFieldId}_bold`] = boldError;
      if (isErrorEligible !== undefined) formErrors[`${formFieldId}_isEligibleError`] = 'true';
    }
    // Sent even without entries; the form then has an empty record if it had none.
    dispatch({ type: SET_FORM_ERROR_MESSAGES, payload: { formId, formErrors } });
  };

/** @public */ export const clearFormErrorMessagesAction =
  ({ formId }: { formId: string }): ActionFunction =>
  (dispatch, getState) => {
    // An empty record is truthy, so a form whose fields were all cleared one by one is still
    // removed.
    if (formErrorsSelector(getState())[formId]) dispatch({ type: CLEAR_FORM_ERROR_MESSAGES, payload: { formId } });
  };

/** @public */ export const clearFormFieldErrorMessagesAction =
  ({ formId, formFieldId }: FormField): ActionFunction =>
  (dispatch, getState) => {
    // An empty message is falsy and so stays until the whole form is cleared.
    if (!formErrorsSelector(getState())[formId]?.[formFieldId]) return;
    dispatch({ type: CLEAR_FORM_FIELD_ERROR_MESSAGES, payload: { formId, formFieldId } });
  };

export const formErrorsSelector = ({ form }: RootState) => form.errors;
export const progressSelector = ({ form }: RootState) => form.progress;

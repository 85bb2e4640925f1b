import { createHolder } from './createHolder';

type FormFieldError = { formFieldId: string; error: string };

/** What is wrong in the forms on the screen. A form field shows the message under its id and clears it when edited. */
type FormContextValue = {
  formErrors: Record<string, { errorMessage: FormFieldError[] }>;
  setformErrorMessagesAction(formId: string, formFieldId: string, error: string): void;
  /** Clears one field, or without a field id the whole form. */
  clearFormErrorMessagesAction(formId: string, formFieldId?: string): void;
};

declare module './createHolder' {
  interface Holders {
    forms: FormContextValue;
  }
}

export const { Provider: FormContextProvider, useHolder: useFormContext } = createHolder('forms', (set) => ({
  formErrors: {},

  setformErrorMessagesAction: (formId, formFieldId, error) =>
    set(({ formErrors }) => {
      const others = errorsBeside(formFieldId, formErrors[formId]);
      return { formErrors: { ...formErrors, [formId]: { errorMessage: [...others, { formFieldId, error }] } } };
    }),

  clearFormErrorMessagesAction: (formId, formFieldId) =>
    set((holder) => {
      const { [formId]: form, ...otherForms } = holder.formErrors;
      if (!form) return holder;
      const errorMessage = formFieldId ? errorsBeside(formFieldId, form) : [];
      return { formErrors: errorMessage.length ? { ...otherForms, [formId]: { errorMessage } } : otherForms };
    }),
}));

/** Gives the way to tell problems at a form: at one of its fields, or for the form as a whole. */
export const atForm =
  (formId: string) =>
  (problem: string, formFieldId = 'message') =>
    useFormContext.getState().setformErrorMessagesAction(formId, formFieldId, problem);

const errorsBeside = (formFieldId: string, form?: { errorMessage: FormFieldError[] }) =>
  form?.errorMessage.filter((entry) => entry.formFieldId !== formFieldId) ?? [];

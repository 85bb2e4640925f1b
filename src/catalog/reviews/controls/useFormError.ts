import { useFormContext } from '#/core/holders/forms';

/** What a form says against a field. For a control without a field id any message of the form counts, but not its text. */
export function useFormError(formId?: string, formFieldId?: string) {
  const errors = useFormContext(({ formErrors }) => (formId ? formErrors[formId]?.errorMessage : undefined));
  const own = errors?.find((entry) => entry.formFieldId === formFieldId);
  return { hasError: Boolean(formFieldId ? own : errors?.length), error: own?.error ?? '' };
}

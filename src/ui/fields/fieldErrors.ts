import { useEffect, useEffectEvent, useState } from 'react';
import { useFormContext } from '#/core/holders/forms';
import { announce } from '#/platform/screenReader';

/** What the form says is wrong with the field; undefined when nothing is. */
export function useFieldError(formId: string | undefined, formFieldId: string | undefined) {
  return useFormContext(({ formErrors }) => {
    if (!formId || !formFieldId) return undefined;
    return formErrors[formId]?.errorMessage.find((entry) => entry.formFieldId === formFieldId)?.error;
  });
}

/** Whatever was wrong with a field is answered by another value. */
export function useErrorClearing(formId: string | undefined, formFieldId: string | undefined, value: unknown) {
  const clearErrors = useFormContext((forms) => forms.clearFormErrorMessagesAction);

  const clearOwnError = useEffectEvent(() => {
    if (formId && formFieldId) clearErrors(formId, formFieldId);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the value is what it waits for
  useEffect(() => clearOwnError(), [value]);

  // A field that came into a form with errors takes all of them along when it leaves the screen.
  const [cameIntoErrors] = useState(() => formId !== undefined && formId in useFormContext.getState().formErrors);
  useEffect(() => {
    if (formId && cameIntoErrors) return () => clearErrors(formId);
  }, [formId, cameIntoErrors, clearErrors]);
}

/** Has a screen reader say each new text. */
export function useAnnouncement(text: string, spokenInstead: string | undefined) {
  const speak = useEffectEvent(() => announce(spokenInstead ?? text));
  useEffect(() => {
    if (text) speak();
  }, [text]);
}

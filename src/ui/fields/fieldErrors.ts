import { useEffect, useEffectEvent } from 'react';
import { useFormContext } from '#/core/holders/forms';

/** What the form says is wrong with the field; undefined when nothing is. */
export function useFieldError(formId: string | undefined, formFieldId: string | undefined) {
  return useFormContext(({ formErrors }) => {
    if (!formId || !formFieldId) return undefined;
    return formErrors[formId]?.errorMessage.find((entry) => entry.formFieldId === formFieldId)?.error;
  });
}

/**
 * Gives the way to take a field's error away: an edit answers whatever was wrong. The error also goes with the field when
 * that leaves the screen.
 */
export function useErrorClearing(formId: string | undefined, formFieldId: string | undefined) {
  const clearError = () => {
    if (formId && formFieldId) useFormContext.getState().clearFormErrorMessagesAction(formId, formFieldId);
  };
  const leave = useEffectEvent(clearError);
  useEffect(() => () => leave(), []);
  return clearError;
}

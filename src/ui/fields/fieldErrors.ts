import { useEffect, useEffectEvent, useRef } from 'react';
import { useFormContext } from '#/core/holders/forms';
import { announce } from '#/platform/screenReader';

/** What the form says is wrong with the field; undefined when nothing is. */
export function useFieldError(formId: string | undefined, formFieldId: string | undefined) {
  return useFormContext(({ formErrors }) => {
    if (!formId || !formFieldId) return undefined;
    return formErrors[formId]?.errorMessage.find((entry) => entry.formFieldId === formFieldId)?.error;
  });
}

/** Whatever was wrong with a field is answered by another value, and goes with the field when it leaves the screen. */
export function useErrorClearing(formId: string | undefined, formFieldId: string | undefined, value: unknown) {
  const judgedValue = useRef(value);
  const clearOwnError = useEffectEvent(() => {
    if (formId && formFieldId) useFormContext.getState().clearFormErrorMessagesAction(formId, formFieldId);
  });

  useEffect(() => {
    if (judgedValue.current !== value) clearOwnError();
    judgedValue.current = value;
  }, [value]);

  useEffect(() => () => clearOwnError(), []);
}

/** Has a screen reader say each new text. */
export function useAnnouncement(text: string, spokenInstead: string | undefined) {
  const speak = useEffectEvent(() => announce(spokenInstead ?? text));
  useEffect(() => {
    if (text) speak();
  }, [text]);
}

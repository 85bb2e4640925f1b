import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useFormContext } from '#/core/holders/forms';
import { announce } from '#/platform/screenReader';
import { IsInFront } from '#/ui/toasts/bars';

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

/** Has a screen reader say each new text, once. A page that another one covers waits until the customer is back. */
export function useAnnouncement(text: string, spokenInstead?: string) {
  const isInFront = useContext(IsInFront);
  const said = useRef('');
  const speak = useEffectEvent(() => announce(spokenInstead ?? text));
  useEffect(() => {
    if (!isInFront || text === said.current) return;
    said.current = text;
    if (text) speak();
  }, [text, isInFront]);
}

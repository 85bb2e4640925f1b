import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFormContext } from '#/core/holders/forms';
import { announce } from '#/platform/screenReader';
import { useBusy } from '#/ui/buttons/useBusy';
import { useIsThere } from '#/ui/overlays/useIsThere';
import type { FieldProps, Focusable, FormOptions } from './formTypes';

/** What is wrong with the form as a whole stands under this id. */
const WHOLE_FORM = 'message';

/**
 * A form: its values, what is wrong with them, and the way through its fields. It reads like the picture it draws:
 *
 *     const noAddress = { name: '', street: '', state: '', postalCode: '' };
 *
 *     const rules: FormRules<typeof noAddress> = {
 *       name: ({ name }) => !name && 'Name is required',
 *       state: ({ state }) => !state && 'State is required',
 *       postalCode: ({ postalCode }) => !/^\d{5}$/.test(postalCode) && 'A valid Zip Code is required',
 *     };
 *
 *     function AddressForm() {
 *       const form = useForm({ id: 'address', initial: noAddress, rules, onSubmit: saveAddress });
 *       return (
 *         <FieldColumn>
 *           <TextField {...form.field('name')} autoComplete="name" label="Name" />
 *           <TextField {...form.field('street')} autoComplete="street-address" label="Street" />
 *           <Select {...form.field('state')} data={states} label="State" />
 *           <TextField {...form.field('postalCode')} autoComplete="postal-code" keyboardType="number-pad" label="Zip Code" />
 *           <FormError>{form.message}</FormError>
 *           <Button onPress={form.submit} showSpinner={form.isBusy}>Save</Button>
 *         </FieldColumn>
 *       );
 *     }
 *
 * - The values stand in the order of the fields. The return key leads from one to the next, and from the last one it
 *   sends the form.
 * - A field is judged when the customer leaves it, and all are by `submit`: the first wrong one comes into view, takes the
 *   focus, and a screen reader says what is wrong with it. An edit takes the error away.
 * - Errors stand in the `forms` holder. What `onSubmit` puts there, such as a server's refusal, shows in the same way.
 * - A value that is shown otherwise than it is kept, such as a card's number in groups, takes its own two lines:
 *   `value={inGroups(form.values.number)} onChange={(text) => form.change({ number: digitsIn(text) })}`
 */
export function useForm<Values extends object>(options: FormOptions<Values>) {
  type Field = keyof Values & string;

  const { id, rules, fieldIds, judgesSkippedFields = false, isOpen, onSubmit } = options;
  const [own, setOwn] = useState('initial' in options ? options.initial : options.values);
  const values = 'values' in options ? options.values : own;
  const entries = withoutBlanksAround(values);
  const fields = Object.keys(values) as Field[];

  const errors = useFormContext(({ formErrors }) => formErrors[id]?.errorMessage) ?? [];
  const controls = useRef(new Map<Field, Focusable | null>());
  /** The fields that the customer has left, and not edited since. */
  const left = useRef(new Set<Field>());
  const isThere = useIsThere(isOpen);
  const { isBusy, run } = useBusy(isThere);

  const latest = useRef(values);
  useEffect(() => {
    latest.current = values;
  });

  useEffect(() => {
    clearErrors(id);
    return () => clearErrors(id);
  }, [id]);

  const idOf = (field: Field) => fieldIds?.[field] ?? field;
  const shownError = (field: Field) => findError(id, idOf(field));
  const brokenRule = (field: Field, of = entries) => rules?.[field]?.(of) || undefined;

  /** Shows what is wrong with some of the fields. */
  function judge(some: Iterable<Field>) {
    const wrong = [...some].filter((field) => brokenRule(field));
    const news = wrong.filter((field) => brokenRule(field) !== shownError(field));
    for (const field of news) showError(id, idOf(field), brokenRule(field) ?? '');
    return { wrong, news };
  }

  function leave(field: Field) {
    const passed = judgesSkippedFields ? fields.slice(0, fields.indexOf(field) + 1) : [field];
    for (const each of passed) left.current.add(each);
    const [first] = judge(left.current).news;
    if (first) announce(shownError(first) ?? '');
  }

  /** Enters something in the customer's place. */
  function change(changed: Partial<Values>) {
    const changedEntries = withoutBlanksAround({ ...values, ...changed });
    for (const field of fields) {
      const isAnswered = shownError(field) === brokenRule(field) && !brokenRule(field, changedEntries);
      if (field in changed || isAnswered) clearErrors(id, idOf(field));
      if (field in changed) left.current.delete(field);
    }
    clearErrors(id, WHOLE_FORM);
    if ('values' in options) options.onChange(changed);
    else setOwn((latest) => ({ ...latest, ...changed }));
  }

  function leadTo(field: Field) {
    controls.current.get(field)?.focus();
    announce(shownError(field) ?? '');
  }

  /** Judges all fields and leads to the first wrong one. Gives whether there is none. */
  function check() {
    const [firstWrong] = judge(fields).wrong;
    if (firstWrong) leadTo(firstWrong);
    return !firstWrong;
  }

  async function submit() {
    if (isBusy) return;
    clearErrors(id);
    if (!check()) return;
    Keyboard.dismiss();
    await run(async () => onSubmit?.(entries));
    if (!isThere()) return;
    // The customer may have gone on to another screen.
    const refused = fields.find((field) => controls.current.get(field) && shownError(field) !== undefined);
    if (refused) leadTo(refused);
  }

  function field<Name extends Field>(name: Name): FieldProps<Values[Name]> {
    const following = fields.slice(fields.indexOf(name) + 1);
    const leadsToText = following.some((other) => typeof values[other] === 'string');
    return {
      formId: id,
      formFieldId: idOf(name),
      value: values[name],
      onChange: (value) => change({ [name]: value } as unknown as Partial<Values>),
      onBlur: () => leave(name),
      inputRef: (control) => {
        controls.current.set(name, control);
      },
      onSubmitEditing() {
        const next = following.find((other) => controls.current.get(other));
        if (next) controls.current.get(next)?.focus();
        else submit();
      },
      returnKeyType: leadsToText ? 'next' : following.length > 0 ? 'done' : 'go',
      submitBehavior: 'submit',
    };
  }

  return {
    values,
    /** What has been entered by now: for `onSubmit`, when it has waited. */
    latestValues: () => latest.current,
    /** The values as they are sent: texts without the blanks around them. */
    entries,
    field,
    change,
    judge,
    check,
    submit,
    /** Takes all errors back. */
    forgive: () => clearErrors(id),
    isBusy,
    /** Nothing is wrong by the rules, whether or not the customer has been told. */
    isInOrder: fields.every((each) => !brokenRule(each)),
    /** What is wrong with the fields, the oldest error first. */
    fieldErrors: errors.filter(({ formFieldId }) => formFieldId !== WHOLE_FORM),
    /** What is wrong with the form as a whole. */
    message: errors.find(({ formFieldId }) => formFieldId === WHOLE_FORM)?.error,
  };
}

export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;

const withoutBlanksAround = <Values extends object>(values: Values) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, typeof value === 'string' ? value.trim() : value]),
  ) as Values;

const showError = (...error: [formId: string, fieldId: string, error: string]) =>
  useFormContext.getState().setformErrorMessagesAction(...error);
const clearErrors = (...place: [formId: string, fieldId?: string]) =>
  useFormContext.getState().clearFormErrorMessagesAction(...place);
const findError = (formId: string, fieldId: string) =>
  useFormContext.getState().formErrors[formId]?.errorMessage.find((entry) => entry.formFieldId === fieldId)?.error;

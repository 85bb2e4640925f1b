import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from '#/ui/fields/useForm';
import { ListNameAlert } from '../ListNameAlert';
import { LIST_NAME } from './WishListContext';

type NameAlertProps = {
  formId: string;
  isOpen: boolean;
  /** Called after the name has been taken, too. */
  onDismiss: () => void;
  title: string;
  text: string;
  label: string;
  button: string;
  cancelText?: string;
  /** What the field begins with. */
  name?: string;
  mayBeEmpty?: boolean;
  /** Gives whether the name was taken. The button spins until then. */
  onSubmit: (name: string) => Promise<boolean>;
  testID?: string;
};

/** Asks for the name of a wish list. */
export function NameAlert({ formId, isOpen, onDismiss, name = '', mayBeEmpty = false, ...props }: NameAlertProps) {
  const form = useForm({ id: formId, initial: { [LIST_NAME]: name }, onSubmit: submit });
  const isMissing = !mayBeEmpty && !form.entries[LIST_NAME];

  /** Another one each time the alert opens: what was begun in a former one closes nothing. */
  const opening = useRef({});
  const begin = useEffectEvent(() => {
    opening.current = {};
    form.change({ [LIST_NAME]: name });
  });
  useEffect(() => {
    if (isOpen) begin();
  }, [isOpen]);

  async function submit() {
    if (isMissing) return;
    const begun = opening.current;
    // Blanks around it belong to the name.
    const isTaken = await props.onSubmit(form.values[LIST_NAME]);
    if (isTaken && begun === opening.current) close();
  }
  function close() {
    opening.current = {};
    onDismiss();
  }

  return (
    <ListNameAlert
      button={{
        title: props.button,
        onPress: form.submit,
        disabled: isMissing,
        showSpinner: form.isBusy,
        withoutDismiss: true,
      }}
      cancelText={props.cancelText}
      field={{ ...form.field(LIST_NAME), label: props.label, testID: props.testID }}
      isOpen={isOpen}
      onDismiss={close}
      text={props.text}
      title={props.title}
    />
  );
}

import { useEffect, useEffectEvent } from 'react';
import { type Outcome, problemOf } from '#/core/change';
import { atForm } from '#/core/holders/forms';
import { useOpening } from '#/navigation/useOpening';
import { useForm } from '#/ui/fields/useForm';
import { ListNameAlert } from '../ListNameAlert';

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
  /** The button spins until the name has been taken or refused. */
  onSubmit: (name: string) => Promise<Outcome>;
  testID?: string;
};

const FIELD = 'newListName';

/** Asks for the name of a wish list. */
export function NameAlert({ formId, isOpen, onDismiss, name = '', mayBeEmpty = false, ...props }: NameAlertProps) {
  const form = useForm({ id: formId, isOpen, initial: { [FIELD]: name }, onSubmit: submit });
  const isMissing = !mayBeEmpty && !form.entries[FIELD];
  const opening = useOpening({
    isOpen,
    onClose: onDismiss,
    onProblem: atForm(formId),
    subject: form.values[FIELD] || 'Your list',
  });

  const begin = useEffectEvent(() => form.change({ [FIELD]: name }));
  useEffect(() => {
    if (isOpen) begin();
  }, [isOpen]);

  async function submit() {
    if (isMissing) return;
    // Blanks around it belong to the name.
    const outcome = await props.onSubmit(form.values[FIELD]);
    const problem = problemOf(outcome);
    if (problem) opening.tell(problem, FIELD);
    if (outcome.kind === 'done') opening.close();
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
      field={{ ...form.field(FIELD), label: props.label, testID: props.testID }}
      isOpen={isOpen}
      onDismiss={onDismiss}
      text={props.text}
      title={props.title}
    />
  );
}

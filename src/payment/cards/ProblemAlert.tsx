import { useState } from 'react';
import { Alert } from '#/ui/overlays/Alert';

type ProblemAlertProps = { problem: string; onDismiss: () => void; title?: string };

/** Tells what no field can tell. */
export function ProblemAlert({ problem, onDismiss, title = 'Something went wrong' }: ProblemAlertProps) {
  // An alert that slides away keeps its words.
  const [words, setWords] = useState({ problem, title });
  if (problem && problem !== words.problem) setWords({ problem, title });
  return (
    <Alert
      buttons={[{ title: 'OK', onPress: () => {} }]}
      description={words.problem}
      isOpen={problem !== ''}
      onDismiss={onDismiss}
      showCancel={false}
      title={words.title}
    />
  );
}

import { useState } from 'react';
import { Alert } from '#/ui/overlays/Alert';

type ProblemAlertProps = { problem: string; onDismiss: () => void; title?: string };

/** Tells what no field can tell. */
export function ProblemAlert({ problem, onDismiss, title = 'Something went wrong' }: ProblemAlertProps) {
  // An alert that slides away keeps its words.
  const [lastProblem, setLastProblem] = useState(problem);
  if (problem && problem !== lastProblem) setLastProblem(problem);
  return (
    <Alert
      buttons={[{ title: 'OK', onPress: () => {} }]}
      description={lastProblem}
      isOpen={problem !== ''}
      onDismiss={onDismiss}
      showCancel={false}
      title={title}
    />
  );
}

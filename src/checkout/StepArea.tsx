import type { PropsWithChildren } from 'react';
import { OnWork } from '#/ui/screens/onWork';
import { useCheckoutVisit } from './visit/checkoutVisit';
import type { WorkStep } from './visit/progress';

/** All that belongs to a step of checkout: whoever presses or types something here works in it. */
export function StepArea({ step, children }: PropsWithChildren<{ step: WorkStep }>) {
  const visit = useCheckoutVisit();
  return <OnWork value={() => visit.getState().workIn(step)}>{children}</OnWork>;
}

import { logDanger } from '#/core/log/console';
import { userLoggedOutAction } from '#/core/store/actions';
import { storeBackDoor } from '#/core/store/backDoor';
import { forgetRecords } from '#/platform/recorder';

const farewells = new Set<() => void>([forgetRecords]);

/** Runs `forget` each time the customer leaves. Holders need no such call: they do it by themselves. */
export function onCustomerLeaving(forget: () => void) {
  farewells.add(forget);
  return () => farewells.delete(forget);
}

/** Forgets what the running app holds of the customer, who signs out or is refused. Never fails. */
export function forgetCustomer() {
  for (const forget of [...farewells, () => storeBackDoor.dispatch(userLoggedOutAction())]) {
    try {
      forget();
    } catch (error) {
      logDanger(`Something of the customer stays: ${error}`);
    }
  }
}

/** Waits for something that was asked for the customer; once they have left, `otherwise` stands in its place. */
export function whileCustomerStays<Result>(asked: Promise<Result>, otherwise: () => Result): Promise<Result> {
  return new Promise((resolve, reject) => {
    const stop = onCustomerLeaving(() => resolve(otherwise()));
    asked.then(resolve, reject).finally(stop);
  });
}

/** Waits for some work, and gives whether the customer is still there when it has ended. */
export const staysDuring = (work: Promise<unknown>) =>
  whileCustomerStays<boolean>(
    work.then(() => true),
    () => false,
  );

import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import type { ActionFunction } from '#/core/store/actions';
import type { storeBackDoor } from '#/core/store/backDoor';
import { askGuestToSignInAction } from '#/navigation/postLoginRedirect';
import type { Destination } from '#/navigation/routes';
import { useBusy } from '#/ui/buttons/useBusy';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';

/**
 * For a button with which the customer does something in the reading community. The operation gives what went wrong, if
 * anything did. A guest signs in first, and comes back to this screen.
 */
export function useMemberAction(operation: () => ActionFunction<Promise<string | undefined>>) {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const screen = useContext(NavigationRouteContext);
  const toast = useToast();
  const { isBusy, run } = useBusy();

  async function perform() {
    const destination = { route: screen?.name, params: screen?.params } as Destination;
    if (dispatch(askGuestToSignInAction(destination))) return;
    const problem = await dispatch(operation());
    if (problem) showErrorToast(problem, toast);
  }

  return { isBusy, press: () => run(perform) };
}

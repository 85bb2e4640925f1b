import { useFormContext } from '#/core/holders/forms';
import { storeBackDoor } from '#/core/store/backDoor';
import { PDP_ERROR_MODAL } from '#/shell/modals/formIds';
import { GlobalModals, setActiveGlobalModalAction } from '#/shell/modals/globalModals';

/** Tells the customer over the screen that something about a product went wrong, and what, if anybody said. */
export function showProductError(message?: string) {
  if (message) useFormContext.getState().setformErrorMessagesAction(PDP_ERROR_MODAL, PDP_ERROR_MODAL, message);
  storeBackDoor.dispatch(setActiveGlobalModalAction({ id: GlobalModals.PDP_ERROR }));
}

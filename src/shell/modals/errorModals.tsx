import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { logoutAction } from '#/auth/session/signOut';
import { useFormContext } from '#/core/holders/forms';
import { storeBackDoor } from '#/core/store/backDoor';
import { clearFormErrorMessagesAction, formErrorsSelector } from '#/core/store/formSlice';
import { Alert, type AlertProps } from '#/ui/overlays/Alert';
import { cafeErrorTexts } from './cafeErrorTexts';
import {
  ACCOUNT_ERROR_MODAL,
  CAFE_ERROR_MODAL,
  CART_ERROR_MODAL,
  PDP_ERROR_BOLD_MODAL,
  PDP_ERROR_ISELIGIBLE_MODAL,
  PDP_ERROR_MODAL,
} from './formIds';

export type GlobalModalProps = Pick<AlertProps, 'isOpen' | 'onDismiss'>;

const ErrorAlert = (props: AlertProps) => <Alert {...props} cancelText="Dismiss" />;

export function AccountErrorModal(props: GlobalModalProps) {
  const textOf = useMessages(ACCOUNT_ERROR_MODAL, props.isOpen);
  return <ErrorAlert {...props} title="Something went wrong with Account" description={textOf('body')} />;
}

export function CartErrorModal(props: GlobalModalProps) {
  const textOf = useMessages(CART_ERROR_MODAL, props.isOpen);
  const title = textOf('title') || 'Something went wrong with Cart';
  return <ErrorAlert {...props} title={title} description={textOf('body')} />;
}

export function PDPErrorModal(props: GlobalModalProps) {
  const textOf = useMessages(PDP_ERROR_MODAL, props.isOpen);
  const isAboutCart = textOf(PDP_ERROR_ISELIGIBLE_MODAL) === 'true';
  return (
    <ErrorAlert
      {...props}
      title={`Something went wrong${isAboutCart ? ' with your cart' : ''}`}
      description={textOf(PDP_ERROR_MODAL)}
      boldMessage={textOf(PDP_ERROR_BOLD_MODAL)}
      bodyTextCentered={isAboutCart}
    />
  );
}

export function CafeErrorModal(props: GlobalModalProps) {
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  const errors = useSelector(formErrorsSelector)[CAFE_ERROR_MODAL];
  useEffect(() => {
    if (!props.isOpen) dispatch(clearFormErrorMessagesAction({ formId: CAFE_ERROR_MODAL }));
  }, [props.isOpen, dispatch]);
  return <ErrorAlert {...props} {...cafeErrorTexts(errors)} />;
}

/** The customer has to sign in anew, whichever way they close it. */
export function RelogAccount({ isOpen, onDismiss }: GlobalModalProps) {
  const signOut = () => {
    storeBackDoor.dispatch(logoutAction());
    onDismiss();
  };
  return (
    <ErrorAlert
      isOpen={isOpen}
      onDismiss={signOut}
      title="Something went wrong with Account"
      description="Please relogin to account"
    />
  );
}

export const CafeDisabledModal = (props: GlobalModalProps) => (
  <ErrorAlert
    {...props}
    title="Something went wrong"
    description="We're sorry! An error occurred while trying to access Café. Contact Quillfield Customer Service for support."
  />
);

/** Reads the messages that stand under a form. They go when the modal closes, so that none shows with the next error. */
function useMessages(formId: string, isOpen: boolean) {
  const clearForm = useFormContext((forms) => forms.clearFormErrorMessagesAction);
  const form = useFormContext(({ formErrors }) => formErrors[formId]);
  useEffect(() => {
    if (!isOpen) clearForm(formId);
  }, [isOpen, clearForm, formId]);
  return (field: string) => form?.errorMessage.find(({ formFieldId }) => formFieldId === field)?.error ?? '';
}

import type { Dispatch } from '@reduxjs/toolkit';
import { whileCustomerStays } from '#/core/customer';
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';
import { Logger } from '#/core/log/logger';
import { bodyOf } from '#/core/validation/validateAPIResponse';
import type { Action } from './actions';
import { type ApiActions, CANCELLED_INSTANCE_STATUS_CODE } from './requestStatus';

const GENERIC_MESSAGE = 'Oops, something went wrong!\nPlease try again.';

/**
 * Runs a call and leads its status record in the store along: started, then succeeded or failed. Never raises. Once the
 * customer has left, the call counts as cancelled.
 */
export async function dispatchApiCall<Data>(
  dispatch: Dispatch<Action>,
  { types, actions }: ApiActions,
  call: () => Promise<ApiResponse<Data>>,
): Promise<ApiResponse<Data>> {
  const fail = (error: string) => dispatch({ type: types.failed, payload: { ...actions.failed.payload, error } });

  try {
    dispatch(actions.inProgress);
    const reply = await whileCustomerStays<ApiResponse<Data>>(call(), getCancelledAPIResponse);
    // A newer call took this one's place and leads the record now, or the record went with the customer.
    if (reply.status === CANCELLED_INSTANCE_STATUS_CODE) return reply;
    if (reply.ok) dispatch(actions.success);
    else fail(bodyOf(reply).response?.message || GENERIC_MESSAGE);
    return reply;
  } catch (error) {
    Logger.getInstance().error(`Exception during an Api Call: ${error}`);
    fail(GENERIC_MESSAGE);
    const failure: ApiResponse = { ok: false, status: 0, data: String(error), error, headers: {} };
    return failure as ApiResponse<Data>;
  }
}

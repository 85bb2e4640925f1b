import { isAxiosError } from 'axios';
import { type ApiRequestOptions, type ApiResponse, toApiResponse } from '#/core/http/apiResponse';
import { axiosRavidEDod } from '#/core/http/clients';
import { RavidedodSession } from '#/customer/storage/accessors';

/** A failure without a body says in `message` what went wrong. */
type CafeReply<Data> = ApiResponse<Data> & { message?: string };

/** Calls the café ordering service for the customer. Never raises: what fails is a reply, too. */
export async function ravidedodApiRequest<Data>(options: ApiRequestOptions): Promise<CafeReply<Data>> {
  const token = await RavidedodSession.get();
  if (!token) return failure('No Ravidedod Authorization Token');
  const { method, endpoint, params, data, headers } = options;
  try {
    return toApiResponse(
      await axiosRavidEDod.request<Data>({
        method,
        url: endpoint,
        params,
        data,
        headers: { ...headers, Authorization: token },
      }),
    );
  } catch (error) {
    if (!isAxiosError<Data>(error)) return failure(String(error));
    if (error.response) return toApiResponse(error.response);
    return failure(error.request ? 'Server did not respond' : error.message);
  }
}

const failure = (message: string): CafeReply<never> => ({ ok: false, status: 500, data: null, headers: {}, message });

import type { ApiResponse } from '#/core/http/apiResponse';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';

export const NOT_OPEN = "The reading community isn't open yet.";

/** What has come of asking the reading community for something. `closed`: it answers nobody yet. */
export type PageResult = 'loaded' | 'failed' | 'closed';

export function resultOf({ ok, status }: Pick<ApiResponse, 'ok' | 'status'>): PageResult {
  if (ok) return 'loaded';
  return status === CANCELLED_INSTANCE_STATUS_CODE ? 'closed' : 'failed';
}

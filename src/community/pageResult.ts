import type { ApiResponse } from '#/core/http/apiResponse';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';

/** What has come of asking the reading community for something. `closed`: it answers nobody yet. */
export type PageResult = 'loaded' | 'failed' | 'closed';

export function resultOf({ ok, status }: Pick<ApiResponse, 'ok' | 'status'>): PageResult {
  if (ok) return 'loaded';
  return status === CANCELLED_INSTANCE_STATUS_CODE ? 'closed' : 'failed';
}

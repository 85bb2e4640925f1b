import { deployment } from '#/core/config/config';
import type { VersionInfo } from '#/core/config/versionInfo';
import type { ApiResponse } from '#/core/http/apiResponse';
import { axiosSweepstakes, userAgent } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { logDanger } from '#/core/log/console';

/** A sweepstakes that the web store runs for certain titles. `title` and `copy` may hold markup. */
export type SweepstakesEntry = {
  /** The titles' work ids, as a list or in one text. */
  workid?: string | (string | number)[];
  headerMain?: string;
  /** The picture's full address. */
  fileReference?: string;
  /** The path of another picture, on the content host. */
  defaultImagePath?: string;
  title?: string;
  copy?: string;
  /** "MM/DD/YYYY", as is the next. */
  startDate?: string;
  endDate?: string;
  detailsCta?: string;
  detailsUrl?: string;
};

type SweepstakesDocument = { 'content-node'?: { 'sweepstakes-par'?: Record<string, SweepstakesEntry | string> } };

const PATH = '/content/ccr/web/pdp/sweepstakes/2023/8/sweepstakes-pdp-prod.caas.json';
const TEST_PATH = '/content/ccr/web/stores/sweepstakes/sweepstakes/2023/7/pdp-sweepstakes1.caas.json';

const isTest = (version: VersionInfo | null) => version?.deployment === 'QA';
/** The content host of a build; while its facts are still unknown, the one that customers see. */
export const contentHostOf = (version: VersionInfo | null) =>
  isTest(version) ? deployment.testContentHostUrl : deployment.contentHostUrl;

/** The sweepstakes about a work; nothing when they can't be had. */
export async function getSweepstakes(workId: string, version: VersionInfo | null) {
  try {
    const path = isTest(version) ? TEST_PATH : PATH;
    const reply = await makeApiRequest<SweepstakesDocument>(axiosSweepstakes, {
      method: 'GET',
      endpoint: `${contentHostOf(version)}${path}?x=${Date.now()}`,
      headers: userAgent(),
    });
    return reply.ok ? handleResponse(reply, version, workId) : undefined;
  } catch (error) {
    logDanger(`failed to get the sweepstakes: ${error}`);
  }
}

export function handleResponse(
  { data }: ApiResponse<SweepstakesDocument>,
  version: VersionInfo | null,
  workId: string,
) {
  if (!data) return undefined;
  return Object.values(data['content-node']?.['sweepstakes-par'] ?? {})
    .filter((entry) => typeof entry === 'object')
    .filter(({ workid }) => workIdsIn(workid).includes(workId))
    .map((entry) => ({
      ...entry,
      ...(entry.fileReference && { fileReference: contentHostOf(version) + entry.fileReference }),
    }));
}

const workIdsIn = (workid: SweepstakesEntry['workid']) =>
  String(workid ?? '')
    .split(/\D+/)
    .filter(Boolean);

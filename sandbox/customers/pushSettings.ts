import { createHash } from 'node:crypto';
import { remember } from '../memory';

type Settings = Record<string, boolean>;

/** What each customer lets the shop push to their phone, by the id under which the engagement service knows them. */
const settings = remember(() => new Map<string, Settings>());
const lastId = remember(() => '');

export const engagementId = (customerId: string) =>
  createHash('sha256').update(`engagement-${customerId}`).digest('hex');

export const pushSettingsOf = (customerId: string): Settings => settings.current.get(engagementId(customerId)) ?? {};

type Told = { call?: string; details?: { id?: string; name?: string; value?: unknown } };

/** The app tells its choices to the engagement service alone, which hands them on. */
export function hearEngagement({ call, details = {} }: Told) {
  if (call === 'customerId') lastId.current = details.id ?? '';
  if (call !== 'setAttribute' || !details.name?.endsWith('_PUSH_ENABLED')) return;
  settings.current.set(lastId.current, {
    ...settings.current.get(lastId.current),
    [details.name]: details.value === 1,
  });
}

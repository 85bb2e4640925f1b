import { developerFlags, getDeveloperFlagSetting } from '#/core/config/developerFlags';
import { logDanger } from '#/core/log/console';
import { redact } from '#/core/log/redact';
import type { Action } from '#/core/store/actions';
import { phoneSystem } from '#/platform/os';

/** Snapshots of the app's state for a developer's own capture server, while its flag is on. */

async function post(name: string, content: unknown) {
  await fetch(String(getDeveloperFlagSetting('captureServer', 'url')), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ name, content: redact(content) }),
  });
}

/** Sends the whole state. Fails when the server can't be reached. */
export async function sendReduxCapture(state: unknown) {
  if (!developerFlags.captureServer.enabled) return;
  await post(`${phoneSystem}-redux-export-${Date.now()}.json`, state);
}

let inspectionCount = 0;

type Inspection = { reducer: string; action: Action; inputState: unknown; outputState: unknown };

/** Sends what an action made of a slice. The names of the files keep the order in which the actions came. */
export function sendReduxReducerOptionsToCaptureServer({ inputState, ...inspection }: Inspection) {
  if (!developerFlags.captureServer.enabled) return;
  const name = `${String(inspectionCount).padStart(16, '0')}_${inspection.reducer}.json`;
  inspectionCount += 1;
  post(name, { ...inspection, inputState: inputState ?? 'null or undefined' }).catch(() =>
    logDanger(`* Capture server ${getDeveloperFlagSetting('captureServer', 'url')} is offline or not accepting events`),
  );
}

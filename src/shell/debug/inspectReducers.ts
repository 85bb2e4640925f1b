/*
 * Wraps chosen reducers so that each action they handle is logged and, if the settings say so,
 * sent to the capture server. Which reducers are wrapped is settled once, when `inspectReducers`
 * is called; `verbose` and `sendToCapture` are read anew at each action. The wrapper hands back
 * the reducer's own result, so the state is the same with and without it.
 */
import { developerFlags, getDeveloperFlagSetting } from '#/core/config/developerFlags';
import { logInfo } from '#/core/log/console';
import type { Reducer } from '#/core/store/makeReducer';
import { sendReduxReducerOptionsToCaptureServer } from './captureServer';

/** The reducers of the central store; while the developer flag is on, those that its settings name can be watched. */
export function inspectReducers<Reducers extends object>(reducers: Reducers): Reducers {
  if (!developerFlags.inspectReduxReducers.enabled) return reducers;
  const inspected = Object.entries(reducers).map(([name, reducer]) => [
    name,
    shouldInspectReducer(name) ? inspectReducer(reducer, name) : reducer,
  ]);
  return Object.fromEntries(inspected);
}

function shouldInspectReducer(name: string) {
  const include = (getDeveloperFlagSetting('inspectReduxReducers', 'include') ?? ['*']) as string[];
  const exclude = (getDeveloperFlagSetting('inspectReduxReducers', 'exclude') ?? []) as string[];
  // Exclusion wins: include ['*'] with exclude ['cart'] watches all but `cart`. Without settings
  // everything is watched.
  return (include.includes('*') || include.includes(name)) && !exclude.includes(name);
}

function inspectReducer<State>(reduce: Reducer<State>, name: string): Reducer<State> {
  return (inputState, action) => {
    console.group(`Redux Reducer ${name}`);
    if (developerFlags.inspectReduxReducers.verbose) {
      logInfo(`\nACTION:\n${json(action)}\n\nSTATE:\n${json(inputState)}\n\n`);
    }
    const outputState = reduce(inputState, action);
    if (getDeveloperFlagSetting('inspectReduxReducers', 'sendToCapture')) {
      sendReduxReducerOptionsToCaptureServer({ reducer: name, action, inputState, outputState });
    }
    console.groupEnd();
    return outputState;
  };
}

const json = (value: unknown) => JSON.stringify(value, null, 2);

import { reloadAppAsync } from 'expo';

/** Starts the app's code anew, as after a cold start. */
export const restartApp = () => reloadAppAsync();

/*
 * Both validators are judgeOrOpen's, with the account's settings as their route.
 */
import { judgeOrOpen } from '#/core/validation/validators';
import { Routes } from '#/navigation/routes';

export const validateSetDefaultCC = judgeOrOpen(Routes.ACCOUNT_SETTINGS);
export const validateRemoveCC = judgeOrOpen(Routes.ACCOUNT_SETTINGS);

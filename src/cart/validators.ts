/*
 * Makes two validators from judgeOrOpen, both with the main home route.
 */
import { judgeOrOpen } from '#/core/validation/validators';
import { Routes } from '#/navigation/routes';

export const validateSetPickupStore = judgeOrOpen(Routes.HOME__MAIN);
export const validateRemoveBookFair = judgeOrOpen(Routes.HOME__MAIN);

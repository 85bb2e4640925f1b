/*
 * Reads sign-in state from the store's widgets; the mapped question list stays the same array
 * until the stored questions change.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '#/core/store/rootState';

export const uiLoginInProgressSelector = ({ widgets }: RootState) => widgets.loginInProgress;

/** The questions as a picker takes them. */
export const secretQuestionsSelector = createSelector(
  ({ widgets }: RootState) => widgets.secretQuestions,
  (questions) => questions.map((value) => ({ value })),
);

/*
 * Reads from the store how two requests stand and which books don't interest the customer.
 */
import { emptyList } from '#/core/fallbacks';
import type { RootState } from '#/core/store/rootState';

/** @public */ export const pagelynLockerApiRequestStatusSelector = ({ nodeJs }: RootState) =>
  nodeJs.api.pagelynLocker.requestStatus;
/** @public */ export const notInterestedApiSelector = ({ nodeJs }: RootState) => nodeJs.api.notInterested;
/**
 * Without a profile the shared empty list is given.
 */
export const myNotInterestedList = ({ user }: RootState) => user.nodeProfile?.notInterested ?? emptyList;

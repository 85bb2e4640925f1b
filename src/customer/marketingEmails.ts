/*
 * Posts an address to the commerce gateway to subscribe it to marketing e-mails, and makes a check
 * tied to the account settings route.
 */
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { commercePost } from '#/core/gateway/commercePost';
import { judgeOrOpen } from '#/core/validation/validators';
import { Routes } from '#/navigation/routes';

export const subscribeToMarketingEmails = (email: string) =>
  commercePost(CommerceEndpoints.SUBSCRIBE_TO_MARKETING, { email });

/** @public */ export const validateSubscribeToMarketing = judgeOrOpen(Routes.ACCOUNT_SETTINGS);

import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';

/** Opens what members agree to. */
export const redirectToTermsAndConditions = () =>
  push(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.MEMBERSHIP_TERMS_CONDITIONS });

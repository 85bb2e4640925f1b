import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';

/** Opens what members agree to. */
export const redirectToTermsAndConditions = () =>
  navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.MEMBERSHIP_TERMS_CONDITIONS });

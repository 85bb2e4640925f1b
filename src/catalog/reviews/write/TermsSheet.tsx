/*
 * Puts the terms of use into a sheet whose owner decides when it is open. The sheet and the close
 * button in its content report to the same onClose.
 */
import { ReviewSheet } from '#/catalog/reviews/ReviewSheet';
import { ReviewTermsContent } from '#/catalog/reviews/terms/ReviewTermsContent';
import { WebRoutes } from '#/core/links/webRoutes';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { phoneSystem } from '#/platform/os';

export const TermsSheet = ({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) => (
  <ReviewSheet
    height={phoneSystem === 'ios' ? '75%' : '85%'}
    isOpen={isOpen}
    onClose={onClose}
    title="Terms and Conditions"
  >
    <ReviewTermsContent onPress={onClose} onPrivacyPolicyPress={openPrivacyPolicy} />
  </ReviewSheet>
);

/**
 * Needs nothing from the component, so it stays the same function from render to render.
 */
const openPrivacyPolicy = () =>
  navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.REVIEWS_PRIVACY_POLICY });

import { ReviewSheet } from '#/catalog/reviews/ReviewSheet';
import { ReviewTermsContent } from '#/catalog/reviews/terms/ReviewTermsContent';
import { phoneSystem } from '#/platform/os';
import { Params, Routes, WebRoutes } from '#/shell/navigation/routes';
import { push } from '#/shell/navigation/service';

export function TermsSheet({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  function openPrivacyPolicy() {
    onClose();
    push(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.REVIEWS_PRIVACY_POLICY });
  }
  return (
    <ReviewSheet
      height={phoneSystem === 'ios' ? '75%' : '85%'}
      isOpen={isOpen}
      onClose={onClose}
      title="Terms and Conditions"
    >
      <ReviewTermsContent onPress={onClose} onPrivacyPolicyPress={openPrivacyPolicy} />
    </ReviewSheet>
  );
}

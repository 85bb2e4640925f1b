/*
 * Lists the legal documents as rows that each open a page of the web store, so no text of theirs
 * is kept in the app.
 */
import { openURLDeepLink } from '#/core/links/links';
import { WebRoutes } from '#/core/links/webRoutes';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { TitledSectionRow } from '#/ui/sections/TitledSectionRow';

/**
 * The rows are drawn from this list in its order, so another document needs just another entry.
 * The title is also the row's key and has to be unique.
 */
const documents = [
  { title: 'EULA', page: WebRoutes.APP_TERMS },
  { title: 'Terms of Service', page: WebRoutes.TERMS_OF_USE },
  { title: 'Digital Content Terms', page: WebRoutes.DIGITAL_CONTENT },
  { title: 'Privacy Policy', page: WebRoutes.PRIVACY_POLICY },
];

/** What the customer has agreed to, each on its page of the web store. */
export const LegalAndPolicies = () => (
  <ScreenContainer>
    <ScrollContainer>
      <HeaderBodyText header="Legal & Policies" />
      {documents.map(({ title, page }) => (
        <TitledSectionRow
          icon={<Icon source={icons.browser} />}
          key={title}
          onPress={() => openURLDeepLink(page)}
          title={title}
        />
      ))}
    </ScrollContainer>
  </ScreenContainer>
);

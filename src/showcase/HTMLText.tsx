import { MarkupWithSheet } from '#/content/MarkupWithSheet';
import { deployment } from '#/core/config/config';

/** Something to read in a card. The pages of the content host open over the screen, other links lead on. */
export const HTMLText = ({ text, testID }: { text: string; testID?: string }) => (
  <MarkupWithSheet markup={text} sheetSite={deployment.contentHostUrl} testID={testID} />
);

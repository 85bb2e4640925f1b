/*
 * Draws an arrow row as a heading; its test ID is made from the title, so rewording a title can
 * change the ID.
 */
import { ArrowRow } from '#/product/sections/ArrowRow';
import { testIdOf } from '#/ui/text/testId';

type AdditionalInfoTabProps = { title: string; onPress: () => void };

/** Leads to more about the product. */
export const AdditionalInfoTab = ({ title, onPress }: AdditionalInfoTabProps) => (
  <ArrowRow isHeading onPress={onPress} testID={`pdpScreen_additionalInfoSection_${testIdOf(title)}`} title={title} />
);

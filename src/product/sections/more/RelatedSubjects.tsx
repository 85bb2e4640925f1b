/*
 * Lists subjects as rows that lead to their addresses, at first no more than five. A button below
 * them reveals the rest and then disappears. Whether the list is collapsed is the only state, and
 * the rows are worked out from it at each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import type { RelatedCategory } from '#/product/records';
import { ArrowRow } from '#/product/sections/ArrowRow';
import { SectionHeading } from '#/product/sections/SectionHeading';
import { Button } from '#/ui/buttons/Button';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

type RelatedSubjectsProps = { relatedCategories: readonly RelatedCategory[] };

/** What the product is about, with the ways to more of it. */
export function RelatedSubjects({ relatedCategories }: RelatedSubjectsProps) {
  // Goes only from true to false: once opened, the list stays open until the component is mounted
  // anew.
  const [isCollapsed, setIsCollapsed] = useState(true);
  // Of 12 subjects the first 5 are shown, and all 12 after the press. `slice` copies, so the
  // caller's list stays as it is.
  const shown = isCollapsed ? relatedCategories.slice(0, 5) : relatedCategories;
  return (
    <View>
      <SectionHeading testID="pdpScreen_relatedSubjectsSection_header">Related Subjects</SectionHeading>
      {shown.map((category) => (
        <RelatedSubjectItem key={`${category.name} ${category.url}`} relatedCategory={category} />
      ))}
      {isCollapsed && (
        <Button
          linkGreen
          onPress={() => setIsCollapsed(false)}
          size="small"
          style={styles.seeAll}
          testID="seeAll_RelatedCategoriesButton"
        >
          SEE ALL RELATED SUBJECTS
        </Button>
      )}
    </View>
  );
}

/**
 * A subject without an address keeps its row, but a press on it does nothing.
 */
const RelatedSubjectItem = ({ relatedCategory: { name, url } }: { relatedCategory: RelatedCategory }) => (
  <ArrowRow
    onPress={() => url && navigateToUrl(url)}
    testID={`pdpScreen_relatedSubjectsSection_item_${testIdOf(name)}`}
    title={name}
  />
);

// Away from the last subject: a press beside the label counts as well.
const styles = StyleSheet.create({ seeAll: { marginTop: theme.spacing(2) } });

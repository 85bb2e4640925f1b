/*
 * Shows the saved items as a section of the cart screen, folded to the first few until the
 * customer asks for the rest. The list lives in the shared store: this component starts the
 * loading, for the current customer and again on retry, and draws whatever the store then holds. A
 * null list is a failed load and offers the retry, while a list that is undefined or empty leaves
 * the section out altogether.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { FoldingRows } from '#/ui/lists/FoldingRows';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { SavedItem } from './SavedItem';
import { useSaveForLaterContext } from './SaveForLaterContext';

/** So many items show until the customer asks for all. */
const FIRST_ITEMS = 5;

/**
 * Hiding the border also takes away the space above the heading, since one style holds both.
 */
type SaveForLaterProps = {
  /** The section stands on its own, below the empty cart. */
  hideTopBorder?: boolean;
};

/** What the customer has set aside. */
export function SaveForLater({ hideTopBorder = false }: SaveForLaterProps) {
  // Undefined for a guest. A change of this id is what tells useUpToDate that the list belongs to
  // somebody else.
  const userId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  const { data: items } = useSaveForLaterContext((list) => list.saveForLaterList);
  const load = useSaveForLaterContext((list) => list.getSaveForLaterListAction);
  // Sits above the early returns, as hooks must, so a failed load in between doesn't fold the
  // section again.
  const [isExpanded, setIsExpanded] = useState(false);

  // Every customer has a list of their own.
  useUpToDate(() => load(), userId);

  // Has to come before the next check, which would also catch null and hide the failure together
  // with its retry.
  if (items === null) return <LoadFailure isSection onRetry={load} title="Your saved items couldn't be loaded." />;
  if (!items?.length) return null;
  // With five items all are shown and there is no toggle. With six, five are shown and the toggle
  // appears; expanding passes undefined as the end of the slice, which takes in the whole list.
  return (
    <View style={[styles.section, !hideTopBorder && styles.border]}>
      <View style={styles.heading}>
        <Text headingLevel={2} style={styles.title} testID="saveForLaterSection_heading">
          Saved for Later
        </Text>
        <Text style={styles.count} testID="saveForLaterSection_numOfItems">
          {items.length} items
        </Text>
      </View>
      <FoldingRows>
        {items.slice(0, isExpanded ? undefined : FIRST_ITEMS).map((item) => (
          <SavedItem item={item} key={item.id} />
        ))}
      </FoldingRows>
      {items.length > FIRST_ITEMS && (
        <Touchable
          accessibilityState={{ expanded: isExpanded }}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
          testID="saveForLaterSection_seeMoreLessButton"
        >
          <Text style={styles.toggleText}>{isExpanded ? 'See Less' : 'See ALL SAVED ITEMS'}</Text>
          <Icon
            color={palette.linkGreen}
            source={isExpanded ? icons.chevronUp : icons.chevronDown}
            testID="saveForLaterSection_seeMoreLessButtonIcon"
          />
        </Touchable>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The toggle's minimum height keeps it easy to press, however small its text is.
 */
const styles = StyleSheet.create({
  section: { gap: spacing(0.5) },
  border: { paddingTop: spacing(4), borderTopWidth: 1, borderColor: palette.disabledGrey },
  heading: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: spacing(1) },
  title: { ...typography.heading2, flexShrink: 1, color: palette.grey1 },
  count: { ...typography.body2, color: palette.grey3 },
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  toggleText: { ...typography.button.small, color: palette.linkGreen, textTransform: 'uppercase' },
});

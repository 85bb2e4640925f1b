/*
 * Puts a header with reset and close controls and a scrolling body into a `ReviewSheet`. It holds
 * no selection of its own. The same `onClose` serves the button, the swipe and the modal's close
 * request, so the caller can apply the choice in one place.
 */
import type { PropsWithChildren } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import { ReviewSheet } from '#/catalog/reviews/ReviewSheet';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { SheetHeader } from '#/ui/overlays/SheetHeader';
import { SheetScrollView } from '#/ui/overlays/sheetDrag';
import { useBottomRoom } from '#/ui/overlays/useBottomRoom';
import { theme } from '#/ui/theme/theme';

type ChoiceSheetProps = PropsWithChildren<{
  isOpen: boolean;
  title: string;
  height: DimensionValue;
  isGrowing?: boolean;
  onReset: () => void;
  onClose: () => void;
}>;

/** A sheet to choose in. What is chosen counts when it closes. */
export function ChoiceSheet({ children, onReset, ...sheet }: ChoiceSheetProps) {
  // Added to the bottom padding inside the scrolling content, so that the last choice can be
  // scrolled clear of that room.
  const bottomRoom = useBottomRoom();
  return (
    <ReviewSheet {...sheet}>
      <SheetHeader onReset={onReset} title={sheet.title}>
        <Button accessibilityLabel="close" icon onPress={sheet.onClose}>
          <Icon size={32} source={icons.icon_close} />
        </Button>
      </SheetHeader>
      <SheetScrollView contentContainerStyle={[styles.body, { paddingBottom: spacing(2) + bottomRoom }]}>
        {children}
      </SheetScrollView>
    </ReviewSheet>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  body: { gap: spacing(1), paddingHorizontal: spacing(3) },
});

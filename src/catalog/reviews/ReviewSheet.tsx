/*
 * Wraps any content in a modal that sits at the bottom edge of the screen, with a small handle on
 * top. The caller owns the open state: a close request and a downward swipe both just call
 * `onClose`, and visibility follows `isOpen`.
 */
import type { PropsWithChildren } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { device } from '#/platform/device';
import { ModalHost } from '#/ui/overlays/ModalHost';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

type ReviewSheetProps = PropsWithChildren<{
  isOpen: boolean;
  onClose: () => void;
  /** How much of the screen it covers. */
  height: DimensionValue;
  /** It grows with its content. */
  isGrowing?: boolean;
  /**
   * Serves as the modal's accessibility label and is not drawn here, so the content has to bring
   * its own visible heading.
   */
  title: string;
}>;

/** The sheet behind the controls of the review screens. Its content keeps clear of the phone's own bar. */
export function ReviewSheet({ isOpen, onClose, height, isGrowing, title, children }: ReviewSheetProps) {
  const { width } = useResponsiveDimensions();
  return (
    <ModalHost
      accessibilityLabel={title}
      animationType="fade"
      backdropOpacity={0.4}
      contentStyle={[
        styles.sheet,
        isGrowing ? { minHeight: height } : { height },
        device.isTablet && { marginHorizontal: CONTENT_HORIZONTAL_PADDING(width) },
      ]}
      isVisible={isOpen}
      onRequestClose={onClose}
      onSwipeDown={onClose}
      staysOnPressBeside
      style={styles.screen}
    >
      <View style={styles.handle} />
      {children}
    </ModalHost>
  );
}

/**
 * The cap of 95% matters for a growing sheet: with a `height` of "50%" it starts at half the
 * screen and may grow with its content up to the cap.
 */
const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '95%',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
    backgroundColor: theme.palette.white,
  },
  handle: {
    alignSelf: 'center',
    width: 32,
    height: 4,
    marginVertical: theme.spacing(1),
    borderRadius: 2,
    backgroundColor: theme.palette.grey5,
  },
});

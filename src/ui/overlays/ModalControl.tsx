import { type PropsWithChildren, type ReactNode, useContext } from 'react';
import { type DimensionValue, Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { device } from '#/platform/device';
import { icons } from '#/ui/assets/icons';
import { BUTTON_DEBOUNCE_DELAY, Button } from '#/ui/buttons/Button';
import { useLeadingEdge } from '#/ui/buttons/useLeadingEdge';
import { Icon } from '#/ui/Icon';
import { IsInFront } from '#/ui/screens/isInFront';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { ToastHost } from '#/ui/toasts/ToastHost';
import { ModalHost } from './ModalHost';
import { SheetScrollView } from './sheetDrag';
import { offerSheetToasts } from './sheetToasts';
import { useBottomRoom } from './useBottomRoom';
import { useComingKeyboard } from './useComingKeyboard';

type ModalControlProps = PropsWithChildren<{
  isOpen: boolean;
  /** What a screen reader calls the sheet; needed where it has no heading. */
  accessibilityLabel?: string;
  /** Called once when the customer closes the sheet: by a swipe, the close button or a press beside it. */
  onDismiss: () => void;
  /** Stands above the scrolling body. */
  header?: ReactNode;
  /** Stands below the scrolling body. */
  footer?: ReactNode;
  /** The sheet's largest height. */
  height?: DimensionValue;
  /** The sheet is always as high as it can be. */
  fullContent?: boolean;
  /** The height of the scrolling body, where it shall not follow its content. */
  bodyHeight?: number;
  /** The body has no side padding. */
  isFullWidth?: boolean;
  yellowBackground?: boolean;
  /** Called when the sheet is gone from the screen. */
  onModalHide?: () => void;
  style?: StyleProp<ViewStyle>;
}>;

/**
 * The bottom sheet that holds forms, lists to choose from and explanations. An alert or another sheet that shall open
 * over it stands among its children: beside it, on iOS, it would wait until this one is closed.
 */
export function ModalControl(props: ModalControlProps) {
  const { isOpen, children, header, footer, height = '95%', fullContent } = props;
  const { width } = useResponsiveDimensions();
  const isKeyboardComing = useComingKeyboard(isOpen);
  const bottomRoom = useBottomRoom();
  const dismiss = useLeadingEdge(props.onDismiss, BUTTON_DEBOUNCE_DELAY, isOpen);

  return (
    <ModalHost
      accessibilityLabel={props.accessibilityLabel}
      contentStyle={[
        styles.sheet,
        { maxHeight: height, height: fullContent ? height : undefined },
        device.isTablet && { marginHorizontal: CONTENT_HORIZONTAL_PADDING(width) },
        isKeyboardComing && styles.squareBottom,
        props.yellowBackground && { backgroundColor: theme.palette.lightYellow },
      ]}
      isVisible={isOpen}
      onModalHide={props.onModalHide}
      onRequestClose={() => (Keyboard.isVisible() ? Keyboard.dismiss() : dismiss())}
      onSwipeDown={dismiss}
      overlay={<SheetToasts isOpen={isOpen} />}
      style={[styles.screen, props.style]}
    >
      <View style={styles.handleStrip}>
        <View style={styles.handleBar} />
      </View>
      {header}
      <SheetScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[!props.isFullWidth && styles.paddedBody, !footer && { paddingBottom: bottomRoom }]}
        keyboardShouldPersistTaps="handled"
        style={[styles.body, { height: props.bodyHeight }]}
      >
        {children}
      </SheetScrollView>
      {footer && (
        <View style={[styles.footer, { paddingBottom: bottomRoom }]} testID="membershipModal_modalFooter">
          {footer}
        </View>
      )}
      <View style={styles.close}>
        <Button accessibilityLabel="close" icon onPress={dismiss} testID="membershipModal_closeButton">
          <Icon size={32} source={icons.icon_close} />
        </Button>
      </View>
    </ModalHost>
  );
}

/** What is said while the sheet leaves, or while its page is covered, is said on the screen in front. */
function SheetToasts({ isOpen }: { isOpen: boolean }) {
  const isInFront = useContext(IsInFront);
  return <ToastHost ref={isOpen && isInFront ? offerSheetToasts : null} />;
}

const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end' },
  sheet: {
    flexShrink: 1,
    minHeight: '30%',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: theme.palette.white,
  },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  handleStrip: { height: 20, alignItems: 'center', justifyContent: 'center' },
  handleBar: { width: 32, height: 4, borderRadius: 2, backgroundColor: theme.palette.grey5 },
  body: { flexGrow: 1, flexShrink: 1 },
  paddedBody: { paddingHorizontal: 24 },
  footer: { flexDirection: 'row', width: '100%' },
  close: { position: 'absolute', top: 16, right: 16 },
});

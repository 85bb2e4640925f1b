import { memo, type PropsWithChildren, type ReactNode, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewInstance, type ViewStyle } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { backButton } from '#/platform/backButton';
import { KeyboardAvoidingView } from '#/platform/keyboard';
import { ModalWindow } from '#/platform/ModalWindow';
import { Boundary } from '#/ui/screens/Boundary';
import { ScreenAround } from '#/ui/screens/ScreenAround';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { ModalLine } from './modalLine';
import { SheetFailure } from './SheetFailure';
import { SheetBody, useSheetDrag } from './sheetDrag';
import { SheetsAround } from './sheetsAround';
import { useFocusBack } from './useFocusBack';
import { useModalStage } from './useModalStage';
import { useSheetName } from './useSheetName';

type ModalHostProps = PropsWithChildren<{
  isVisible: boolean;
  /** A press beside the content, the Back button of an Android phone or a browser, Escape. */
  onRequestClose: () => void;
  /** A press beside the content does nothing. */
  staysOnPressBeside?: boolean;
  /** With it the content follows the finger downwards; called when the customer has pulled it away. */
  onSwipeDown?: () => void;
  /** Only the upper part, so high, follows the finger. What lies below has it to itself, and scrolls as a web page does. */
  headHeight?: number;
  animationType?: 'none' | 'slide' | 'fade';
  backdropOpacity?: number;
  /** The modal is gone from the screen: the moment to open another one. */
  onModalHide?: () => void;
  /** What a screen reader calls the modal; needed where it has no heading. */
  accessibilityLabel?: string;
  /** Where the content stands on the screen. Its lower padding belongs to the keyboard. */
  style?: StyleProp<ViewStyle>;
  /** The box around the content; its shares in per cent are those of the screen above the keyboard. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Lies over content and backdrop. */
  overlay?: ReactNode;
}>;

/**
 * Shows content over the whole app, on a dimmed backdrop. Alerts and sheets are built on it. It belongs to the page around:
 * whatever opens over that covers it, too, and the way back leads to it as it was left.
 */
export function ModalHost(props: ModalHostProps) {
  const modal = useModalStage(props.isVisible, props.onModalHide);
  return modal.isOpen && <ModalLayer {...props} modal={modal} />;
}

function ModalLayer(props: ModalHostProps & { modal: ReturnType<typeof useModalStage> }) {
  const { isVisible, animationType = 'slide', backdropOpacity = 0.5, modal } = props;
  const { isInFront } = modal;
  const { shift, sheetGesture, body } = useSheetDrag(props.onSwipeDown, props.headHeight);
  const closeSheetsAround = useContext(SheetsAround);
  const backdrop = useRef<ViewInstance>(null);
  useSheetName(backdrop, props.accessibilityLabel);
  const { height } = useResponsiveDimensions();

  /** From 0 to 1 while the content comes in, and back while it leaves. */
  const presence = useSharedValue(0);
  /** How far the content moves to leave the screen. */
  const way = useSharedValue(height);

  const leave = useEffectEvent(modal.leave);
  // A browser still hears the keys of a modal that is covered.
  const requestClose = () => {
    if (isInFront) props.onRequestClose();
  };
  const close = useEffectEvent(requestClose);
  useEffect(() => {
    const [duration, easing] = isVisible ? [280, Easing.out(Easing.cubic)] : [200, Easing.in(Easing.quad)];
    const move = withTiming(
      isVisible ? 1 : 0,
      { duration: animationType === 'none' ? 0 : duration, easing },
      (isFinished) => {
        if (isFinished && !isVisible) scheduleOnRN(leave);
      },
    );
    presence.set(move);
  }, [isVisible, animationType, presence]);

  const coversScreens = isVisible && isInFront;
  useEffect(() => (coversScreens ? backButton.cover(() => close()) : undefined), [coversScreens]);

  function closeAll() {
    const closeThis = props.onSwipeDown ?? props.onRequestClose;
    closeThis();
    closeSheetsAround?.();
  }

  const backdropStyle = useAnimatedStyle(() => ({
    opacity: backdropOpacity * presence.get() * (1 - Math.min(1, shift.get() / way.get())),
  }));
  const movingStyle = useAnimatedStyle(() =>
    animationType === 'fade'
      ? { opacity: presence.get(), transform: [{ translateY: shift.get() }, { scale: 0.96 + 0.04 * presence.get() }] }
      : { transform: [{ translateY: shift.get() + (1 - presence.get()) * way.get() }] },
  );

  return (
    <ModalWindow
      accessibilityLabel={props.accessibilityLabel}
      animationType="none"
      isCovered={modal.isCovered}
      navigationBarTranslucent
      onDismiss={modal.finish}
      onRequestClose={requestClose}
      statusBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      transparent
      visible={!modal.isDismissed}
    >
      <ModalLine value={modal.innerLine}>
        <ScreenAround isInFront={isInFront} opensAtRest>
          <FocusBack />
          {/* A browser puts the focus on the first thing that takes it: better all of the modal than a text field. */}
          <GestureHandlerRootView
            style={[styles.fill, styles.focusTarget, !isInFront && styles.outOfSight]}
            tabIndex={-1}
          >
            <Animated.View style={[styles.backdrop, backdropStyle]} />
            <Pressable
              accessible={false}
              ref={backdrop}
              onPress={props.staysOnPressBeside ? undefined : requestClose}
              style={StyleSheet.absoluteFill}
              tabIndex={-1}
              testID="modalHost_backdrop"
            />
            {/* Sideways, an Android phone keeps the app beside its three buttons, but no window. */}
            <SafeAreaView edges={['left', 'right']} pointerEvents="box-none" style={styles.fill}>
              <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={[styles.fill, props.style]}>
                <GestureDetector gesture={sheetGesture}>
                  <Animated.View
                    onAccessibilityEscape={requestClose}
                    onLayout={({ nativeEvent }) => way.set(height - nativeEvent.layout.y)}
                    style={[props.contentStyle, movingStyle]}
                  >
                    <SheetBody value={body}>
                      <SheetsAround value={closeAll}>
                        <Boundary
                          name={props.accessibilityLabel ?? 'A sheet'}
                          instead={(retry) => <SheetFailure onClose={requestClose} onRetry={retry} />}
                        >
                          <Content isVisible={isVisible}>{props.children}</Content>
                        </Boundary>
                      </SheetsAround>
                    </SheetBody>
                  </Animated.View>
                </GestureDetector>
              </KeyboardAvoidingView>
            </SafeAreaView>
            {props.overlay}
          </GestureHandlerRootView>
        </ScreenAround>
      </ModalLine>
    </ModalWindow>
  );
}

/** Goes with the window, which gives the focus back then. */
function FocusBack() {
  useFocusBack();
  return null;
}

/** While a modal leaves it keeps what it showed, though its owner may have nothing more to say. */
const Content = memo(
  ({ children }: PropsWithChildren<{ isVisible: boolean }>) => children,
  (_, next) => !next.isVisible,
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  focusTarget: { outlineStyle: 'solid', outlineWidth: 0 },
  outOfSight: { opacity: 0 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
});

import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { KeyboardAvoidingView } from '#/platform/keyboard';
import { createModalLine, ModalLine } from './modalLine';
import { SheetBody, useSheetDrag } from './sheetDrag';
import { useModalStage } from './useModalStage';

const BACKDROP_OPACITY = 0.5;

export type ModalHostProps = PropsWithChildren<{
  isVisible: boolean;
  /** A press beside the content, the back key of an Android phone, Escape in a browser. */
  onRequestClose: () => void;
  /** With it the content follows the finger downwards; called when the customer has pulled it away. */
  onSwipeDown?: () => void;
  animationType?: 'none' | 'slide' | 'fade';
  /** The modal is gone from the screen: the moment to open another one. */
  onModalHide?: () => void;
  /** What a screen reader calls the modal. */
  accessibilityLabel?: string;
  /** Where the content stands on the screen. */
  style?: StyleProp<ViewStyle>;
  /** The box around the content; its shares in per cent are those of the screen above the keyboard. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Lies over content and backdrop. */
  overlay?: ReactNode;
}>;

/** Shows content over the whole app, on a dimmed backdrop. Alerts and sheets are built on it. */
export function ModalHost(props: ModalHostProps) {
  const { isVisible, onRequestClose, onSwipeDown, animationType = 'slide', onModalHide = () => {} } = props;
  const { isPresented, presence, onDismiss } = useModalStage(isVisible, animationType !== 'none', onModalHide);
  const { shift, sheetGesture, body } = useSheetDrag(onSwipeDown);
  const [innerLine] = useState(createModalLine);

  const backdropStyle = useAnimatedStyle(() => ({ opacity: presence.get() * BACKDROP_OPACITY }));
  const movingStyle = useAnimatedStyle(() =>
    animationType === 'fade'
      ? { opacity: presence.get(), transform: [{ scale: 0.96 + 0.04 * presence.get() }] }
      : { transform: [{ translateY: `${100 - 100 * presence.get()}%` }, { translateY: shift.get() }] },
  );

  return (
    <Modal
      accessibilityLabel={props.accessibilityLabel}
      animationType="none"
      navigationBarTranslucent
      onDismiss={onDismiss}
      onRequestClose={onRequestClose}
      statusBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      transparent
      visible={isPresented}
    >
      <ModalLine value={innerLine}>
        <GestureHandlerRootView style={styles.fill}>
          <Animated.View style={[styles.backdrop, backdropStyle]} />
          <Pressable
            accessible={false}
            focusable={false}
            onPress={onRequestClose}
            style={StyleSheet.absoluteFill}
            testID="modalHost_backdrop"
          />
          <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={[styles.fill, props.style]}>
            <GestureDetector gesture={sheetGesture}>
              <Animated.View onAccessibilityEscape={onRequestClose} style={[props.contentStyle, movingStyle]}>
                <SheetBody value={body}>{props.children}</SheetBody>
              </Animated.View>
            </GestureDetector>
          </KeyboardAvoidingView>
          {props.overlay}
        </GestureHandlerRootView>
      </ModalLine>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
});

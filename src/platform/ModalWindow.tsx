import { type ComponentType, type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
// biome-ignore lint/suspicious/noReactNativeDeepImports: nothing else keeps a modal's content on iOS
import ModalHostView from 'react-native/Libraries/Modal/RCTModalHostViewNativeComponent';
import { phoneSystem } from './os';

export type ModalWindowProps = ModalProps & {
  /** The window is away for a while, and all that stands in it stays as the customer has left it. */
  isCovered: boolean;
};

export const ModalWindow = phoneSystem === 'ios' ? IosWindow : AndroidWindow;

/** Lists in a modal scroll by themselves, also when it was opened from a list. `Modal` has this from React Native. */
const { Context: OutsideLists } = Modal as typeof Modal & { Context: ComponentType<PropsWithChildren> };

/**
 * On iOS `Modal` drops its content as soon as its window has gone. The view of which it is made keeps that, and shows it
 * again. (Hidden together with its parent, it would hand its parts on to other pages, with their gestures.)
 */
function IosWindow({ isCovered, visible, children, accessibilityLabel: _, ...modal }: ModalWindowProps) {
  const { isOffered, accept } = useOffers(Boolean(visible) && !isCovered);
  return (
    <ModalHostView
      {...modal}
      onShow={accept}
      // A press ends in here, whatever the modal was opened from.
      onStartShouldSetResponder={() => true}
      presentationStyle="overFullScreen"
      style={styles.window}
      visible={isOffered}
    >
      <OutsideLists>
        <View accessibilityElementsHidden={isCovered} collapsable={false} style={styles.content}>
          {children}
        </View>
      </OutsideLists>
    </ModalHostView>
  );
}

/** How long an iPhone may take to show a window, in milliseconds. */
const LONGEST_OPENING = 1000;

/**
 * While a form of its own is open, or pages are moving, an iPhone declines a window without a word, and would never show it.
 * So it is taken back and offered again, until it is there.
 */
function useOffers(isWanted: boolean) {
  const [isDeclined, setIsDeclined] = useState(false);
  const isThere = useRef(false);
  useEffect(() => {
    if (!isWanted) return;
    const clock = setTimeout(
      () => {
        if (!isThere.current) setIsDeclined(!isDeclined);
      },
      isDeclined ? 0 : LONGEST_OPENING,
    );
    return () => {
      clearTimeout(clock);
      isThere.current = false;
    };
  }, [isWanted, isDeclined]);
  return {
    isOffered: isWanted && !isDeclined,
    accept() {
      isThere.current = true;
    },
  };
}

/** How long a page may take to leave the screen, in milliseconds. */
const LONGEST_TRANSITION = 1000;

/**
 * Android takes the window away together with the page, as soon as another one covers that, and gives both back together.
 *
 * A page that can still be seen beneath the next one stays, and with it the window: unseen, it would keep every press from
 * the page in front. So the first press ends it, and the modal begins anew when its page is back.
 */
function AndroidWindow({ isCovered, visible, children, onRequestClose, ...modal }: ModalWindowProps) {
  const [hasStayed, setHasStayed] = useState(false);
  if (hasStayed && !isCovered) setHasStayed(false);
  const coveredAt = useRef(0);
  useEffect(() => {
    if (isCovered) coveredAt.current = performance.now();
  }, [isCovered]);

  function giveWay() {
    if (performance.now() - coveredAt.current > LONGEST_TRANSITION) setHasStayed(true);
  }
  return (
    <Modal {...modal} onRequestClose={isCovered ? giveWay : onRequestClose} visible={visible && !hasStayed}>
      {children}
      {isCovered && <View onTouchStart={giveWay} style={StyleSheet.absoluteFill} testID="coveredWindow" />}
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { position: 'absolute' },
  content: { flex: 1, left: 0, top: 0 },
});

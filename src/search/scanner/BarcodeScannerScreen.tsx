/*
 * Takes a product's number from the camera or, where the platform has none, from a typed field.
 * Both end in read, which accepts one number, gives it to the callback from the route's params and
 * goes back. A read that doesn't fit changes only the message, which returns to the prompt after a
 * while. A swipe down or the close button leaves without a number.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';
import { storeBackDoor } from '#/core/store/backDoor';
import { permissionDeniedAction } from '#/navigation/globalModals';
import { Routes } from '#/navigation/routes';
import { goBack } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { BarcodeCamera, type ReadBarcode } from '#/platform/barcodeCamera';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { BarcodeField } from './BarcodeField';

declare module '#/navigation/routes' {
  // Adds the route's params to the shared interface, which gives useParams their type. The
  // callback is optional: without it a read just closes the screen.
  interface RouteParams {
    [Routes.SEARCH__BARCODE_SCAN]: { _onScanSuccessCallback?: (ean: string) => void };
  }
}

const PROMPT = 'Please scan the barcode.';
const FAILURE = 'Something went wrong. Please try again.';
/**
 * In milliseconds.
 */
const FAILURE_TIME = 3000;
/**
 * Serves twice: as the sideways drift that ends a swipe, and as the way down that closes the
 * screen.
 */
const CLOSING_DISTANCE = 90;

/** Reads the number of a product from its barcode, and hands it to whoever has opened the screen. */
export function BarcodeScannerScreen() {
  const { _onScanSuccessCallback: onScanned } = useParams(Routes.SEARCH__BARCODE_SCAN);
  // PROMPT also stands for the state of rest: it isn't announced, and without a camera other words
  // are shown for it.
  const [message, setMessage] = useState(PROMPT);
  // The camera reads on until the screen has gone.
  const isRead = useRef(false);

  // The prompt is the first thing that somebody finds here who listens.
  useAnnouncement(message === PROMPT ? '' : message);
  // Only the failure message expires. The cleanup stops the timer when the message changes or the
  // screen goes, so a late timer can't write the prompt over "Scanning...".
  useEffect(() => {
    if (message !== FAILURE) return;
    const timer = setTimeout(setMessage, FAILURE_TIME, PROMPT);
    return () => clearTimeout(timer);
  }, [message]);

  // A read may come without a type; the default keeps toLowerCase from failing on it.
  function read({ type = '', data }: ReadBarcode) {
    if (isRead.current) return;
    // 'ean13' and 'EAN_8' pass, 'qr' and 'unknown' don't. isRead stays false here, so the next
    // read gets its chance.
    if (!data || !type.toLowerCase().includes('ean')) return setMessage(FAILURE);
    // A ref changes at once, while state would wait for the next render. A second read of the same
    // barcode therefore stops at the first line, and the callback runs once.
    isRead.current = true;
    setMessage('Scanning...');
    onScanned?.(data);
    goBack();
  }

  // The screen closes when the finger lifts more than 90 below its start and isn't moving up
  // again: 120 down at velocity 300 closes it, 120 down at velocity -50 doesn't. The gesture's
  // callback may run on the UI thread, so goBack is scheduled on the React Native one.
  const swipeDown = Gesture.Pan()
    .failOffsetX([-CLOSING_DISTANCE, CLOSING_DISTANCE])
    .onEnd(({ translationY, velocityY }) => {
      if (translationY > CLOSING_DISTANCE && velocityY >= 0) scheduleOnRN(goBack);
    });

  return (
    <ScreenContainer style={styles.screen} vertical>
      {BarcodeCamera && (
        <BarcodeCamera onDenied={() => storeBackDoor.dispatch(permissionDeniedAction('camera'))} onRead={read} />
      )}
      <GestureDetector gesture={swipeDown}>
        <View style={styles.overlay}>
          <View style={BarcodeCamera && styles.window}>
            <Text style={styles.message}>
              {BarcodeCamera || message !== PROMPT ? message : 'Please type the number below the barcode.'}
            </Text>
          </View>
          {!BarcodeCamera && <BarcodeField onRead={read} />}
        </View>
      </GestureDetector>
      <Touchable accessibilityLabel="close" hitSlop={12} onPress={goBack} style={styles.close}>
        <Icon color={theme.palette.white} size={32} source={icons.icon_close} />
      </Touchable>
    </ScreenContainer>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The window is the frame over the camera's picture: at its full width of 360 it is 360 / 1.6 =
 * 225 high, with the message at its lower edge. Without a camera the style isn't applied.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: palette.black },
  overlay: { flex: 1, alignItems: 'center', gap: spacing(4), paddingTop: '30%', paddingHorizontal: spacing(3) },
  window: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    width: '100%',
    maxWidth: 360,
    aspectRatio: 1.6,
    padding: spacing(2),
    borderWidth: 2,
    borderRadius: 12,
    borderColor: palette.white,
  },
  message: { ...typography.subTitle1, color: palette.white, textAlign: 'center' },
  close: { position: 'absolute', top: spacing(2), right: spacing(2) },
});

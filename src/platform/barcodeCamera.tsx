import { type BarcodeScanningResult, CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';
import { AppState, StyleSheet } from 'react-native';
import { showAlert } from './alerts';

export type ReadBarcode = { type?: string; data?: string };

type BarcodeCameraProps = {
  /** Called for each picture with a barcode in it: the same code comes many times a second. */
  onRead: (code: ReadBarcode) => void;
  /** The customer doesn't let the app use the camera. */
  onDenied: () => void;
};

/**
 * Fills its parent with what the back camera sees, and reads the barcodes of products. Asks for the camera first. Null
 * where there is none to read with.
 */
export const BarcodeCamera: typeof PhoneCamera | null = PhoneCamera;

function PhoneCamera({ onRead, onDenied }: BarcodeCameraProps) {
  const [permission, request, lookAgain] = useCameraPermissions();
  const isGranted = permission?.granted;

  const ask = useEffectEvent(async () => {
    if (!permission?.canAskAgain) return onDenied();
    // Android asks somebody who has said no before once more.
    if (permission.status === 'denied' && !(await explainQuestion())) return onDenied();
    if (!(await request()).granted) onDenied();
  });
  useEffect(() => {
    if (isGranted === false) ask();
  }, [isGranted]);

  // The way to the permission may lead through the phone's settings.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && lookAgain());
    return () => subscription.remove();
  }, [lookAgain]);

  if (!isGranted) return null;
  return (
    <CameraView
      barcodeScannerSettings={{ barcodeTypes: ['ean13', 'upc_a'] }}
      facing="back"
      flash="on"
      mute
      onBarcodeScanned={(code) => onRead(withFirstDigit(code))}
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * Phones leave out the 0 with which the numbers of records, films, toys and games begin. Android has a type of its own for
 * what remains.
 */
const withFirstDigit = ({ type, data }: BarcodeScanningResult): ReadBarcode =>
  /^(ean13|upc_a)$/.test(type) && data.length === 12 ? { type: 'ean13', data: `0${data}` } : { type, data };

/** Says why the phone is about to ask again, and gives whether the customer wants to be asked. */
const explainQuestion = () =>
  new Promise<boolean>((resolve) =>
    showAlert('Permission to use camera', 'We need your permission to use your camera', [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve(false) },
      { text: 'Ok', onPress: () => resolve(true) },
    ]),
  );

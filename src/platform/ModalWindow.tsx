import { useState } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { phoneSystem } from './os';

export type ModalWindowProps = ModalProps & {
  /** The window is away for a while, and all that stands in it stays as the customer has left it. */
  isCovered: boolean;
};

export const ModalWindow = phoneSystem === 'ios' ? IosWindow : AndroidWindow;

/** iOS takes the window away together with the view in which it stands. */
function IosWindow({ isCovered, ...modal }: ModalWindowProps) {
  return (
    <View style={[styles.place, isCovered && styles.covered]}>
      <Modal {...modal} />
    </View>
  );
}

/**
 * Android takes the window away together with the page, as soon as another one covers that. It gives the window back only
 * when something about the modal changes. Here that is the acceleration, which the app's windows have anyway.
 */
function AndroidWindow({ isCovered, ...modal }: ModalWindowProps) {
  const [last, setLast] = useState({ isCovered, isAccelerated: false });
  if (last.isCovered !== isCovered) {
    setLast({ isCovered, isAccelerated: isCovered ? last.isAccelerated : !last.isAccelerated });
  }
  return <Modal {...modal} hardwareAccelerated={last.isAccelerated} />;
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  covered: { display: 'none' },
});

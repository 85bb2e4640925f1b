import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** How high the keyboard on the screen is; null while there is none. */
export function useKeyboardHeight(): number | null {
  const [height, setHeight] = useState(() => Keyboard.metrics()?.height ?? null);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(null)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return height;
}

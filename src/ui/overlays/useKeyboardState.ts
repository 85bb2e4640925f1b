import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the keyboard stands on the screen, and whether it is there or on its way (which iOS alone tells). */
export function useKeyboardState() {
  const [isShown, setIsShown] = useState(false);
  const [isComing, setIsComing] = useState(false);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
      Keyboard.addListener('keyboardWillShow', () => setIsComing(true)),
      Keyboard.addListener('keyboardWillHide', () => setIsComing(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return { isShown, isComing };
}

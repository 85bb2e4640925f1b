import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the keyboard is there or on its way. Only iOS tells it in advance. */
export function useComingKeyboard(isInterested: boolean) {
  const [isComing, setIsComing] = useState(false);

  useEffect(() => {
    if (!isInterested) return;
    const subscriptions = [
      Keyboard.addListener('keyboardWillShow', () => setIsComing(true)),
      Keyboard.addListener('keyboardWillHide', () => setIsComing(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      setIsComing(false);
    };
  }, [isInterested]);

  return isComing;
}

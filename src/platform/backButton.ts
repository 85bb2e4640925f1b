import { BackHandler } from 'react-native';

/** The Back button of an Android phone leads back through the screens by itself. That of a browser has to be told. */
export const backButton = {
  /** Something has opened over the screens: the button closes it first. Gives the way to say that it is gone. */
  cover(close: () => void) {
    const press = BackHandler.addEventListener('hardwareBackPress', () => {
      close();
      return true;
    });
    return () => press.remove();
  },

  /** The screens offer so many steps back, and `goBack` takes one. */
  followScreens(_steps: number, _goBack: () => void) {},
};

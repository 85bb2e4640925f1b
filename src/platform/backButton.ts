/**
 * The Back button of an Android phone closes what lies over the screens and then leads back through them; modals and
 * navigators hear it by themselves. That of a browser has to be told.
 */
export const backButton = {
  /** Something has opened over the screens: the button closes it first. Gives the way to say that it is gone. */
  cover:
    (_close: () => void): (() => void) =>
    () => {},

  /** The screens offer so many steps back, and `goBack` takes one. */
  followScreens(_steps: number, _goBack: () => void) {},
};

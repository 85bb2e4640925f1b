/** A browser has no such menu. */
export const addDeveloperMenuItem = (_title: string, _onPress: () => void) => {};

import { DevSettings } from 'react-native';

/** Adds an entry to the menu that the framework has in development builds. */
export const addDeveloperMenuItem = (title: string, onPress: () => void) => DevSettings.addMenuItem(title, onPress);

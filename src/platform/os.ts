import { Platform } from 'react-native';

/** The phone system that the app runs on; each has branches of its own. */
export type PhoneSystem = 'ios' | 'android';

export const phoneSystem: PhoneSystem = Platform.OS === 'ios' ? 'ios' : 'android';

/** A phone ends a placeholder that is too long with "…". A browser just cuts it off. */
export const cutsPlaceholders = false;

/** While pages are moving, iOS may decline a modal's window. It says nothing, and React Native takes it for open. */
export const declinesWindows = phoneSystem === 'ios';

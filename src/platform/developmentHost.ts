import Constants from 'expo-constants';

/** The machine that serves the app during development, as the phone reaches it. */
export const developmentHost = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';

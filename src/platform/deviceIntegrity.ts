/**
 * Asks an outside service whether the phone has been tampered with. There is no such service yet, so every phone
 * passes. Never fails: a phone that can't be asked about counts as sound.
 */
export const isDeviceTrusted = async (): Promise<boolean> => true;

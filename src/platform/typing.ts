import { TextInput } from 'react-native';

/** The customer is in a text field. */
export const isTyping = () => TextInput.State.currentlyFocusedInput() !== null;

import { Alert } from 'react-native';
import { phoneSystem } from './os';

export type AlertButton<Typed = void> = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: (typed: Typed) => void;
};

/** The system's own dialog. Without buttons it has a single "OK". */
export function showAlert(title: string, message?: string, buttons?: AlertButton[]) {
  Alert.alert(
    title,
    message,
    buttons?.map(({ onPress, ...button }) => ({ ...button, onPress: () => onPress?.() })),
  );
}

/** What a prompt asks for; both come back, an untouched field as the empty text. */
export type Typed = { login: string; password: string };

type Prompt = {
  title: string;
  message?: string;
  /** A hidden text alone, or a user name with it. */
  kind: 'secure-text' | 'login-password';
  buttons: AlertButton<Typed>[];
};

/** A dialog that asks for text. Only iOS has such dialogs; elsewhere nothing happens. */
export function showPrompt({ title, message, kind, buttons }: Prompt) {
  if (phoneSystem !== 'ios') return;
  Alert.prompt(
    title,
    message,
    buttons.map(({ onPress, ...button }) => ({
      ...button,
      onPress: (typed?: string | Partial<Typed>) =>
        onPress?.(
          typeof typed === 'object'
            ? { login: typed.login ?? '', password: typed.password ?? '' }
            : { login: '', password: typed ?? '' },
        ),
    })),
    kind,
  );
}

export type { Prompt };

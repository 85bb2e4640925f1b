import { StyleSheet } from 'react-native';
import { redact } from '#/core/log/redact';
import { ravidedodInfoRequest } from '#/customer/session/protectedLogin';
import { logoutUser } from '#/customer/session/signOut';
import { showAlert, showPrompt, type Typed } from '#/platform/alerts';
import { Button } from '#/ui/buttons/Button';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { theme } from '#/ui/theme/theme';
import type { DebugView } from './DebugScreen';
import { confirmDisableDebugMode } from './debugMode';

/** The way to each view, and out of debug mode. */
export function DebugRoot({ onOpen }: { onOpen: (view: DebugView) => void }) {
  const actions = {
    Environment: () => onOpen('env'),
    Keychain: () => onOpen('keychain'),
    Redux: () => onOpen('redux'),
    Network: () => onOpen('network'),
    'Get NodeJS Profile': askForCafeAccount,
    'Exit Debug Mode': exitDebugMode,
  };
  return (
    <ScrollContainer contentContainerStyle={styles.content}>
      {Object.entries(actions).map(([label, onPress]) => (
        <Button key={label} variant="contained" large center onPress={onPress}>
          {label}
        </Button>
      ))}
    </ScrollContainer>
  );
}

async function exitDebugMode() {
  if (await confirmDisableDebugMode()) logoutUser();
}

const askForCafeAccount = () =>
  showPrompt({
    title: 'Get Ravidedod Info',
    message: 'Enter your email',
    kind: 'login-password',
    buttons: [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: showCafeAccount },
    ],
  });

async function showCafeAccount({ login, password }: Typed) {
  const reply = await ravidedodInfoRequest({ username: login, password });
  showAlert(reply?.ok ? JSON.stringify(redact(reply.data)) : 'Failed to get ravidedod info');
}

const styles = StyleSheet.create({ content: { gap: theme.spacing(2) } });

/*
 * Shows the number as the store has it and, on a press, opens the address that phoneAddress makes
 * of it. The area that takes the press reaches 8 beyond the text on each side.
 */
import { StyleSheet } from 'react-native';
import { openURLDeepLink } from '#/core/links/links';
import { phoneAddress } from '#/core/text/phoneNumber';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { StoreDetails } from './storeDetails';

/** A store's number; a press calls it. */
export function StorePhone({ store: { name, phone }, testID }: { store: StoreDetails; testID?: string }) {
  // Without a number nothing is drawn, so callers needn't check.
  if (!phone) return null;
  return (
    <Touchable
      accessibilityLabel={`Call ${name}`}
      accessibilityRole="link"
      hitSlop={8}
      onPress={() => openURLDeepLink(phoneAddress(phone))}
      testID={testID}
    >
      <Text style={styles.phone}>{phone}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ phone: { ...theme.typography.body2, color: theme.palette.linkGreen } });

/*
 * Draws a box that recommends adding a phone number, and opens the form for it on a press. Its
 * only state is whether that form is open. `CustomerHome` leaves the whole box out once the
 * profile has a number, and the form, being a child, goes with it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { SecureYourAccountModal } from './SecureYourAccountModal';

/** Stands on the account's home while the account has no phone number. */
export function SecureYourAccount() {
  // The form is mounted only while this is true, so each opening starts a new one. Its `toggle`
  // can only close.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.box}>
      <Icon source={icons.phoneWarning} />
      <View style={styles.texts}>
        <Text style={styles.title}>Secure Your Account</Text>
        <Text style={styles.text}>
          For increased security we recommend adding a primary mobile phone number to your account.
        </Text>
        <Button linkGreen onPress={() => setIsOpen(true)} size="small">
          Add Phone Number
        </Button>
      </View>
      {isOpen && <SecureYourAccountModal accountScreen open toggle={() => setIsOpen(false)} />}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: spacing(2),
    marginBottom: spacing(3),
    padding: spacing(2),
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.lightTan,
    backgroundColor: palette.lightYellow,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing(1) },
  title: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
});

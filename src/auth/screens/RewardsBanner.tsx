import { StyleSheet, View } from 'react-native';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Touchable } from '#/ui/buttons/Touchable';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Tells a guest who wants to join the rewards programme what it takes. */
export function RewardsBanner() {
  const isJoining = useGuestInfoContext(({ guestEmail }) => guestEmail.previousScreen === Routes.JOIN_QF_REWARDS);
  if (!isJoining) return null;
  return (
    <View style={styles.banner}>
      <Text style={styles.text}>Please sign in with your Q&F Account or</Text>
      <Touchable accessibilityRole="link" hitSlop={12} onPress={() => navigate(Routes.MODAL__SIGNUP)}>
        <Text style={[styles.text, styles.link]}>create a new account</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { alignItems: 'center', padding: 16, borderRadius: 4, backgroundColor: theme.palette.lightYellow },
  text: { ...theme.typography.body2, lineHeight: 20, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});

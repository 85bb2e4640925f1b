import { StyleSheet, View } from 'react-native';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { useCustomer } from '#/customer/customer';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { theme } from '#/ui/theme/theme';
import { MembershipOutlines } from './MembershipOutlines';
import { useMember } from './member';
import { QfMembershipCard } from './tab/QfMembershipCard';

/**
 * Stands in place of the offers: nobody is invited to what they may have already. Where the phone has kept no card, the account
 * itself knows a member's number, and that is all they need at the till.
 */
export function UnknownMembership() {
  const hasFailed = useCustomer(({ membership }) => membership.status === 'failed');
  const record = useCustomer(({ atgProfile }) => atgProfile?.membership.qfMembership);
  const isCardShown = useMember().membershipType !== 'guest';
  if (!hasFailed) return isCardShown ? null : <MembershipOutlines />;
  return (
    <View style={styles.column}>
      {record && !isCardShown && <QfMembershipCard qfMembership={record} />}
      <LoadFailure
        isSection
        onRetry={fetchAtgAccountDetails}
        title={record ? "Your rewards and benefits couldn't be loaded." : "Your membership couldn't be loaded."}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: theme.spacing(2) } });

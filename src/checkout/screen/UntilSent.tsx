import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Inert } from '#/platform/Inert';
import { useOrderAttempt } from '../order/attempt';

/** What the customer can change of their order, until it has been sent. Then nobody gets there any more. */
export function UntilSent({ children }: PropsWithChildren) {
  const isSent = useOrderAttempt(({ stage }) => stage === 'sent');
  return (
    <Inert isInert={isSent}>
      <View aria-hidden={isSent} pointerEvents={isSent ? 'none' : 'auto'} style={[styles.area, isSent && styles.sent]}>
        {children}
      </View>
    </Inert>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 }, sent: { opacity: 0.5 } });

import { StyleSheet, View } from 'react-native';
import { FormError } from '#/ui/fields/FormError';
import { CtaButton } from '#/ui/sections/CtaButton';

type BriefFailureProps = {
  /** What couldn't be loaded. */
  title: string;
  onRetry: () => unknown;
};

/** For a bar below the page: what stands there may be old, because it couldn't be loaded anew. */
export const BriefFailure = ({ title, onRetry }: BriefFailureProps) => (
  <View style={styles.row}>
    <FormError>{title}</FormError>
    <CtaButton onPress={onRetry} title="Try again" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', marginRight: -8 },
});

/*
 * Draws a small spinner, centred in a strip 24 high and labelled for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '#/ui/screens/Spinner';

/** Stands where content is on its way. */
export function CQContentLoading() {
  return (
    <View style={styles.box}>
      <Spinner accessibilityLabel="loading" size="small" />
    </View>
  );
}

const styles = StyleSheet.create({ box: { height: 24, alignItems: 'center', justifyContent: 'center' } });

import type { RefreshControlProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';

/** A browser has no pulling down, so a small button stands above the content. The scroll view comes as `children`. */
export function RefreshControl({ children, onRefresh, refreshing, style }: RefreshControlProps) {
  return (
    <View style={style}>
      <View style={styles.bar}>
        <Button linkGreen onPress={onRefresh} showSpinner={refreshing} size="small">
          Refresh
        </Button>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', paddingHorizontal: 16, paddingTop: 8 },
});

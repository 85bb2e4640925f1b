import { cloneElement, type PropsWithChildren, type ReactElement } from 'react';
import type { RefreshControlProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';

/** A browser has no pulling down, so a small button stands above the content and scrolls away with it. */
export function RefreshControl({ children, onRefresh, refreshing, style }: RefreshControlProps) {
  const scrollView = children as ReactElement<PropsWithChildren>;
  const button = (
    <View style={styles.bar}>
      <Button linkGreen onPress={onRefresh} showSpinner={refreshing} size="small">
        Refresh
      </Button>
    </View>
  );
  return <View style={style}>{cloneElement(scrollView, {}, button, scrollView.props.children)}</View>;
}

const styles = StyleSheet.create({
  bar: { height: 44, alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 16 },
});

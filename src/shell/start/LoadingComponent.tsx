import { ActivityIndicator, Image, StatusBar, StyleSheet, View } from 'react-native';
import { launcherImages } from '#/ui/assets/launcherImages';
import { useResponsiveDimensions } from '#/ui/theme/metrics';

export function useFullScreenContainerStyle() {
  const { width, height } = useResponsiveDimensions();
  return { width, height, alignItems: 'center', justifyContent: 'center', backgroundColor: '#353535' } as const;
}

/** What shows until the app knows how to begin. It continues the picture that the phone shows while the app loads. */
export function LoadingComponent() {
  return (
    <View style={useFullScreenContainerStyle()}>
      <StatusBar barStyle="light-content" />
      <Image source={launcherImages.logo} resizeMode="contain" style={styles.logo} />
      <ActivityIndicator accessibilityLabel="loading" size="small" color="#ffffff" style={styles.indicator} />
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { width: '91%', height: '91%' },
  indicator: { position: 'absolute', top: '65%' },
});

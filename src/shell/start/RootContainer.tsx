import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { setMainComponentRef } from '#/shell/debug/logMail';
import { RootStack } from '#/shell/navigation/RootStack';
import { SignOutOffer } from '#/shell/navigation/SignOutOffer';
import { WayOutProvider } from '#/ui/screens/WayOut';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { OfflineNotice } from './OfflineNotice';
import { useDeeplinking } from './useDeeplinking';

/** All screens, with what lies over them or follows links into them. */
export function RootContainer() {
  // The screens come one drawing later: by then the shared state holders are open to code outside the screen tree.
  const [isShown, setIsShown] = useState(false);
  const view = useRef<ViewInstance>(null);
  useEffect(() => {
    setMainComponentRef(view);
    setIsShown(true);
  }, []);

  return (
    <View ref={view} collapsable={false} style={styles.fill}>
      <ToastProvider>
        {isShown && (
          <WayOutProvider value={<SignOutOffer />}>
            <DeepLinkContainer />
            <OfflineNotice />
          </WayOutProvider>
        )}
      </ToastProvider>
    </View>
  );
}

function DeepLinkContainer() {
  useDeeplinking({ shouldHandleLinking: true });
  return <RootStack />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

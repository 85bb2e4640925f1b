import { useEffect, useState } from 'react';
import { RootStack } from '#/shell/navigation/RootStack';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { OfflineNotice } from './OfflineNotice';
import { useDeeplinking } from './useDeeplinking';

/** All screens, with what lies over them or follows links into them. */
export function RootContainer() {
  // The screens come one drawing later: by then the shared state holders are open to code outside the screen tree.
  const [isShown, setIsShown] = useState(false);
  useEffect(() => setIsShown(true), []);

  return (
    <ToastProvider>
      {isShown && (
        <>
          <DeepLinkContainer />
          <OfflineNotice />
        </>
      )}
    </ToastProvider>
  );
}

function DeepLinkContainer() {
  useDeeplinking({ shouldHandleLinking: true });
  return <RootStack />;
}

/*
 * Connects the app's parts when the module loads, then renders the shell around every screen. A
 * decision, made by decideApplicationState and handed in by the caller, is followed into state,
 * and that state selects the page inside the navigation container. Until there is a state, and for
 * a good one until the navigator is ready, a loading picture covers the rest. ApplicationInner
 * takes over once the state is good and gets the decision's second promise to work out the launch.
 */
import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { Provider as StoreProvider } from 'react-redux';
import { plugInMembershipDrawer } from '#/content/membershipDrawer';
import { plugIn } from '#/core/ports';
import { sessionPort } from '#/customer/session/sessionPort';
import { forgetFormerInstallation } from '#/customer/storage/formerInstallation';
import { MembershipDrawerOverPage } from '#/membership/drawer/MembershipDrawerOverPage';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { leaveCheckout, navigate, onNavigationStateChange, setTopLevelNavigator } from '#/navigation/service';
import { crashReporter } from '#/platform/crashReporter';
import { useTripleTap } from '#/platform/tripleTap';
import { checkForDebugModeCodes } from '#/shell/debug/debugMode';
import { dumpReduxFromDebugMenu } from '#/shell/debug/dumpReduxFromDebugMenu';
import { sendMailLogs } from '#/shell/debug/logMail';
import { Boundary } from '#/ui/screens/Boundary';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { theme } from '#/ui/theme/theme';
import { UIKitProvider } from '#/ui/UIKitProvider';
import { getAppSingleton } from './AppContext';
import { ApplicationInner } from './ApplicationInner';
import {
  type ApplicationState,
  type Decision,
  followDecision,
  resolveApplicationState,
  restoreApplicationState,
} from './applicationState';
import { LoadingComponent } from './LoadingComponent';
import { lookUpPublicAddress } from './publicAddress';
import { ComingSoon, Maintenance, UntrustedDevice, VersionCheck } from './stateScreens';
import { store } from './store';
import { useReopening } from './useReopening';

/**
 * Made outside the component so that the container and the navigation service share one ref for as
 * long as the module lives.
 */
export const navigationRef = createNavigationContainerRef();

plugIn({
  debug: { checkForDebugModeCodes, sendMailLogs },
  session: sessionPort,
  navigation: {
    navigate,
    openLink: navigateToUrl,
    leaveCheckout,
    // Read at each call, not once here: the address is looked up only after the shell has mounted,
    // and is undefined until then.
    getPublicIpAddress: () => getAppSingleton().ipAddress,
  },
});

plugInMembershipDrawer(() => MembershipDrawerOverPage);

const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: theme.palette.white, primary: theme.palette.primaryGreen },
};

/** Asks whether the app may run. It stands here because asking takes what is plugged in above. */
export function decideApplicationState(): Decision {
  // The cleanup after a former installation has to finish before the state is restored, or
  // restoring could read what is about to be removed.
  const restored = forgetFormerInstallation().then(restoreApplicationState);
  // Both promises are handed out at once, so a caller can act on the restored state while the
  // resolved one is still on its way. The second builds on the first: if restoring rejects, both
  // do.
  return { restored, resolved: restored.then(resolveApplicationState) };
}

/** The outer shell: what every screen stands in, and the place where another page stands when the app may not run. */
export function Application({ decision, decideAnew }: { decision: Decision; decideAnew: () => void }) {
  const [state, setState] = useState<ApplicationState | null>(null);
  // Turns true with the container's onReady and is never set back here, so a later change of state
  // doesn't bring the loading picture back on its account.
  const [hasScreens, setHasScreens] = useState(false);
  const tripleTap = useTripleTap(sendMailLogs);
  useReopening(state, decision, decideAnew);

  // Runs again for each new decision. The state isn't cleared first, so the present page stays
  // until followDecision reports another.
  useEffect(() => {
    followDecision(decision, setState);
  }, [decision]);

  // Runs once after the first mount, whatever becomes of the decision; a decision made anew
  // doesn't repeat it. The navigation service gets the ref itself, which may be handed over before
  // any navigator stands behind it.
  useEffect(() => {
    setTopLevelNavigator(navigationRef);
    lookUpPublicAddress();
    crashReporter.event('app_opened');
    dumpReduxFromDebugMenu();
    crashReporter.installGlobalHandler();
  }, []);

  // Only the good state waits for onReady, which React Navigation calls once a navigator has been
  // rendered. ApplicationInner renders none while it is loading, so the cover stays through that
  // time as well. Any other state uncovers its page at once.
  const isStarting = state === null || (state === 'good' && !hasScreens);
  // The cover is the last child and so lies over the screens, which can mount beneath it. It takes
  // no touches, and fades for 300 ms when isStarting turns false.
  return (
    <View style={styles.fill} {...tripleTap}>
      <StatusBar barStyle="dark-content" />
      <StoreProvider store={store}>
        <UIKitProvider>
          <NavigationContainer
            ref={navigationRef}
            theme={navigationTheme}
            documentTitle={{ formatter: () => 'Q&F' }}
            onReady={() => setHasScreens(true)}
            onStateChange={onNavigationStateChange}
          >
            {state && (
              <Boundary
                name="The app"
                instead={(retry) => <LoadFailure onRetry={retry} title="Something went wrong." />}
              >
                <ScreenOfState state={state} resolved={decision.resolved} />
              </Boundary>
            )}
          </NavigationContainer>
        </UIKitProvider>
      </StoreProvider>
      {isStarting && (
        <Animated.View exiting={FadeOut.duration(300)} pointerEvents="none" style={StyleSheet.absoluteFill}>
          <LoadingComponent />
        </Animated.View>
      )}
    </View>
  );
}

type ScreenOfStateProps = { state: ApplicationState; resolved: Promise<ApplicationState> };

/**
 * There is no default: a state added to ApplicationState needs a case here, or the function
 * returns undefined for it.
 */
function ScreenOfState({ state, resolved }: ScreenOfStateProps) {
  switch (state) {
    case 'comingSoon':
      return <ComingSoon />;
    case 'maintenance':
      return <Maintenance />;
    case 'forceUpdate':
      return <VersionCheck />;
    case 'untrustedDevice':
      return <UntrustedDevice />;
    case 'good':
      return <ApplicationInner resolved={resolved} />;
  }
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: theme.palette.white } });

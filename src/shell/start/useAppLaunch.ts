import { useEffect, useRef } from 'react';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import { tellOfCutOffOrder } from '#/checkout/order/cutOffOrder';
import { fetchCommunityInterestsAction } from '#/community/categories/interests';
import { fetchAgreedAnswersAction, fetchMyRelationsAction } from '#/community/me/myRelations';
import { logDanger, logInfo } from '#/core/log/console';
import { noteReturn, useLongAbsences } from '#/core/longAbsences';
import { PATIENCE_MS } from '#/core/pause';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { openGuestSessionAtLaunch } from '#/customer/session/firstSession';
import { prepareHandshake } from '#/customer/session/handshake';
import { isAppLaunchInProgress, setAppLaunchHasEnded, setAppLaunchInProgress } from '#/customer/session/launchGate';
import { isLoginInProgress } from '#/customer/session/loginGate';
import { abandonPosts } from '#/customer/session/plainPost';
import { openSignInAnew } from '#/customer/session/startAnew';
import { prepareAtgConfig } from '#/customer/session/twoStepCheck';
import { HOME_AREA } from '#/navigation/routes';
import { welcomeAnew } from '#/navigation/service';
import { pauseInFront, useAppState } from '#/platform/appState';
import { onConnectionChange } from '#/platform/reachability';
import { type AppLaunchResult, useApp } from './AppContext';
import type { ApplicationState } from './applicationState';
import { expectFirstPage } from './firstPage';
import { expectLaunchResult, handleAppLaunchEvent, lastVisitor } from './handleAppLaunchEvent';
import { outOfPatience } from './patience';

/** Decides how the app begins, and again at each return to the foreground. */
export function useAppLaunch(resolved: Promise<ApplicationState>) {
  useEffect(() => {
    launch(resolved);
    return onConnectionChange(relaunchWithoutSession);
  }, [resolved]);

  const appState = useAppState();
  const wasAway = useRef(false);
  useEffect(() => {
    const isAway = appState === 'inactive' || appState === 'background';
    // The phone's question for a finger or a face covers the app as well.
    if (isAway && !useBiometricsContext.getState().biometricScanInProgress) wasAway.current = true;
    if (appState === 'active' && wasAway.current) {
      wasAway.current = false;
      relaunch();
      // By now, what pages load anew waits for the new session.
      noteReturn();
    }
  }, [appState]);

  const absences = useLongAbsences();
  useEffect(() => {
    if (absences > 0) prepareAtgConfig();
  }, [absences]);
}

/** Shows the first screen at once, with what the phone has kept. All requests wait for the session. */
async function launch(resolved: Promise<ApplicationState>) {
  logInfo('ApplicationInner is fetching data...');
  setAppLaunchInProgress();
  const expected = await expectLaunchResult();
  const launching = launchWhenAllowed(resolved);
  expectFirstPage(launching);
  useApp.setState({ appLaunchResult: expected, loading: false });
  fetchFromCommunity();

  const result = await launching;
  logInfo(`ApplicationInner fetched data with result: ${result?.routeName}`);
  if (!result) return;
  goOnWith(result);
  tellOfCutOffOrder();
}

/** The gateway takes no session without the key in the configuration. An app that is shut by then asks for none at all. */
async function launchWhenAllowed(resolved: Promise<ApplicationState>) {
  const state = await Promise.race([resolved, outOfPatience()]);
  if (state && state !== 'good') return null;
  return runLaunch((result) => {
    useApp.getState().setAppLaunchResult(result);
    welcomeAnew();
  });
}

function goOnWith(result: AppLaunchResult) {
  useApp.getState().setAppLaunchResult(result);
  // Lets the catalogue be read before anybody has signed in or chosen to be a guest.
  if (result.stackName !== HOME_AREA) openGuestSessionAtLaunch();
  // Who comes back soon has it already, and what they press would wait for it.
  if (!useCustomer.getState().atgConfig) prepareAtgConfig();
}

/** The app begins without waiting for it, and just the same when it fails. */
function fetchFromCommunity() {
  const { dispatch } = storeBackDoor;
  const requests = [
    dispatch(fetchCommunityInterestsAction()),
    dispatch(fetchAgreedAnswersAction()),
    dispatch(fetchMyRelationsAction()),
  ];
  for (const request of requests) request.catch((error) => logDanger(String(error)));
}

async function relaunch() {
  // The launch under way opens the same session.
  if (isAppLaunchInProgress()) return;
  logInfo('[Application Active]: start login requests');
  const { isAuthenticated } = useCustomer.getState();
  // What changes the session already, such as a sign-in by hand, takes its time.
  const canDoWithout = isAuthenticated && !isLoginInProgress();
  const patienceEnds = Date.now() + PATIENCE_MS;
  if (canDoWithout && !(await isHandshakeInTime())) return logInfo('[Application Active]: no new session');
  const launching = runLaunch(openSignInAnew);
  // All requests wait for the new session. When it doesn't come, the former one has to do.
  const timer = canDoWithout ? setTimeout(abandonPosts, patienceEnds - Date.now(), async () => {}) : undefined;
  const result = await launching;
  clearTimeout(timer);
  if (result) goOnWith(result);
  logInfo('[Application Active]: finished login requests');
}

/**
 * Nobody signs in without a handshake, so whoever can't have one in time goes on as they are. One that takes longer isn't
 * broken off: it serves the next sign-in.
 */
async function isHandshakeInTime() {
  setAppLaunchInProgress();
  const canSignIn = async () => (await lastVisitor()) !== 'customer' || Boolean(await prepareHandshake());
  const isInTime = await Promise.race([canSignIn(), pauseInFront(PATIENCE_MS / 2).then(() => false)]);
  if (!isInTime) setAppLaunchHasEnded();
  return isInTime;
}

/** A start without network has brought nobody a session. */
function relaunchWithoutSession(isConnected: boolean) {
  if (isConnected && !useApp.getState().loading && !useCustomer.getState().isAuthenticated) relaunch();
}

/** Requests wait until the run has ended, however it ends. */
async function runLaunch(leave: (result: AppLaunchResult) => void): Promise<AppLaunchResult | null> {
  setAppLaunchInProgress();
  try {
    return await handleAppLaunchEvent(leave);
  } catch (error) {
    logDanger(`failed to load Application Inner with error: ${error}`);
    return null;
  } finally {
    setAppLaunchHasEnded();
  }
}

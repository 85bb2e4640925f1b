import { type ParamListBase, type RouteProp, useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { PropsWithChildren, ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { type Navigator, useArrival } from '#/navigation/arrival';
import { CUSTOMER_ROUTES } from '#/navigation/routes';
import { TabPage } from '#/navigation/TabPage';
import { phoneSystem } from '#/platform/os';
import { Button } from '#/ui/buttons/Button';
import { Boundary } from '#/ui/screens/Boundary';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { ScreenAround } from '#/ui/screens/ScreenAround';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { OnceSignedIn } from './OnceSignedIn';

type ScreenInLayout = {
  children: ReactElement;
  route: RouteProp<ParamListBase>;
  navigation: { canGoBack(): boolean; goBack(): void };
  options: Pick<NativeStackNavigationOptions, 'headerShown' | 'title'>;
};

/** A screen that raises is replaced, and all around it stays alive. What is about the customer waits for them. */
const anyLayout = ({ children, route, navigation, options }: ScreenInLayout) => (
  <Screen>
    <Boundary
      name={route.name}
      data={route.params}
      instead={(retry) => (
        <ScreenContainer vertical={options.headerShown === false}>
          <LoadFailure onRetry={retry} title="This page can't be shown." />
          {/* Elsewhere the header leads back. */}
          {options.headerShown === false && navigation.canGoBack() && (
            <Button center linkGreen onPress={() => navigation.goBack()} style={styles.back}>
              Go back
            </Button>
          )}
        </ScreenContainer>
      )}
    >
      {CUSTOMER_ROUTES.has(route.name) ? <OnceSignedIn route={route.name}>{children}</OnceSignedIn> : children}
    </Boundary>
  </Screen>
);

const Screen = ({ children }: PropsWithChildren) => <ScreenAround isInFront={useIsFocused()}>{children}</ScreenAround>;

type ArrivingScreen = ScreenInLayout & { navigation: Navigator };

type PageProps = PropsWithChildren<Parameters<typeof useArrival>[0]>;

function Page({ children, ...page }: PageProps) {
  useArrival(page);
  return children;
}

/** For the phone's own stacks. An iPhone's screen reader hears of their pages from the system. */
export const screenLayout = (screen: ArrivingScreen) => (
  <Page isToldByPhone={phoneSystem === 'ios'} navigator={screen.navigation}>
    {anyLayout(screen)}
  </Page>
);

/** For stacks of cards. */
export const cardLayout = (screen: ArrivingScreen) => <Page navigator={screen.navigation}>{anyLayout(screen)}</Page>;

/** For the tabs at the bottom of the app. */
export const mainTabLayout = (screen: ArrivingScreen) => <TabPage>{cardLayout(screen)}</TabPage>;

/** For tabs within a page. */
export const tabLayout = (screen: ScreenInLayout) => <TabPage>{anyLayout(screen)}</TabPage>;

const styles = StyleSheet.create({ back: { paddingVertical: 16 } });

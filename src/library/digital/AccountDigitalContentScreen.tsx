/*
 * Offers a button that opens the reading app and, once a customer id is known, shows that
 * customer's audiobook subscription. The answer of openReadingApp, turned round, decides whether
 * the alert about the missing app is open. The subscription loads on its own by customer id, so
 * the button works whether or not that succeeds.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { useLoaded } from '#/ui/screens/useLoaded';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';
import { AudiobookSubscription } from './AudiobookSubscription';
import { ReadingAppMissing } from './ReadingAppMissing';
import { openReadingApp } from './readingApp';
import { loadSubscription } from './subscription';

/** Where the customer reads and hears what they have bought, and their audiobook subscription. */
export function AccountDigitalContentScreen() {
  const [isAppMissing, setIsAppMissing] = useState(false);
  // Undefined without a profile; the subscription part is then left out and nothing is loaded.
  const customerId = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);

  return (
    <ScreenContainer bottom>
      <ScrollContainer contentContainerStyle={styles.content}>
        <HeaderBodyText
          body="Purchased eBooks, audiobooks, and newsstand items are available on the PAGELYN app."
          header="Digital Content & Subscriptions"
        />
        <Button center large onPress={async () => setIsAppMissing(!(await openReadingApp()))} variant="contained">
          Open PAGELYN APP
        </Button>
        {customerId && <Subscription customerId={customerId} />}
      </ScrollContainer>
      <ReadingAppMissing isOpen={isAppMissing} onDismiss={() => setIsAppMissing(false)} />
    </ScreenContainer>
  );
}

/**
 * It is a component of its own because a hook can't stand behind a condition: useLoaded runs only
 * where there is an id to load by.
 */
function Subscription({ customerId }: { customerId: string }) {
  const { data, retry } = useLoaded(customerId, loadSubscription);
  // Data without a subscription is an answer too, and ends here with nothing drawn. Only when
  // there is no data does UntilLoaded take over, with its way to try again.
  if (data) return data.subscription && <AudiobookSubscription subscription={data.subscription} />;
  return <UntilLoaded data={data} isSection onRetry={retry} title="Your subscription couldn't be loaded." />;
}

const styles = StyleSheet.create({ content: { gap: theme.spacing(3) } });

import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { DiscoveryHomeDetails } from './cards/HomeCardList';

/** The first screen of the app: the shop window. */
export const Discovery = () => (
  <ScreenContainer>
    <ScrollContainer autoScroll={false}>
      <DiscoveryHomeDetails />
    </ScrollContainer>
  </ScreenContainer>
);

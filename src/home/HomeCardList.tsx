/*
 * Decides what fills the home page: the failure screen, the placeholder or the cards. The cards
 * come from the home holder through `shownCards`, how the load stands comes from the API holder,
 * and both together pick the branch. For each content that has something to show, its type then
 * selects the component in `HomeCards`. The refresh button and `useUpToDate` are given the same
 * `getHomeDetails`.
 */
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useApi } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';
import { isHomeOpen, shownCards, useHomeContext } from '#/home/HomeContext';
import type { HomeCardContent } from '#/home/slots';
import { Params, Routes } from '#/navigation/routes';
import { useElsewhere } from '#/search/elsewhere';
import { HomeCardEleven } from '#/showcase/HomeCardEleven';
import { HomeCardFifteen } from '#/showcase/HomeCardFifteen';
import { HomeCardFour } from '#/showcase/HomeCardFour';
import { HomeCardNine } from '#/showcase/HomeCardNine';
import { HomeCardOne } from '#/showcase/HomeCardOne';
import { HomeCardTen } from '#/showcase/HomeCardTen';
import { HomeCardThree } from '#/showcase/HomeCardThree';
import { HomeCardTwelve } from '#/showcase/HomeCardTwelve';
import { HomeCardTwo } from '#/showcase/HomeCardTwo';
import { hasContent } from '#/showcase/hasContent';
import type { CardProps } from '#/showcase/records';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Button } from '#/ui/buttons/Button';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { WayOut } from '#/ui/screens/WayOut';
import { theme } from '#/ui/theme/theme';
import { HomeCardThirteen } from './HomeCardThirteen';
import { HomePlaceholder } from './HomePlaceholder';

/**
 * Taken from the content union, so that the table below must name a component for each type in it;
 * a new type without one doesn't compile.
 */
type HomeCardType = HomeCardContent['type'];

/** The cards of the home page by type. */
const HomeCards: { readonly [Type in HomeCardType]: ComponentType<CardProps<Type>> } = {
  TypeOne: HomeCardOne,
  TypeTwo: HomeCardTwo,
  TypeThree: HomeCardThree,
  TypeFour: HomeCardFour,
  TypeNine: HomeCardNine,
  TypeTen: HomeCardTen,
  TypeEleven: HomeCardEleven,
  TypeTwelve: HomeCardTwelve,
  TypeThirteen: HomeCardThirteen,
  TypeFifteen: HomeCardFifteen,
};

/** Opens over a home page that couldn't be loaded, so that there is something to buy. */
const booksPage = { route: Routes.HOME__BROWSE, params: { [Params.BROWSE_URL]: '/b/books/_/N-29Z8q8' } } as const;

/** What the shop's editors show on the home page. */
export function DiscoveryHomeDetails() {
  const results = useHomeContext(shownCards);
  const status = useApi(({ apiState }) => apiState.home.requestStatus);
  const getHomeDetails = useHomeContext((home) => home.getHomeDetails);
  // A failed load alone isn't enough: cards that are still held, from this start or the last, stay
  // on screen in place of the failure.
  const hasFailed = status === RequestStatus.FAILED && results.length === 0;

  const { openAbove } = useElsewhere();
  // As an effect event it uses the latest `openAbove` without being a dependency, so a new
  // function from a render doesn't open the page again.
  const openBooks = useEffectEvent(() => openAbove(booksPage));
  useEffect(() => {
    // `getHomeDetails` sets `isRefused` before it marks the status as failed, so the value read
    // here belongs to the failure that set this off. With status 0 it is false, and the books page
    // stays closed.
    if (hasFailed && isHomeOpen() && useHomeContext.getState().isRefused) openBooks();
  }, [hasFailed]);

  useUpToDate(getHomeDetails);

  if (hasFailed) {
    return (
      <NothingToShow
        description="Try refreshing the page to see content"
        picture={imageAssets.bookStack}
        pictureSize={200}
        style={styles.failure}
        title="Page Not Loading"
      >
        <Button center linkGreen onPress={getHomeDetails} testID="discoveryHomeDetails_refreshButton">
          REFRESH
        </Button>
        <WayOut />
      </NothingToShow>
    );
  }
  // A retry after a failure comes through here too: once the status is no longer failed, the
  // outlines take the place of the failure screen.
  if (results.length === 0) return <HomePlaceholder />;
  // The position counts skipped contents as well: two cards of `TypeNine` at 0 and 2 get the keys
  // `TypeNine0` and `TypeNine2`.
  return results.map(
    (content, position) =>
      // biome-ignore lint/suspicious/noArrayIndexKey: the same kind of card may stand in several places
      hasContent(content) && <HomeCard content={content} key={`${content.type}${position}`} />,
  );
}

function HomeCard<Type extends HomeCardType>({ content }: CardProps<Type>) {
  // The type is data at run time, so a lookup may still find nothing. Such a content then draws
  // nothing, where rendering undefined would throw.
  const Card: ComponentType<CardProps<Type>> | undefined = HomeCards[content.type];
  return Card && <Card content={content} />;
}

const styles = StyleSheet.create({
  failure: { justifyContent: 'center', paddingVertical: theme.spacing(4) },
});

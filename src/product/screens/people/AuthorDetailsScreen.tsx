import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import type { Contributor } from '#/catalog/productRecord';
import { useApi } from '#/core/holders/api';
import type { storeBackDoor } from '#/core/store/backDoor';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { htmlToText } from '#/core/validation/htmlToText';
import { Params, Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { useParams } from '#/navigation/useParams';
import { isAuthorOf } from '#/product/rules/credits';
import { fetchAuthorDetailsAction, getBrowseDetailsAction } from '#/product/store/loaders';
import { browseDetailsSelector, pdpAuthorDetailsSelector } from '#/product/store/selectors';
import { FastImage } from '#/ui/book/FastImage';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { BookListSection } from './BookListSection';
import { BookPromo } from './BookPromo';
import { useNameForBackButton } from './useNameForBackButton';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__AUTHOR_DETAILS]: {
      author_details: Contributor;
      /** The product that has led here, from its own page only. */
      ean?: string;
      productName?: string;
      _authorName?: string;
    };
  }
}

/** Somebody who writes, plays or directs: their life and their works. */
export function AuthorDetailsScreen() {
  const { author_details: author, ean } = useParams(Routes.PDP__AUTHOR_DETAILS);
  const { promotionBook, bestsellersEans, allEans } = useSelector(browseDetailsSelector);
  const nameScreen = useNameForBackButton();
  const { outcome, load } = useLoading(author.url, ean);

  function openAllBooks() {
    nameScreen(author.name);
    push(Routes.PDP__AUTHOR_SEARCH_RESULTS, {
      [Params.AUTHOR_NAME]: author.name,
      [Params.SOURCE_SCREEN]: Routes.PDP__AUTHOR_DETAILS,
    });
  }

  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.content}>
        <Portrait ean={ean} name={author.name} />
        <LoadingIndicator isLoading={outcome === 'loading'} />
        {outcome === 'failed' && (
          <LoadFailure isSection onRetry={load} title={`The books of ${author.name} couldn't be loaded.`} />
        )}
        {/* Before, these are somebody else's. */}
        {outcome === 'loaded' && (
          <>
            {promotionBook.ean !== '' && <BookPromo book={promotionBook} />}
            {bestsellersEans.length > 0 && (
              <BookCarouselHorizontalRow eans={bestsellersEans} header="Bestsellers" size="large" />
            )}
            {allEans.length > 0 && (
              <BookListSection eans={allEans} onPressSeeAll={openAllBooks} size="large" title="All Books" />
            )}
          </>
        )}
      </ScrollContainer>
    </ScreenContainer>
  );
}

function useLoading(url = '', ean?: string) {
  const [outcome, setOutcome] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();

  async function load() {
    await dispatch(getBrowseDetailsAction(url));
    const { requestStatus } = useApi.getState().apiState.browseDetails;
    setOutcome(requestStatus === RequestStatus.FAILED ? 'failed' : 'loaded');
  }
  const begin = useEffectEvent(() => {
    load();
    dispatch(fetchAuthorDetailsAction(ean));
  });
  useEffect(() => begin(), []);

  return { outcome, load };
}

/** The shop tells the life of a product's author, not of everybody who had a part in it. */
function Portrait({ name, ean = '' }: { name: string; ean?: string }) {
  const details = useSelector((state: RootState) => pdpAuthorDetailsSelector(state)[ean]);
  const { avatarUrl, description } = details && isAuthorOf(details.contributors, name) ? details : {};
  return (
    <View style={styles.portrait}>
      <Text accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
      {avatarUrl && <FastImage priority="high" source={{ uri: avatarUrl }} style={styles.photo} />}
      {description && <Text style={styles.life}>{htmlToText(description)}</Text>}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(4) },
  portrait: { alignItems: 'center', gap: spacing(2) },
  name: { ...typography.heading2, color: palette.grey1, textAlign: 'center' },
  photo: { width: 120, height: 120, borderWidth: 1, borderRadius: 60, borderColor: palette.grey5 },
  life: { ...typography.body2, alignSelf: 'stretch', lineHeight: 21, color: palette.grey1 },
});

/*
 * Renders nothing itself: it hands the current screen's navigation options a header whose buttons
 * belong to one list.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Header, type HeaderProps } from '#/navigation/header/Header';
import type { ListVisit } from './listVisit';
import { WishListCtaButton } from './WishListCtaButton';
import { WishListShare } from './WishListShare';

/** Puts into the header what can be done with the list as a whole. */
export function useListHeader(id: string, visit: ListVisit) {
  const navigation = useNavigation();
  // A layout effect sets the options before the screen is painted. `id` and `visit` are
  // dependencies, or the buttons would keep a former list.
  useLayoutEffect(() => {
    navigation.setOptions({
      header: (headerProps: HeaderProps['headerProps']) => (
        <Header
          ctaComponent={<WishListCtaButton id={id} visit={visit} />}
          headerProps={headerProps}
          shareComponent={<WishListShare id={id} />}
          title="My Lists"
        />
      ),
    });
  }, [navigation, id, visit]);
}

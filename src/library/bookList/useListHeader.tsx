import { useNavigation } from '@react-navigation/native';
import { type ReactElement, useLayoutEffect } from 'react';
import { Header, type HeaderProps } from '#/navigation/header/Header';

/** Names the screen, as the way back to it will be called, and puts its menu into the header. */
export function useListHeader(title: string, menu?: ReactElement) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      header: (headerProps: HeaderProps['headerProps']) => <Header ctaComponent={menu} headerProps={headerProps} />,
    });
  }, [navigation, title, menu]);
}

/*
 * Draws a simple header: a container that makes room for the top inset, and in it a row with
 * either a back button or a plain title, followed by the controls that the caller hands in. A text
 * in place of the logo is exported next to it.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '#/ui/text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

// Until the kit's header stands.
export function HeaderContainer({ children }: PropsWithChildren<{ style?: unknown }>) {
  // 56 for the bar and the device's top inset on top of that: an inset of 44 gives a height of
  // 100.
  return <View style={{ height: 56 + useSafeAreaInsets().top, backgroundColor: '#fff' }}>{children}</View>;
}

export type HeaderProps = {
  /**
   * Asks only for the few fields that are read here, nearly all optional, so that the props of
   * different navigators fit.
   */
  headerProps: { navigation: { pop?: () => void; goBack?: () => void }; back?: { title?: string } };
  title?: string;
  showLogo?: boolean;
  isLoginSignup?: boolean;
  hideBackButton?: boolean;
  onPressBack?: () => void;
  shareComponent?: ReactNode;
  ctaComponent?: ReactNode;
  rightComp?: ReactNode;
};

export function Header({ headerProps, title, hideBackButton, onPressBack, rightComp, ctaComponent }: HeaderProps) {
  const { typography, palette } = useTheme();
  // A handler from the caller replaces the navigator's `goBack` and isn't run in addition to it.
  // With neither, a press does nothing. The function is called without its object, so it can't
  // rely on `this`.
  const pop = () => (onPressBack ?? headerProps.navigation.goBack)?.();
  // `title` wins over the name of the screen beneath. As `??` passes over null and undefined only,
  // an empty title counts as given and leaves the arrow alone.
  return (
    <HeaderContainer>
      <View
        style={{
          flex: 1,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          paddingHorizontal: 16,
          borderBottomWidth: 1,
          borderBottomColor: palette.disabledGrey,
        }}
      >
        {hideBackButton ? (
          <Text style={typography.title}>{title}</Text>
        ) : (
          <Pressable accessibilityRole="button" accessibilityLabel="Back" onPress={pop} style={{ flex: 1 }}>
            <Text style={typography.subTitle1}>‹ {title ?? headerProps.back?.title}</Text>
          </Pressable>
        )}
        {ctaComponent}
        {rightComp}
      </View>
    </HeaderContainer>
  );
}

export const QFLogoSVG = (_: { width: number; height: number; scale: number }) => <Text>QUILL & FIELD</Text>;

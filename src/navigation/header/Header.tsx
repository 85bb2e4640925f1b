import { useIsFocused } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { convertForeignLanguageString } from '#/core/text/text';
import { usePageStart } from '#/navigation/arrival';
import { nav } from '#/ui/assets/nav';
import { Touchable } from '#/ui/buttons/Touchable';
import { HeaderContainer, HeaderRow } from '#/ui/header/HeaderContainer';
import { HeaderHeading } from '#/ui/header/HeaderHeading';
import { QFLogoSVG } from '#/ui/header/QFLogoSVG';
import { Icon } from '#/ui/Icon';
import { ScreenAround } from '#/ui/screens/ScreenAround';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { getBackButtontitle, type StackData, screenBeneath } from './backTitle';

export type HeaderProps = {
  /** What the stack hands over: names the screen beneath, and leads back to it. */
  headerProps: StackData;
  /** Stands beside the arrow instead of the name of the screen beneath. */
  title?: string;
  showLogo?: boolean;
  /** The arrow stands alone. */
  isLoginSignup?: boolean;
  /** For the first screen of a stack: `title` is its heading. */
  hideBackButton?: boolean;
  onPressBack?: () => void;
  shareComponent?: ReactNode;
  ctaComponent?: ReactNode;
  rightComp?: ReactNode;
};

/** The header of nearly every screen. */
export function Header(props: HeaderProps) {
  const { headerProps, hideBackButton, shareComponent, ctaComponent, rightComp } = props;
  const backTitle = getBackButtontitle(screenBeneath(headerProps));
  const label = convertForeignLanguageString(props.title ?? backTitle);
  const isLogoShown = props.showLogo === true;
  const start = usePageStart();

  return (
    <HeaderContainer>
      {/* The navigators draw it beside its page, which knows this already. */}
      <ScreenAround isInFront={useIsFocused()}>
        <HeaderRow>
          {hideBackButton ? (
            <HeaderHeading ref={start}>{props.title}</HeaderHeading>
          ) : (
            <BackButton
              backTitle={backTitle}
              label={label}
              onPress={props.onPressBack ?? (() => popScreen(headerProps))}
              ref={start}
              withoutText={props.isLoginSignup}
            />
          )}
          {isLogoShown && <QFLogoSVG height={16} scale={0.39} width={194} />}
          {(isLogoShown || label !== '') && !ctaComponent && <View style={styles.spacer} />}
          {shareComponent}
          {ctaComponent}
          {rightComp}
        </HeaderRow>
      </ScreenAround>
    </HeaderContainer>
  );
}

type BackButtonProps = {
  backTitle: string;
  label: string;
  withoutText?: boolean;
  onPress: () => void;
  ref: Ref<ViewInstance>;
};

function BackButton({ backTitle, label, withoutText, onPress, ref }: BackButtonProps) {
  if (withoutText) {
    return (
      <Touchable
        accessibilityLabel="Back button"
        hitSlop={8}
        onPress={onPress}
        ref={ref}
        testID="header_backButtonLoginSignup"
      >
        <Icon size={32} source={nav.topBar.back} />
      </Touchable>
    );
  }
  return (
    <Touchable
      accessibilityLabel={`back to ${backTitle} button`}
      hitSlop={8}
      onPress={onPress}
      ref={ref}
      style={styles.back}
      testID={`header_backTo_${testIdOf(backTitle)}_button`}
    >
      <Icon size={32} source={nav.topBar.back} />
      {label !== '' && (
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}

/** Without a screen beneath, the way back leads to where the customer was before. */
function popScreen({ navigation }: StackData) {
  if (navigation.canGoBack()) navigation.goBack();
}

const styles = StyleSheet.create({
  back: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  label: { ...theme.typography.subTitle1, flexShrink: 1, marginLeft: 8 },
  spacer: { width: 32 },
});

import { StyleSheet } from 'react-native';
import { Touchable } from '#/ui/buttons/Touchable';
import { HeaderContainer, HeaderRow } from '#/ui/header/HeaderContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type WishListEditHeaderProps = {
  titleLeft: string;
  onPressLeft: () => void;
  titleRight: string;
  onPressRight: () => void;
};

/** The header of a screen on which products are ticked: a way out at the left, and one for all of them at the right. */
export const WishListEditHeader = (props: WishListEditHeaderProps) => (
  <HeaderContainer>
    <HeaderRow>
      <TextButton onPress={props.onPressLeft} title={props.titleLeft} />
      <TextButton onPress={props.onPressRight} title={props.titleRight} />
    </HeaderRow>
  </HeaderContainer>
);

const TextButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable hitSlop={12} onPress={onPress}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  title: { ...theme.typography.subTitle1, color: theme.palette.linkGreen },
});

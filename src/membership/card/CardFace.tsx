/*
 * Lays the card's title and, if there is a number, its panel over a picture that fills the card.
 * `cardLooks` gives the pictures for the type, and the height from `useCardSize` is passed on to
 * the panel.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { MemberType } from '../membershipType';
import { cardLooks, useCardSize } from './cardLooks';
import { NumberPanel } from './NumberPanel';

type CardFaceProps = { type: MemberType; number: string };

/** The side of the card that is held under the scanner. */
export function CardFace({ type, number }: CardFaceProps) {
  const { name, picture, title } = cardLooks[type];
  const size = useCardSize();
  const id = `membershipModal_${name}Card`;
  return (
    <View style={[styles.card, size]}>
      <Image source={picture} style={styles.picture} />
      <Image resizeMode="contain" source={title} style={styles.title} testID={`${id}Text`} />
      {number !== '' && <NumberPanel cardHeight={size.height} id={id} number={number} />}
    </View>
  );
}

/**
 * The picture is rendered first and so lies beneath the rest. 'auto' sets aside its own measures,
 * so that the edges of `absoluteFill` decide its size, and `overflow` cuts it to the round
 * corners.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', padding: 14, borderRadius: 14, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  title: { width: 141, height: 53, marginTop: 10, marginLeft: 10 },
});

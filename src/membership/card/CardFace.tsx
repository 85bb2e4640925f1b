import { Image, StyleSheet, View } from 'react-native';
import { Barcode } from '#/ui/Barcode';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { MemberType } from '../membershipType';
import { cardLooks, useCardSize } from './cardLooks';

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
      {number !== '' && (
        <View style={[styles.panel, { height: size.height * 0.45 }]} testID={`${id}Barcode`}>
          <Barcode code={number} height={size.height * 0.25} unit={2.5} />
          <Text style={styles.number} testID={`${id}MembershipNumber`}>
            {number}
          </Text>
        </View>
      )}
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', padding: 14, borderRadius: 14, overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  title: { width: 141, height: 53, marginTop: 10, marginLeft: 10 },
  // Scanners want white around the bars.
  panel: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 24,
    borderRadius: 8,
    backgroundColor: palette.white,
  },
  number: { ...typography.body2, letterSpacing: 2, color: palette.black },
});

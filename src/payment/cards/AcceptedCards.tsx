import { Image, StyleSheet, View } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';
import { CARD_TYPES_LIST, type CardKind, paymentCardIconParser, paymentCardName } from '#/payment/processor/cardTypes';

type AcceptedCardsProps = {
  /** The kind of the card that is being typed stands out. */
  kind: CardKind;
  /** A screen reader names each. */
  areSpoken?: boolean;
  /** Begins the name of each picture. */
  testID?: string;
};

/** The kinds of card that the shop takes. */
export const AcceptedCards = ({ kind, areSpoken = false, testID }: AcceptedCardsProps) => (
  <View style={styles.row}>
    {CARD_TYPES_LIST.map((type) => (
      <Animated.View
        accessibilityLabel={areSpoken ? paymentCardName(type) : undefined}
        accessible={areSpoken}
        key={type}
        role={areSpoken ? 'img' : undefined}
        style={[fading, { opacity: kind === 'default' || kind === type ? 1 : 0.25 }]}
        testID={testID && `${testID}_${type}`}
      >
        <Image source={paymentCardIconParser(type)} style={styles.card} />
      </Animated.View>
    ))}
  </View>
);

const fading: CSSTransitionProperties = { transitionProperty: 'opacity', transitionDuration: 200 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: { width: 42, height: 28 },
});

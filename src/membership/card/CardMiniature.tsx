/*
 * Draws the small card picture for a member type, with a test id made from the card's name unless
 * the caller gives one.
 */
import { Image, StyleSheet } from 'react-native';
import type { MemberType } from '../membershipType';
import { cardLooks } from './cardLooks';

type CardMiniatureProps = { type: MemberType; width?: number; testID?: string };

/** A member's card beside a line of text. */
export const CardMiniature = ({ type, width = 50, testID }: CardMiniatureProps) => (
  <Image
    resizeMode="contain"
    source={cardLooks[type].miniature}
    style={[styles.card, { width }]}
    testID={testID ?? `membershipModal_${cardLooks[type].name}CardSmall`}
  />
);

/**
 * The height follows from the width: 50 / 1.6 = 31.25. Undefined overrides the picture's own
 * height, which would defeat the ratio.
 */
const styles = StyleSheet.create({ card: { height: undefined, aspectRatio: 64 / 40 } });

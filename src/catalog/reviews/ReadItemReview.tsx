/*
 * Shows a single review as a screen of its own, built wholly from the navigation parameters:
 * nothing is fetched here, so whoever navigates has to pass the review's fields along. One piece
 * of state decides whether the body text or a spoiler warning stands below the author. Pressing
 * the button swaps the warning for the text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { Button } from '#/ui/buttons/Button';
import { RatingStars } from '#/ui/rating/RatingStars';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { ReviewAuthor } from './ReviewAuthor';

/**
 * TypeScript merges this entry into the interface of the routes module. It serves the type checker
 * alone and leaves nothing at run time.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__READ_ITEM_REVIEW]: {
      title?: string | null;
      rating: number;
      nickName?: string | null;
      text?: string | null;
      time?: string;
      productName?: string;
      /** The text stays hidden until the customer asks for it. */
      hasSpoilers?: boolean;
    };
  }
}

/** One review in full. */
export function ReadItemReview() {
  const { title, rating, nickName, text, time, hasSpoilers } = useParams(Routes.PDP__READ_ITEM_REVIEW);
  // The parameter gives only the starting value: a missing or false `hasSpoilers` starts with the
  // text, true starts with the warning. Nothing sets the state back, so a revealed text stays for
  // as long as the screen is mounted.
  const [isTextShown, setIsTextShown] = useState(!hasSpoilers);
  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.content}>
        {title ? (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        ) : null}
        <RatingStars isLeft ratingLevel={rating} size={30} />
        <ReviewAuthor name={nickName} time={time} />
        {isTextShown ? (
          <Text style={styles.text}>{text}</Text>
        ) : (
          <View style={styles.cover}>
            <Text style={styles.warning}>This review contains spoilers.</Text>
            <Button linkGreen onPress={() => setIsTextShown(true)} variant="outlined">
              Read anyway
            </Button>
          </View>
        )}
      </ScrollContainer>
    </ScreenContainer>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(2) },
  title: { ...typography.heading2, color: palette.grey1 },
  text: { ...typography.body1, color: palette.grey1, lineHeight: 25 },
  cover: {
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(3),
    borderRadius: 4,
    backgroundColor: palette.lightDisabledGrey,
  },
  warning: { ...typography.body1, color: palette.grey1, textAlign: 'center' },
});

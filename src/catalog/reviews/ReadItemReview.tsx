import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { RatingStars } from '#/ui/rating/RatingStars';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import type { ReadItemReviewParams } from './openReview';
import { ReviewAuthor } from './ReviewAuthor';

/** One review in full. */
export function ReadItemReview() {
  const { params } = useRoute<RouteProp<{ screen: ReadItemReviewParams }>>();
  const { title, rating, nickName, text, time, hasSpoilers } = params;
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

/*
 * Hands a named list of EANs to the shared carousel, which draws the heading, the link and the
 * large covers. A missing list is passed on as an empty one.
 */
import { StyleSheet } from 'react-native';
import { BookCarouselHorizontalRow } from '#/catalog/BookCarouselHorizontalRow';
import { theme } from '#/ui/theme/theme';
import { BackgroundLineBottom } from './BackgroundLineBottom';
import type { CardProps } from './records';

/** Large covers in one row. */
export const HomeCardNine = ({ content }: CardProps<'TypeNine'>) => (
  <BackgroundLineBottom style={styles.card}>
    <BookCarouselHorizontalRow
      eans={content.items ?? []}
      header={content.name}
      headerTypography="heading2"
      seeAllLinkUrl={content.seeAllLinkUrl}
      size="large"
    />
  </BackgroundLineBottom>
);

const styles = StyleSheet.create({ card: { marginVertical: theme.spacing(3) } });

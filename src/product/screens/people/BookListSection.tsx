/*
 * Puts a book carousel under a section title, or an empty message when there are no books.
 */
import { BookCarouselHorizontalRow, type BookCarouselHorizontalRowProps } from '#/catalog/BookCarouselHorizontalRow';
import { CtaButton } from '#/ui/sections/CtaButton';
import { SectionContainer } from '#/ui/sections/SectionContainer';
import { BookListEmptyMessage, type BookListEmptyMessageProps } from './BookListEmptyMessage';

/**
 * Callers pass the carousel's props and the message's props side by side; the component sorts them
 * by taking out its own and spreading the rest.
 */
type BookListSectionProps = Pick<BookCarouselHorizontalRowProps, 'eans' | 'size'> &
  BookListEmptyMessageProps & { title: string; onPressSeeAll: () => void };

/** A titled row of covers with the way to more, or what an empty list has to say. */
export function BookListSection({ title, eans, size, onPressSeeAll, ...emptyMessage }: BookListSectionProps) {
  // No "See All" here, and onPressSeeAll goes unused, since there is nothing to open.
  if (eans.length === 0) {
    return (
      <SectionContainer last title={title}>
        <BookListEmptyMessage {...emptyMessage} />
      </SectionContainer>
    );
  }
  // The section itself and its button share one handler, so both lead to the same place.
  return (
    <SectionContainer
      ctaButton={<CtaButton onPress={onPressSeeAll} title="See All" />}
      last
      onPress={onPressSeeAll}
      title={title}
    >
      <BookCarouselHorizontalRow eans={eans} size={size} />
    </SectionContainer>
  );
}

import { BackgroundLineBottom } from './BackgroundLineBottom';
import { DoubleHorizontalRowNew } from './DoubleHorizontalRowNew';
import type { BrowseCardProps } from './records';

/** Covers in two rows. */
export const HomeCardTwo = ({ content, isLatestItem, ...page }: BrowseCardProps<'TypeTwo'>) => (
  <BackgroundLineBottom isLatestItem={isLatestItem}>
    <DoubleHorizontalRowNew
      {...page}
      eans={content.items ?? []}
      header={content.name}
      seeAllLinkUrl={content.seeAllBrowseUrl}
      showFeatured={content.showFeatured}
    />
  </BackgroundLineBottom>
);

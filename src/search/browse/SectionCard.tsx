/*
 * Chooses the component that draws one section of a shop page by the section's type. Pieces of
 * HTML are rendered with the page's own style sheet and script, and several of the cards also
 * learn which page they stand on.
 */
import { CQContentRenderGate } from '#/content/CQContent';
import { LL_BROWSER_SOURCE } from '#/core/analytics/events';
import { htmlToText } from '#/core/validation/htmlToText';
import type { BrowsePageData } from '#/search/replies/browsePage';
import type { BrowseSection } from '#/search/replies/browseSections';
import { HomeCardEight } from '#/showcase/HomeCardEight';
import { HomeCardFive } from '#/showcase/HomeCardFive';
import { HomeCardNine } from '#/showcase/HomeCardNine';
import { HomeCardOne } from '#/showcase/HomeCardOne';
import { HomeCardSeven } from '#/showcase/HomeCardSeven';
import { HomeCardSix } from '#/showcase/HomeCardSix';
import { HomeCardTwo } from '#/showcase/HomeCardTwo';

type SectionCardProps = {
  section: BrowseSection;
  page: BrowsePageData;
  /** Nothing follows. */
  isLatestItem: boolean;
};

/** Draws what the editors have put on a page: each kind of section by the card of its type. */
export function SectionCard({ section, page, isLatestItem }: SectionCardProps) {
  // Spread into the cards of types one, two, five, six and seven; eight and nine take their
  // content alone.
  const card = {
    isLatestItem,
    sourcePage: LL_BROWSER_SOURCE,
    pageTitle: htmlToText(page.name),
    browseUrl: page.url,
  };

  // There is no default, so a new type needs a case of its own here.
  switch (section.type) {
    // One item whose source contains '.html' is enough for all items of the section to be drawn as
    // HTML: 'a.html' and 'b.html' give two fragments, keyed by source. A section without such an
    // item, even one with no items, goes to HomeCardOne.
    case 'TypeOne':
      // A promotion is a picture or a piece of HTML.
      return section.items.some(({ imageSource }) => imageSource.includes('.html')) ? (
        section.items.map(({ imageSource }) => <ContentFragment key={imageSource} page={page} source={imageSource} />)
      ) : (
        <HomeCardOne {...card} content={section} />
      );
    case 'TypeTwo':
      return <HomeCardTwo {...card} content={section} />;
    case 'TypeFive':
      return <HomeCardFive {...card} content={section} />;
    case 'TypeSix':
      return <HomeCardSix {...card} content={section} />;
    case 'TypeSeven':
      return <HomeCardSeven {...card} content={section} />;
    case 'TypeEight':
      return <HomeCardEight content={section} />;
    case 'TypeNine':
      return <HomeCardNine content={section} />;
    case 'CQType':
      return <ContentFragment page={page} source={section.imageSource} />;
  }
}

/** A piece of HTML in the page's own style. */
const ContentFragment = ({ source, page }: { source: string; page: BrowsePageData }) => (
  <CQContentRenderGate cqContent={{ source }} cssLink={page.CSS} jsLink={page.JS} />
);

/*
 * Shows a section of a store's events, cut to the first one until the customer expands it. The
 * button appears only from two events on, since with one there is nothing more to reveal.
 */
import { useState } from 'react';
import { EventList } from '#/stores/events/EventList';
import type { useStoreEvents } from '#/stores/events/useStoreEvents';
import { CtaButton } from '#/ui/sections/CtaButton';
import { SectionContainer } from '#/ui/sections/SectionContainer';

/**
 * Taken from the hook's return type, so the two can't drift apart; the import is erased at build
 * time.
 */
type UpcomingEventsProps = { list: ReturnType<typeof useStoreEvents>; isInCart: boolean };

/** The next event of a store; on request all of them. */
export function UpcomingEvents({ list, isInCart }: UpcomingEventsProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const label = isExpanded ? 'See Less' : 'See More';
  return (
    <SectionContainer
      ctaButton={
        list.events.length > 1 ? (
          <CtaButton
            customAccessibilityLabel={`${label} Upcoming Events`}
            onPress={() => setIsExpanded(!isExpanded)}
            title={label}
          />
        ) : undefined
      }
      last
      title="Upcoming Events"
    >
      <EventList {...list} events={isExpanded ? list.events : list.events.slice(0, 1)} isInCart={isInCart} />
    </SectionContainer>
  );
}

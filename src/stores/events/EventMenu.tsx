import { useState } from 'react';
import { makeEventURLFull } from '#/catalog/addresses';
import { share } from '#/platform/share';
import type { StoreEvent } from '#/stores/storeEvents';
import { icons } from '#/ui/assets/icons';
import { nav } from '#/ui/assets/nav';
import { IconLabelButton } from '#/ui/buttons/IconLabelButton';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { useLeaveSheets } from '#/ui/overlays/sheetsAround';
import { addToCalendarFromMenu } from './addToCalendar';

type EventMenuProps = {
  eventId: string;
  /** Can go into the calendar from here. */
  event?: StoreEvent;
  accessibilityLabel: string;
};

/** What can be done with an event, behind three dots. */
export function EventMenu({ eventId, event, accessibilityLabel }: EventMenuProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable accessibilityLabel={accessibilityLabel} hitSlop={8} onPress={() => setIsOpen(!isOpen)}>
        <Icon size={32} source={nav.topBar.dots} />
      </Touchable>
      <ModalControl accessibilityLabel={event?.name ?? 'Event'} isOpen={isOpen} onDismiss={() => setIsOpen(false)}>
        <Entries event={event} eventId={eventId} />
      </ModalControl>
    </>
  );
}

/** The phone's own forms, and what explains a refusal, stand where the menu was. */
function Entries({ eventId, event }: Pick<EventMenuProps, 'eventId' | 'event'>) {
  const leaveSheets = useLeaveSheets();
  // An error and a change of mind end alike: nothing is shared.
  const shareEvent = () => share({ title: 'Share via', message: makeEventURLFull(eventId) }).catch(() => {});
  return (
    <>
      {event && (
        <IconLabelButton
          icon={icons.calendar}
          label="Add to Calendar"
          onPress={() => leaveSheets(() => addToCalendarFromMenu(event))}
        />
      )}
      <IconLabelButton icon={icons.share} label="Share" onPress={() => leaveSheets(shareEvent)} />
    </>
  );
}

import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { useEffect, useState } from 'react';
import type { TextProps } from 'react-native';
import type { DateValue } from '#/core/dates/dates';
import { Text } from './Text';

dayjs.extend(relativeTime);

type TimeAgoProps = Omit<TextProps, 'children'> & {
  /** Without one there is no text. */
  time?: DateValue | null;
  /** Leaves "ago" away. */
  hideAgo?: boolean;
  /** How often the text is brought up to date, in milliseconds. */
  interval?: number;
};

/** How long ago something was, such as "3 days ago". */
export function TimeAgo({ time, hideAgo = false, interval = 60_000, ...textProps }: TimeAgoProps) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const clock = setInterval(() => setNow(Date.now()), interval);
    return () => clearInterval(clock);
  }, [interval]);

  const date = dayjs(time ?? null);
  return <Text {...textProps}>{date.isValid() ? date.from(now, hideAgo) : ''}</Text>;
}

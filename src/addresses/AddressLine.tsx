import { Text, type TextProps } from '#/ui/text/Text';

type AddressLineProps = TextProps & {
  /** As `spellAddress` gives it. */
  children: string;
  /** What it ends with, if the address has that. */
  end?: string;
  endTestID?: string;
};

/** A line of an address whose end, such as the postal code, tests find by itself. */
export function AddressLine({ children: line, end, endTestID, ...props }: AddressLineProps) {
  const endsFrom = end ? line.lastIndexOf(end) : line.length;
  return (
    <Text {...props}>
      {line.slice(0, endsFrom)}
      {end ? <Text testID={endTestID}>{line.slice(endsFrom)}</Text> : null}
    </Text>
  );
}

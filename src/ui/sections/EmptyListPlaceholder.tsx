import type { StyleProp, ViewStyle } from 'react-native';
import { imageAssets } from '#/ui/assets/imageAssets';
import { NothingToShow } from '#/ui/screens/NothingToShow';

type EmptyListPlaceholderProps = { title?: string; description?: string; style?: StyleProp<ViewStyle> };

/** Stands where a list has nothing to show. One that couldn't be loaded shows a `LoadFailure` instead. */
export const EmptyListPlaceholder = ({
  title = 'This list is waiting for great reads.',
  description = 'Tap the Add to List below to start adding.',
  style,
}: EmptyListPlaceholderProps) => (
  <NothingToShow
    description={description}
    picture={imageAssets.bookStack}
    style={style}
    testID="emptyCart"
    title={title}
    titleId="subheader"
  />
);

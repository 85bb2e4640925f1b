import type { PropsWithChildren } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type NothingToShowProps = PropsWithChildren<{
  picture?: ImageSourcePropType;
  /** Its width and its height. */
  pictureSize?: number;
  title: string;
  description?: string;
  /** Stands before the names of the parts. */
  testID?: string;
  /** What the title is called among them. */
  titleId?: string;
  style?: StyleProp<ViewStyle>;
}>;

/**
 * A picture, what there is to say, and what can be done: how a page, or a section of one, looks without its content.
 * `EmptyListPlaceholder` and `LoadFailure` are made of it.
 */
export const NothingToShow = ({
  picture,
  pictureSize = 160,
  title,
  description,
  testID = 'emptyResults',
  titleId = 'title',
  style,
  children,
}: NothingToShowProps) => (
  <View style={[styles.column, style]} testID={testID}>
    {picture && (
      <Image source={picture} style={{ width: pictureSize, height: pictureSize }} testID={`${testID}_image`} />
    )}
    <Text style={styles.title} testID={`${testID}_${titleId}`}>
      {title}
    </Text>
    {description !== undefined && (
      <Text style={[styles.description, !children && styles.last]} testID={`${testID}_description`}>
        {description}
      </Text>
    )}
    {children && <View style={styles.action}>{children}</View>}
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center' },
  title: {
    ...typography.subTitle1,
    lineHeight: 22,
    color: palette.grey1,
    marginVertical: spacing(1),
    textAlign: 'center',
  },
  description: {
    ...typography.body2,
    lineHeight: 20,
    color: palette.grey2,
    textAlign: 'center',
  },
  last: { marginBottom: spacing(3) },
  action: { marginTop: spacing(1.5) },
});

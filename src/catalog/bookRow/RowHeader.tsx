/*
 * Draws the texts and links above a row: a heading line, then a subtitle, a plain description and
 * a markup description, each left out when it is empty. The "See all" and "Clear All" links sit
 * inside the heading line, so without a header neither appears. Pressing "See all" goes through
 * openAll, which chooses between looking up a product and general navigation.
 */
import { StyleSheet, View } from 'react-native';
import { coordinateFromUrl } from '#/catalog/coordinateFromUrl';
import { htmlToText } from '#/core/validation/htmlToText';
import { navigateToUrl } from '#/navigation/navigateToUrl';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { RowDescription } from './RowDescription';

/**
 * The button key is left out because it holds a group of styles, such as button.small, and not one
 * text style.
 */
type HeadingName = Exclude<keyof typeof theme.typography, 'allowFontScaling' | 'button'>;

export type RowHeaderProps = {
  /** May hold markup. */
  header?: string;
  /**
   * Falls back to heading3.
   */
  headerTypography?: HeadingName;
  numberOfLinesHeader?: number;
  subtitle?: string;
  description?: string;
  /** Markup. */
  descriptionHTML?: string;
  /** Where the "See all" link leads; without it there is none. */
  seeAllLinkUrl?: string;
  /**
   * An empty text falls back to "See all" just as a missing one does.
   */
  seeAllText?: string;
  /** Moves the links of the header down. */
  seeAllPT?: number;
  /**
   * Shows the link whether or not handleClearAllButtonPress is given, so pass both together.
   */
  showClearAllButton?: boolean;
  handleClearAllButtonPress?: () => void;
  /** The row stands on a coloured card: its texts are white. */
  coloredBackground?: boolean;
  /**
   * Handed on when "See all" leads through navigateToUrl; links that begin with "/w" do not use
   * it.
   */
  pageTitle?: string;
};

/** What stands above the covers of a row. */
export function RowHeader(props: RowHeaderProps) {
  const { header = '', subtitle, description, seeAllLinkUrl, coloredBackground } = props;
  // Stands last in the style lists below, so that white overrides their grey. Without a coloured
  // card it is false or undefined, which React Native skips.
  const color = coloredBackground && styles.white;
  // Test ids are made from the raw header, while the visible heading and the "See All" label use
  // the text without markup. Building the ids from title instead could change them for headers
  // that hold markup.
  const id = testIdOf(header);
  const title = htmlToText(header);

  return (
    <>
      {header !== '' && (
        <View style={styles.line}>
          <Text
            headingLevel={2}
            numberOfLines={props.numberOfLinesHeader ?? 5}
            style={[theme.typography[props.headerTypography ?? 'heading3'], styles.title, color]}
            testID={`bookHorizontalRow_headerText_${id}`}
          >
            {title}
          </Text>
          {seeAllLinkUrl ? (
            <HeaderLink
              accessibilityLabel={`See All (${title})`}
              isOnColor={coloredBackground}
              onPress={() => openAll(seeAllLinkUrl, props.pageTitle)}
              testID={`bookHorizontalRow_seeAllLinkButton_${id}`}
              text={props.seeAllText || 'See all'}
              top={props.seeAllPT}
            />
          ) : null}
          {props.showClearAllButton && (
            <HeaderLink
              isOnColor={coloredBackground}
              onPress={props.handleClearAllButtonPress}
              testID={`bookHorizontalRow_clearAllLinkButton_${id}`}
              text="Clear All"
              top={props.seeAllPT}
            />
          )}
        </View>
      )}
      {subtitle ? (
        <Text
          numberOfLines={4}
          style={[styles.text, color]}
          testID={`bookHorizontalRow_subtitleText_${testIdOf(subtitle)}`}
        >
          {subtitle}
        </Text>
      ) : null}
      {description ? (
        <Text
          numberOfLines={15}
          style={[styles.text, color]}
          testID={`bookHorizontalRow_descriptionText_${testIdOf(description)}`}
        >
          {description}
        </Text>
      ) : null}
      {props.descriptionHTML ? (
        <RowDescription
          isOnColor={coloredBackground}
          markup={props.descriptionHTML}
          testID={`bookHorizontalRow_containerHtml_${testIdOf(subtitle ?? '')}`}
        />
      ) : null}
    </>
  );
}

/** A link to a product may lack its number. */
const openAll = (link: string, pageTitle?: string) =>
  link.startsWith('/w') ? coordinateFromUrl(link) : navigateToUrl(link, pageTitle);

type HeaderLinkProps = {
  text: string;
  accessibilityLabel?: string;
  onPress?: () => void;
  isOnColor?: boolean;
  top?: number;
  testID: string;
};

/**
 * The label defaults to the visible text. "See all" passes a longer one with the heading in it,
 * such as "See All (New Books)", so that the links of several rows can be told apart by ear.
 */
function HeaderLink({ text, accessibilityLabel = text, onPress, isOnColor, top, testID }: HeaderLinkProps) {
  return (
    <View style={{ paddingTop: top }}>
      <Button
        accessibilityLabel={accessibilityLabel}
        linkGreen
        onPress={onPress}
        size="small"
        testID={testID}
        textStyle={isOnColor && styles.white}
      >
        {text}
      </Button>
    </View>
  );
}

/**
 * The heading's flex of 1 takes the width that the links leave over, which pushes them to the end
 * of the line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: theme.spacing(2), marginBottom: theme.spacing(1.5) },
  title: { flex: 1, color: theme.palette.grey1 },
  text: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2, marginBottom: theme.spacing(1.5) },
  white: { color: theme.palette.white },
});

/*
 * Draws the scrolling body of a screen. The props become one set of `scrollProps`, which goes to a
 * plain scroll view when `autoScroll` is false and otherwise to one that moves a focused field
 * clear of the keyboard. `useContentStyle` works out the content's style from the same props and
 * the current width. Whichever view is mounted lands in a ref that `ScrollArea` hands to the
 * content inside.
 */
import { type PropsWithChildren, useRef } from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { KeyboardAwareScrollView } from '#/platform/keyboard';
import {
  CONTENT_HORIZONTAL_PADDING,
  CONTENT_VERTICAL_PADDING,
  getContentContainerStyleWithAnchor,
  useResponsiveDimensions,
} from '#/ui/theme/metrics';
import { settlePaddings } from '#/ui/theme/paddings';
import { theme } from '#/ui/theme/theme';
import { RefreshControl } from './RefreshControl';
import { ScrollArea } from './scrollArea';

/** How far above the keyboard a focused field stays. */
const ROOM_ABOVE_KEYBOARD = 80;

type ScrollContainerProps = PropsWithChildren<
  Pick<ScrollViewProps, 'keyboardShouldPersistTaps' | 'bounces' | 'stickyHeaderIndices'> & {
    style?: StyleProp<ViewStyle>;
    contentContainerStyle?: StyleProp<ViewStyle>;
    /** The view takes the height of its content. */
    full?: boolean;
    /**
     * Centres the children from side to side only, not from top to bottom.
     */
    center?: boolean;
    /**
     * While true, the view takes no touches, even without an `onRefresh` to show a spinner.
     */
    refreshing?: boolean;
    /** Pulling down calls it. */
    onRefresh?: () => void;
    /** Leaves room below the content for an anchored button. */
    withAnchor?: boolean;
    withoutHorizontalPadding?: boolean;
    withoutVerticalPadding?: boolean;
    showsVerticalScrollIndicator?: boolean;
    /** False: the view does not move for the keyboard. */
    autoScroll?: boolean;
    /**
     * Gets the view when it mounts, and null when it goes away.
     */
    scrollRef?: (scrollView: ScrollViewInstance | null) => void;
    /** Puts the content's style on a view around the children. */
    applyStyleOnChild?: boolean;
  }
>;

/** The scrolling body of a screen. */
export function ScrollContainer(props: ScrollContainerProps) {
  const { children, full, refreshing = false, onRefresh, applyStyleOnChild, scrollRef } = props;
  const contentStyle = useContentStyle(props);
  const area = useRef<ScrollViewInstance>(null);
  // One view can take only one ref, so this one serves both `area` and the caller's `scrollRef`.
  const ref = (scrollView: ScrollViewInstance | null) => {
    area.current = scrollView;
    scrollRef?.(scrollView);
  };

  // Switches left undefined keep their usual value: `bounces` and the scroll indicator are off
  // only for an explicit false. `style` ends with the caller's, which can therefore override
  // `flex: 1`.
  const scrollProps: ScrollViewProps = {
    accessible: false,
    bounces: props.bounces !== false,
    contentContainerStyle: applyStyleOnChild ? undefined : contentStyle,
    keyboardShouldPersistTaps: props.keyboardShouldPersistTaps ?? 'handled',
    pointerEvents: refreshing ? 'none' : 'auto',
    refreshControl: onRefresh && <RefreshControl onRefresh={onRefresh} refreshing={refreshing} />,
    showsVerticalScrollIndicator: props.showsVerticalScrollIndicator !== false,
    stickyHeaderIndices: props.stickyHeaderIndices,
    style: [!full && styles.container, props.style],
  };

  return (
    <ScrollArea value={area}>
      {props.autoScroll === false ? (
        <ScrollView ref={ref} {...scrollProps}>
          {children}
        </ScrollView>
      ) : (
        <KeyboardAwareScrollView
          ref={ref}
          bottomOffset={ROOM_ABOVE_KEYBOARD}
          disableScrollOnKeyboardHide
          {...scrollProps}
        >
          {applyStyleOnChild ? (
            <View accessible={false} style={contentStyle}>
              {children}
            </View>
          ) : (
            children
          )}
        </KeyboardAwareScrollView>
      )}
    </ScrollArea>
  );
}

/**
 * Lists the parts with the caller's `contentContainerStyle` last and leaves it to `settlePaddings`
 * to reconcile them: with `full`, for example, a `paddingTop` of 16 meets a `paddingVertical`.
 */
function useContentStyle(props: ScrollContainerProps) {
  const { width } = useResponsiveDimensions();
  return settlePaddings([
    props.full && styles.containerPaddingTop,
    props.center && styles.contentContainerCenter,
    props.withAnchor && getContentContainerStyleWithAnchor(theme, width),
    {
      flexGrow: 1,
      paddingVertical: props.withoutVerticalPadding ? 0 : CONTENT_VERTICAL_PADDING,
      paddingHorizontal: props.withoutHorizontalPadding ? 0 : CONTENT_HORIZONTAL_PADDING(width),
    },
    props.contentContainerStyle,
  ]);
}

export const styles = StyleSheet.create({
  container: { flex: 1 },
  containerPaddingTop: { paddingTop: 16 },
  contentContainerCenter: { alignItems: 'center' },
});

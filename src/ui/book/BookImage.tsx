import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Touchable } from '#/ui/buttons/Touchable';
import { testIdOf } from '#/ui/text/testId';
import { asBookModel, asEan, coverAddress, type ImageQuality, noImageUrl } from './bookAddresses';
import { type CoverFrame, coverLayout } from './coverLayout';
import { FastImage } from './FastImage';

/** What a cover shows of a product. */
type Book = { ean: string; name?: string; skuType?: string };

export type BookImageProps = CoverFrame & {
  bookOrEan?: Book | string;
  /** The picture's address, where the caller knows one. */
  imageUrl?: string | null;
  /** Which size to ask of the picture host when the address is made from the number. */
  quality?: ImageQuality;
  /** The product's kind, where the caller knows it. */
  skuType?: string;
  /** Fills the box with the picture and puts it at this place of the box's height. */
  justifyContentValue?: ViewStyle['justifyContent'];
  addBookShadow?: boolean;
  onPress?: (ean: string) => void;
  /** The picture stands there. Its aspect is its width divided by its height. */
  onLoad?: (aspect: number) => void;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  testID?: string;
};

/** The cover of a product, in its own proportions. Its box stays empty until a picture has loaded. */
export function BookImage(props: BookImageProps) {
  const { bookOrEan, justifyContentValue, resizeMode = 'contain', onPress, onLoad } = props;
  const cover = coverSource(props);
  const [missingCover, setMissingCover] = useState('');
  const isMissing = typeof cover === 'object' && cover.uri === missingCover;
  const source = isMissing ? { uri: noImageUrl } : cover;
  const address = typeof source === 'number' ? String(source) : source.uri;
  // A list hands the cover of one product on to the next.
  const [loaded, setLoaded] = useState({ address: '', url: '', aspect: 0 });
  const aspect = loaded.address === address ? loaded.aspect : 0;
  const layout = coverLayout(props, aspect);
  const boxSize = { height: layout.height, width: onPress ? layout.width : layout.looseWidth };

  const picture = (
    <FastImage
      contentFit={justifyContentValue ? 'cover' : contentFits[resizeMode]}
      // Without a connection the stand-in fails as well.
      onError={() => !isMissing && setMissingCover(address)}
      onLoad={({ source: { url, width, height } }) => {
        // Android loads a picture again for each new size of its view, and tells how large it is then, in whole pixels.
        // Whoever followed that would never come to rest.
        if (loaded.address === address && loaded.url === url) return;
        const aspectOfPicture = Math.max(width, 1) / Math.max(height, 1);
        setLoaded({ address, url, aspect: aspectOfPicture });
        onLoad?.(aspectOfPicture);
      }}
      recyclingKey={address}
      source={source}
      style={[
        { height: layout.pictureHeight, width: layout.pictureWidth },
        aspect ? props.addBookShadow && phoneSystem === 'ios' && styles.shadow : styles.hidden,
        props.imageStyle,
      ]}
      testID={`bookImage_${testIdOf(address)}`}
    />
  );
  const content = justifyContentValue ? (
    <View
      style={[boxSize, { justifyContent: justifyContentValue }]}
      testID={`bookImage_Container_${testIdOf(address)}`}
    >
      {picture}
    </View>
  ) : (
    picture
  );

  const name = asBookModel(bookOrEan)?.name ?? '';
  const boxStyle = [styles.box, !aspect && styles.empty, boxSize];
  if (!onPress) {
    return (
      <View style={[boxStyle, props.style]} testID={props.testID ?? `bookImage_regularContainer_${testIdOf(name)}`}>
        {content}
      </View>
    );
  }
  return (
    <Touchable
      accessibilityLabel={asBookModel(bookOrEan) ? `cover: ${name}` : ''}
      accessibilityRole="imagebutton"
      onPress={() => onPress(asEan(bookOrEan) ?? '')}
      style={[boxStyle, styles.standing, props.style]}
      testID={props.testID ?? `bookImage_touchableContainer${testIdOf(name)}`}
    >
      {content}
    </Touchable>
  );
}

function coverSource({ bookOrEan, imageUrl, quality, skuType }: BookImageProps) {
  const kinds = [skuType, asBookModel(bookOrEan)?.skuType];
  if (kinds.includes('audiobook') || skuType === 'digitalAudiobook') return imageAssets.audioBook;
  return { uri: coverAddress(bookOrEan, imageUrl, quality) };
}

const contentFits = { contain: 'contain', cover: 'cover', stretch: 'fill', center: 'none' } as const;

const styles = StyleSheet.create({
  box: { alignItems: 'center', overflow: 'visible' },
  standing: { justifyContent: 'flex-end' },
  empty: { borderWidth: 0.5, borderColor: '#e8e8e8' },
  hidden: { opacity: 0 },
  shadow: { backgroundColor: 'white', boxShadow: '2px 2px 6px rgba(0, 0, 0, 0.18)' },
});

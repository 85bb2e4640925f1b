import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { type MapMarker as Handle, Marker } from 'react-native-maps';
import { phoneSystem } from '#/platform/os';
import type { MapPin } from './mapTypes';

type MapMarkerProps = {
  pin: MapPin;
  isOpen: boolean;
  onPress: () => void;
  onPressTitle: () => void;
};

/** A title that opens while the map moves is left behind. */
const OPENING_MS = 400;
const PLACING_MS = 100;

/** A pin on the phone's own map, with its title above it while it is open. */
export function MapMarker({ pin, isOpen, onPress, onPressTitle }: MapMarkerProps) {
  const { id, title, zIndex, latitude, longitude } = pin;
  const marker = useRef<Handle>(null);

  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => marker.current?.showCallout(), OPENING_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  useEffect(() => {
    if (phoneSystem !== 'ios') return;
    // A pin takes its size only when Apple's map has placed it, and moves up by half of that. Told the place once more, the
    // map puts it right.
    const timer = setTimeout(() => marker.current?.setCoordinates({ latitude, longitude }), PLACING_MS);
    return () => clearTimeout(timer);
  }, [latitude, longitude]);

  return (
    <Marker
      {...(phoneSystem === 'ios' ? appleLook : androidLook(pin))}
      coordinate={{ latitude, longitude }}
      identifier={id}
      onCalloutPress={onPressTitle}
      onPress={onPress}
      ref={marker}
      stopPropagation
      title={title}
      tracksViewChanges={false}
      zIndex={zIndex}
    >
      {phoneSystem === 'ios' && <PinInRoom pin={pin} />}
    </Marker>
  );
}

const androidLook = ({ picture, anchor }: MapPin) => ({
  anchor,
  calloutAnchor: { x: anchor.x, y: 0 },
  image: picture,
});

/** How far the largest pin reaches from its place. Apple's map never lets a pin shrink again, so all have the same room. */
const REACH = { left: 15, right: 37, up: 42 };

/** The way from the place to the middle of that room. */
const appleLook = { centerOffset: { x: (REACH.right - REACH.left) / 2, y: -REACH.up / 2 } };

/** Apple's map can't load a pin's `image`, but shows whatever stands in the pin. */
function PinInRoom({ pin: { picture, width, height, anchor } }: { pin: MapPin }) {
  const left = REACH.left - anchor.x * width;
  const top = REACH.up - anchor.y * height;
  return (
    <View collapsable={false} style={styles.room}>
      <Image source={picture} style={[styles.picture, { left, top, width, height }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: REACH.left + REACH.right, height: REACH.up },
  picture: { position: 'absolute' },
});

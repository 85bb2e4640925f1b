import { useState } from 'react';
import { type LayoutChangeEvent, Pressable, StyleSheet, Text, View } from 'react-native';
import { MapGround } from './MapGround.web';
import { MapPinView } from './MapPinView.web';
import type { MapPanelProps } from './mapTypes';
import { isInSight, type Point, pointOf, regionOf, type Size, zoomed } from './mapView';
import { useMapGestures } from './useMapGestures';
import { useMapView } from './useMapView';

const ZOOM = 1.8;
/** A pin whose place lies this far beyond the edge may still reach into the map. */
const PIN_REACH = 50;

/** A map that asks no outside service for its pictures: the land, its borders, and the places on it. */
export function MapPanel(props: MapPanelProps) {
  const [size, setSize] = useState<Size | null>(null);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width && layout.height) setSize({ width: layout.width, height: layout.height });
  };
  return (
    <View onLayout={measure} style={StyleSheet.absoluteFill}>
      {size && <Panel {...props} size={size} />}
    </View>
  );
}

function Panel({ size, ...props }: MapPanelProps & { size: Size }) {
  const map = useMapView(props, size);
  const { onDoubleClick, ...gestures } = useMapGestures(map, size, props);
  const { latitude, longitude, latitudeDelta, longitudeDelta } = regionOf(map.view, size);
  const numbers = [latitude, longitude, latitudeDelta, longitudeDelta];

  const visibleMiddle = { x: 0, y: (-props.coveredShare * size.height) / 2 };
  const zoom = (factor: number) => map.glideTo(zoomed(map.goal.current, factor, visibleMiddle));
  return (
    <section
      aria-label={props.label}
      data-region={numbers.map((number) => number.toFixed(4)).join()}
      // What is only hidden would still scroll to a pin beyond the edge when that gets the focus.
      style={{ position: 'absolute', inset: 0, overflow: 'clip', touchAction: 'none', userSelect: 'none' }}
      {...gestures}
    >
      {/* biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: the same can be done with buttons */}
      <div onClick={props.onPress} onDoubleClick={onDoubleClick} style={{ position: 'absolute', inset: 0 }}>
        <MapGround size={size} view={map.view} />
      </div>
      {/* Everything on the map counts from its middle, and lies below its buttons. */}
      <div style={{ position: 'absolute', top: '50%', left: '50%', isolation: 'isolate' }}>
        {props.position && <Here point={pointOf(props.position, map.view)} />}
        {props.pins
          .map((pin) => ({ pin, point: pointOf(pin, map.view) }))
          .filter(({ point }) => isInSight(point, size, PIN_REACH))
          .map(({ pin, point }) => (
            <MapPinView
              isOpen={pin.id === props.openPinId}
              key={pin.id}
              onPress={() => props.onPressPin(pin.id)}
              onPressTitle={() => props.onPressTitle(pin.id)}
              pin={pin}
              point={point}
            />
          ))}
      </div>
      {/* A press here neither takes hold of the map nor stops it. */}
      <div onPointerDown={(event) => event.stopPropagation()} style={{ position: 'absolute', top: 12, right: 12 }}>
        <View style={styles.zoom}>
          <ZoomButton label="Zoom in" onPress={() => zoom(ZOOM)} sign="+" />
          <View style={styles.zoomLine} />
          <ZoomButton label="Zoom out" onPress={() => zoom(1 / ZOOM)} sign="−" />
        </View>
      </div>
    </section>
  );
}

const Here = ({ point: { x, y } }: { point: Point }) => (
  <View style={[styles.halo, { transform: [{ translateX: x - 22 }, { translateY: y - 22 }] }]} testID="map_position">
    <View style={styles.here} />
  </View>
);

const ZoomButton = ({ label, sign, onPress }: { label: string; sign: string; onPress: () => void }) => (
  <Pressable accessibilityLabel={label} accessibilityRole="button" onPress={onPress} style={styles.zoomButton}>
    {/* The label says it, and the list may slide over it. */}
    <Text aria-hidden style={styles.zoomSign}>
      {sign}
    </Text>
  </Pressable>
);

const SHADOW = '0 1px 5px rgba(33, 40, 45, 0.25)';

const styles = StyleSheet.create({
  halo: {
    position: 'absolute',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'rgba(61, 109, 181, 0.16)',
    pointerEvents: 'none',
  },
  here: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: '#ffffff',
    backgroundColor: '#3d6db5',
    boxShadow: SHADOW,
  },
  zoom: { borderRadius: 8, backgroundColor: '#ffffff', boxShadow: SHADOW },
  zoomButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  zoomSign: { fontFamily: 'Lato-Regular', fontSize: 24, lineHeight: 26, color: '#454f56' },
  zoomLine: { height: 1, marginHorizontal: 8, backgroundColor: '#dfe5e1' },
});

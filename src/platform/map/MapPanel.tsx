import Constants from 'expo-constants';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import MapView from 'react-native-maps';
import { phoneSystem } from '#/platform/os';
import { MapMarker } from './MapMarker';
import type { MapPanelProps, MapRegion } from './mapTypes';

const MOVE_MS = 350;

const isMissing = phoneSystem === 'android' && !Constants.expoConfig?.extra?.hasAndroidMap;

/** The phone's own map. Null in an Android build without a key for it: there it would end the app. */
export const MapPanel = isMissing ? null : PhoneMap;

function PhoneMap(props: MapPanelProps) {
  const { label, pins, region, position, openPinId } = props;
  const map = useRef<MapView>(null);
  /** Where the map stands, or is on its way to. */
  const place = useRef(region);
  const { key, initialRegion, onReady } = useFreshMap(props, place);

  useEffect(() => {
    if (place.current === region) return;
    place.current = region;
    map.current?.animateToRegion(region, MOVE_MS);
  }, [region]);

  return (
    <MapView
      accessibilityLabel={label}
      initialRegion={initialRegion}
      key={key}
      moveOnMarkerPress={false}
      onMapReady={onReady}
      onPanDrag={props.onDrag}
      onPress={props.onPress}
      onRegionChangeComplete={(rested) => {
        place.current = rested;
        props.onMoved(rested);
      }}
      pitchEnabled={false}
      ref={map}
      rotateEnabled={false}
      showsMyLocationButton={false}
      // Asking for the place itself, the map would ask for the permission.
      showsUserLocation={Boolean(position)}
      style={StyleSheet.absoluteFill}
      toolbarEnabled={false}
      // As the app around it, also on a phone that is dark.
      userInterfaceStyle="light"
    >
      {pins.map((pin) => (
        <MapMarker
          isOpen={pin.id === openPinId}
          key={pin.id}
          onPress={() => props.onPressPin(pin.id)}
          onPressTitle={() => props.onPressTitle(pin.id)}
          pin={pin}
        />
      ))}
    </MapView>
  );
}

/**
 * Android takes the map away from under another page. Pins that change meanwhile are missing afterwards, or stay for ever,
 * and a map that wasn't ready yet never shows any. Then another one takes its place, where the customer has left it.
 */
function useFreshMap({ pins, region, isInFront }: MapPanelProps, place: { current: MapRegion }) {
  const [map, setMap] = useState({ key: 0, region, place: region });
  const isReady = useRef(false);
  const isSpoilt = useRef(false);
  const order = pins.map(({ id, zIndex }) => `${id} ${zIndex}`).join();
  const former = useRef({ isInFront, order });

  const compare = useEffectEvent(() => {
    const { current: before } = former;
    former.current = { isInFront, order };
    if (isInFront && before.isInFront) return;
    if (order !== before.order || !isReady.current) isSpoilt.current = true;
    if (!isInFront || !isSpoilt.current || phoneSystem !== 'android') return;
    isSpoilt.current = false;
    isReady.current = false;
    setMap({ key: map.key + 1, region, place: place.current });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change counts
  useEffect(() => compare(), [isInFront, order]);

  return {
    key: map.key,
    /** Counts until the map is ready. By then there may be another wish. */
    initialRegion: region === map.region ? map.place : region,
    onReady() {
      isReady.current = true;
    },
  };
}

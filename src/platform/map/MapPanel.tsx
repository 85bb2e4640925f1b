import Constants from 'expo-constants';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { type MapMarker, Marker } from 'react-native-maps';
import { phoneSystem } from '#/platform/os';
import type { MapPanelProps } from './mapTypes';

const MOVE_MS = 350;

const isMissing = phoneSystem === 'android' && !Constants.expoConfig?.extra?.hasAndroidMap;

/** The phone's own map. Null in an Android build without a key for it: there it would end the app. */
export const MapPanel = isMissing ? null : PhoneMap;

function PhoneMap(props: MapPanelProps) {
  const { label, pins, region, position, openPinId } = props;
  const map = useRef<MapView>(null);
  const markers = useRef(new Map<string, MapMarker>());
  const shownRegion = useRef(region);

  useEffect(() => {
    if (shownRegion.current === region) return;
    shownRegion.current = region;
    map.current?.animateToRegion(region, MOVE_MS);
  }, [region]);

  useEffect(() => {
    if (!openPinId) return;
    // A title that opens while the map moves is left behind.
    const timer = setTimeout(() => markers.current.get(openPinId)?.showCallout(), MOVE_MS + 50);
    return () => clearTimeout(timer);
  }, [openPinId]);

  return (
    <MapView
      accessibilityLabel={label}
      initialRegion={region}
      moveOnMarkerPress={false}
      onPanDrag={props.onDrag}
      onPress={props.onPress}
      onRegionChangeComplete={props.onMoved}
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
      {pins.map(({ id, title, picture, width, height, anchor, zIndex, latitude, longitude }) => (
        <Marker
          anchor={anchor}
          calloutAnchor={{ x: anchor.x, y: 0 }}
          // Apple's map takes the way from the place to the middle of the picture instead.
          centerOffset={{ x: (0.5 - anchor.x) * width, y: (0.5 - anchor.y) * height }}
          coordinate={{ latitude, longitude }}
          identifier={id}
          image={picture}
          key={id}
          onCalloutPress={() => props.onPressTitle(id)}
          onPress={() => props.onPressPin(id)}
          ref={(marker) => {
            if (marker) markers.current.set(id, marker);
            else markers.current.delete(id);
          }}
          stopPropagation
          title={title}
          tracksViewChanges={false}
          zIndex={zIndex}
        />
      ))}
    </MapView>
  );
}

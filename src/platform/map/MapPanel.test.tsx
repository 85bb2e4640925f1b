/*
 * Takes the phone's map panel through a change of page as on an Android phone: it is drawn in
 * front, moved, put behind, given other pins or none, and brought forward again. A stub stands in
 * for the native map, so the same instance afterwards means that the map was kept, and another one
 * that it was mounted anew.
 */
import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import MapView from 'react-native-maps';
import { MapPanel } from './MapPanel';
import type { MapPanelProps, MapPin } from './mapTypes';

jest.mock('#/platform/os', () => ({ phoneSystem: 'android' }));
// The panel settles while its module loads whether it is null, and without this flag it would be.
// Jest lifts these mocks above the imports, so the flag is there in time.
jest.mock('expo-constants', () => ({ expoConfig: { extra: { hasAndroidMap: true } } }));
// The stub map has to be a class: a function component has no instance, so null would equal null
// and a replaced map would seem to have stayed.
jest.mock('react-native-maps', () => {
  const { Component } = require('react');
  return {
    __esModule: true,
    default: class extends Component {
      render = () => null;
    },
    Marker: () => null,
  };
});

const newYork = { latitude: 40.7, longitude: -74, latitudeDelta: 1, longitudeDelta: 1 };
const brooklyn = { ...newYork, latitude: 40.6 };
const pin: MapPin = {
  ...newYork,
  id: '1',
  title: 'Union Square',
  picture: 1,
  width: 35,
  height: 28,
  anchor: { x: 0.3, y: 1 },
  zIndex: 1,
};
const still = () => {};
const props: MapPanelProps = {
  label: 'Map of stores',
  isInFront: true,
  pins: [pin],
  region: newYork,
  coveredShare: 0,
  onPressPin: still,
  onPressTitle: still,
  onPress: still,
  onDrag: still,
  onMoved: still,
};

const map = () => screen.UNSAFE_getByType(MapView);

test.each<[string, boolean, Partial<MapPanelProps>, boolean]>([
  ['stays as it is', true, {}, true],
  ['gives way to another when its pins have changed', true, { pins: [{ ...pin, zIndex: 999 }] }, false],
  ['gives way to another when it was never ready', false, {}, false],
])('the map of a page that comes back %s, and stands where it was', (_, isReady, changed, stays) => {
  const panel = (change: Partial<MapPanelProps>) => <View>{MapPanel && <MapPanel {...props} {...change} />}</View>;
  render(panel({}));
  const { instance } = map();
  act(() => {
    if (isReady) map().props.onMapReady();
    map().props.onRegionChangeComplete(brooklyn);
  });
  screen.rerender(panel({ isInFront: false }));
  // Other pins that arrive behind the scenes only mark the map as spoilt. The next render, back in
  // front, replaces it.
  screen.rerender(panel({ isInFront: false, ...changed }));
  screen.rerender(panel(changed));
  expect(map().instance === instance).toBe(stays);
  // The region asked for is still New York, so a new map must start from the very record that the
  // old one reported last.
  if (!stays) expect(map().props.initialRegion).toBe(brooklyn);
});

/*
 * Draws a map panel from plain elements: grid lines, the customer's position, pins and zoom
 * buttons, all placed by projecting degrees to pixels for the region shown. The panel is drawn
 * once its size has been measured. The region lives in one hook, which glides to a target for the
 * wheel, the buttons and a new region from the parent, and jumps for a drag. The parent hears of a
 * move when a glide has ended or a drag is let go, not at the steps between.
 */
import { type PointerEvent, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Image, type LayoutChangeEvent, Pressable, StyleSheet, Text, View } from 'react-native';
import { fitRegion, gridLines, pointOf, pulled, type Size, zoomed } from './mapProjection';
import type { MapPanelProps, MapPin, MapRegion } from './mapTypes';

const MOVE_MS = 350;
const CLICK_PIXELS = 4;
const ZOOM = 1.6;

/** A map without pictures of the land, which only outside services have: places, and the degrees between them. */
export function MapPanel(props: MapPanelProps) {
  const [size, setSize] = useState<Size | null>(null);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A layout without width or height is passed over, so the last usable size stays and nothing
    // is projected onto an empty area.
    if (layout.width && layout.height) setSize({ width: layout.width, height: layout.height });
  };
  return (
    <View onLayout={measure} style={[StyleSheet.absoluteFill, styles.land]}>
      {size && <Panel {...props} size={size} />}
    </View>
  );
}

function Panel({ size, ...props }: MapPanelProps & { size: Size }) {
  const { region, moveTo, jumpTo } = useMovingRegion(props, size);
  const surface = useRef<HTMLElement>(null);
  // Where the pointer went down and the region shown then; null while nothing is pressed, which
  // makes plain hovering do nothing.
  const pull = useRef<{ from: MapRegion; x: number; y: number; isDrag: boolean } | null>(null);

  // The wheel listener is added only once, yet through this it zooms from the latest region.
  const zoom = useEffectEvent((factor: number) => moveTo(zoomed(region, factor)));
  useEffect(() => {
    // React's own listener may not keep the page from scrolling.
    const onWheel = (event: WheelEvent) => {
      event.preventDefault();
      // Scrolling down widens the region by 1.6, and scrolling up narrows it by the same factor.
      zoom(event.deltaY > 0 ? ZOOM : 1 / ZOOM);
    };
    const element = surface.current;
    element?.addEventListener('wheel', onWheel, { passive: false });
    return () => element?.removeEventListener('wheel', onWheel);
  }, []);

  function onPointerMove(event: PointerEvent) {
    const way = pull.current && { x: event.clientX - pull.current.x, y: event.clientY - pull.current.y };
    if (!pull.current || !way) return;
    if (!pull.current.isDrag) {
      // A hand is rarely quite still: 3 pixels across and 2 down are 3.6 and still a press, while
      // 3 and 3 are 4.2 and begin a drag. Once begun, it stays a drag even if the pointer returns.
      if (Math.hypot(way.x, way.y) < CLICK_PIXELS) return;
      pull.current.isDrag = true;
      // Keeps the moves and the release coming here when the pointer leaves the surface.
      event.currentTarget.setPointerCapture(event.pointerId);
      props.onDrag();
    }
    // Reckoned from the region at the press with the whole way since, so errors of single moves
    // don't add up.
    jumpTo(pulled(pull.current.from, way, size));
  }

  function onPointerUp() {
    const wasDrag = pull.current?.isDrag;
    if (pull.current) wasDrag ? props.onMoved(region) : props.onPress();
    pull.current = null;
  }

  const numbers = [region.latitude, region.longitude, region.latitudeDelta, region.longitudeDelta];
  return (
    <section
      aria-label={props.label}
      data-region={numbers.map((number) => number.toFixed(4)).join()}
      ref={surface}
      style={{ position: 'absolute', inset: 0, overflow: 'hidden' }}
    >
      <div
        onPointerCancel={onPointerUp}
        onPointerDown={(event) => {
          pull.current = { from: region, x: event.clientX, y: event.clientY, isDrag: false };
        }}
        onPointerMove={onPointerMove}
        onPointerUp={onPointerUp}
        style={{ position: 'absolute', inset: 0, cursor: 'grab', touchAction: 'none' }}
      >
        <Grid region={region} size={size} />
        {props.position && <Here place={pointOf(props.position, region, size)} />}
      </div>
      {props.pins.map((pin) => (
        <Pin
          isOpen={pin.id === props.openPinId}
          key={pin.id}
          onPress={() => props.onPressPin(pin.id)}
          onPressTitle={() => props.onPressTitle(pin.id)}
          pin={pin}
          place={pointOf(pin, region, size)}
        />
      ))}
      <View style={styles.zoom}>
        <ZoomButton label="Zoom in" onPress={() => moveTo(zoomed(region, 1 / ZOOM))} sign="+" />
        <View style={styles.zoomLine} />
        <ZoomButton label="Zoom out" onPress={() => moveTo(zoomed(region, ZOOM))} sign="−" />
      </View>
    </section>
  );
}

/** Follows the region that the map is given, smoothly, and those to which the customer moves it. */
function useMovingRegion({ region: wanted, onMoved }: MapPanelProps, size: Size) {
  const [region, setRegion] = useState(() => fitRegion(wanted, size));
  const frame = useRef(0);

  // Each step mixes from the region of the render that made this function, not from the step
  // before. An earlier glide is cancelled first, or two would set the region in turn.
  function moveTo(target: MapRegion) {
    cancelAnimationFrame(frame.current);
    const start = performance.now();
    const step = (now: number) => {
      // A frame's time can lie slightly before start, so the share is kept from falling below 0.
      const share = Math.min(1, Math.max(0, now - start) / MOVE_MS);
      // Fast at first, then slowing: after 175 of 350 ms the share is 0.5, and 1 - 0.5³ puts the
      // map 0.875 of the way.
      setRegion(between(region, target, 1 - (1 - share) ** 3));
      if (share < 1) frame.current = requestAnimationFrame(step);
      else onMoved(target);
    };
    frame.current = requestAnimationFrame(step);
  }

  // Stops a running glide, which would otherwise pull the map away from the pointer. It reports
  // nothing; the end of the drag does.
  function jumpTo(target: MapRegion) {
    cancelAnimationFrame(frame.current);
    setRegion(target);
  }

  // Takes the region shown at that moment as the start, without a change of it setting off another
  // glide.
  const follow = useEffectEvent(() => moveTo(fitRegion(wanted, size)));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new record is a wish of its own
  useLayoutEffect(() => {
    follow();
    return () => cancelAnimationFrame(frame.current);
  }, [wanted, size]);
  return { region, moveTo, jumpTo };
}

function between(from: MapRegion, to: MapRegion, share: number): MapRegion {
  const mix = (key: keyof MapRegion) => from[key] + (to[key] - from[key]) * share;
  return {
    latitude: mix('latitude'),
    longitude: mix('longitude'),
    latitudeDelta: mix('latitudeDelta'),
    longitudeDelta: mix('longitudeDelta'),
  };
}

type Point = { x: number; y: number };

function Grid({ region, size }: { region: MapRegion; size: Size }) {
  const parallels = gridLines(region.latitude, region.latitudeDelta);
  const meridians = gridLines(region.longitude, region.longitudeDelta);
  return (
    <svg aria-hidden="true" height={size.height} style={{ display: 'block' }} width={size.width}>
      {parallels.map((latitude) => {
        // Only y is used, so the longitude may be any; the region's own will do.
        const { y } = pointOf({ ...region, latitude }, region, size);
        return <line key={latitude} stroke={LINE} x1={0} x2={size.width} y1={y} y2={y} />;
      })}
      {meridians.map((longitude) => {
        const { x } = pointOf({ ...region, longitude }, region, size);
        return <line key={longitude} stroke={LINE} x1={x} x2={x} y1={0} y2={size.height} />;
      })}
    </svg>
  );
}

/**
 * The dot is 18 wide, so 9 off each side puts its middle on the point.
 */
const Here = ({ place: { x, y } }: { place: Point }) => (
  <View style={[styles.here, { left: x - 9, top: y - 9 }]} testID="map_position" />
);

type PinProps = { pin: MapPin; place: Point; isOpen: boolean; onPress: () => void; onPressTitle: () => void };

/**
 * The anchor is a share of the picture: at x 0.5 and width 40, a place at 100 puts the left edge
 * at 80. The title hangs from a box of no width at the anchor, which centres it there however long
 * it is, 6 pixels above the picture.
 */
function Pin({ pin, place, isOpen, onPress, onPressTitle }: PinProps) {
  const { title, picture, width, height, anchor, zIndex } = pin;
  return (
    <View style={[styles.pin, { left: place.x - anchor.x * width, top: place.y - anchor.y * height, zIndex }]}>
      <Pressable accessibilityLabel={title} accessibilityRole="button" onPress={onPress}>
        <Image source={picture} style={{ width, height }} />
      </Pressable>
      {isOpen && (
        <View style={[styles.titleAnchor, { left: anchor.x * width, bottom: height + 6 }]}>
          <Pressable
            accessibilityLabel={`Open ${title}`}
            accessibilityRole="button"
            onPress={onPressTitle}
            style={styles.title}
          >
            <Text numberOfLines={1} style={styles.titleText}>
              {title}
            </Text>
          </Pressable>
        </View>
      )}
    </View>
  );
}

const ZoomButton = ({ label, sign, onPress }: { label: string; sign: string; onPress: () => void }) => (
  <Pressable accessibilityLabel={label} accessibilityRole="button" onPress={onPress} style={styles.zoomButton}>
    {/* The label says it, and the list may slide over it. */}
    <Text aria-hidden style={styles.zoomSign}>
      {sign}
    </Text>
  </Pressable>
);

const LINE = '#dfe5e1';
const SHADOW = '0 1px 5px rgba(33, 40, 45, 0.25)';

const styles = StyleSheet.create({
  land: { backgroundColor: '#f3f6f3' },
  here: {
    position: 'absolute',
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: '#ffffff',
    backgroundColor: '#3d6db5',
    boxShadow: SHADOW,
  },
  pin: { position: 'absolute' },
  titleAnchor: { position: 'absolute', width: 0, alignItems: 'center' },
  title: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8, backgroundColor: '#ffffff', boxShadow: SHADOW },
  titleText: { fontFamily: 'Lato-Bold', fontSize: 14, color: '#21282d' },
  zoom: {
    position: 'absolute',
    top: 12,
    right: 12,
    borderRadius: 8,
    backgroundColor: '#ffffff',
    boxShadow: SHADOW,
  },
  zoomButton: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  zoomSign: { fontFamily: 'Lato-Regular', fontSize: 22, lineHeight: 24, color: '#454f56' },
  zoomLine: { height: 1, marginHorizontal: 6, backgroundColor: LINE },
});

import { isInSight, type MapView, type Point, pointOf, type Size } from './mapView';
import { towns } from './towns';

/** So wide is the world that `tools/map` draws into `public/land.svg`. */
const DRAWN_WIDTH = 2 ** 18;

const SEA = '#dbe7eb';
const COAST = '#b3c6cb';

/**
 * The sea, the land with its lakes and borders, and the names of the towns. Should the drawing not come, the towns and
 * the customer's places still stand where they belong.
 */
export function MapGround({ view, size: { width, height } }: { view: MapView; size: Size }) {
  const { middle, scale } = view;
  return (
    <svg
      aria-hidden="true"
      height={height}
      style={{ display: 'block', background: SEA }}
      viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`}
      width={width}
    >
      <g
        strokeLinejoin="round"
        transform={`translate(${-middle.x * scale} ${-middle.y * scale}) scale(${scale / DRAWN_WIDTH})`}
      >
        <use fill="#f1f1ec" href="/land.svg#neighbors" stroke="#c5d3d6" />
        <use fill="#fbfaf6" href="/land.svg#land" stroke={COAST} />
        <use fill={SEA} href="/land.svg#lakes" stroke={COAST} />
        <use fill="none" href="/land.svg#borders" stroke="#d3d2c6" />
      </g>
      <g fill="#6f7980" fontFamily="Lato-Regular" fontSize="13" stroke="#fbfaf6" strokeWidth="3" textAnchor="middle">
        {townsIn(view, { width, height }).map(({ id, name, x, y }) => (
          <text key={id} paintOrder="stroke" x={x} y={y}>
            {name}
          </text>
        ))}
      </g>
    </svg>
  );
}

const LETTER_WIDTH = 7.5;
const ROOM = { x: 16, y: 24 };

/** The towns in sight; where two names don't fit, the larger town keeps its own. */
function townsIn(view: MapView, size: Size) {
  const shown: (Point & { id: number; name: string })[] = [];
  for (const [id, town] of towns.entries()) {
    const { name, leastScale } = town;
    const { x, y } = pointOf(town, view);
    const isShown = view.scale >= leastScale && isInSight({ x, y }, size);
    const isFree = shown.every(
      (other) =>
        Math.abs(other.y - y) > ROOM.y ||
        Math.abs(other.x - x) > ((other.name.length + name.length) * LETTER_WIDTH) / 2 + ROOM.x,
    );
    if (isShown && isFree) shown.push({ id, name, x, y });
  }
  return shown;
}

import { http, HttpResponse } from 'msw';

// An invented town, the same at each place and zoom level. Its streets join the corners of a
// crooked lattice.
const SIZE = 256;
const CELL = 192;
const CLOSEST = 16;
type Point = readonly [number, number];

/** A random number from 0 to 1, which is always the same for a corner. */
const chance = (column: number, row: number, salt = 0): number => {
  const mixed = Math.sin(column * 127.1 + row * 311.7 + salt * 74.7) * 43758.5453;
  return mixed - Math.floor(mixed);
};

const path = (points: readonly Point[], end = ''): string =>
  `M${points.map((point) => point.map(Math.round).join(' ')).join('L')}${end}`;

/** One tile of the map, by the numbers in its URL. */
export function drawTile(zoom: number, x: number, y: number): string {
  const scale = 2 ** (CLOSEST - zoom);
  // From afar only every second, fourth … street is there.
  const step = Math.max(1, scale / 2);
  const cells = (SIZE * scale) / CELL / step;
  const corner = (column: number, row: number): Point => [
    ((column * step + chance(column * step, row * step) * 0.5) * CELL) / scale - x * SIZE,
    ((row * step + chance(column * step, row * step, 1) * 0.5) * CELL) / scale - y * SIZE,
  ];
  const between = ([ax, ay]: Point, [bx, by]: Point): Point => [(ax + bx) / 2, (ay + by) / 2];
  const parks: string[] = [];
  const lanes: string[] = [];
  const streets: string[] = [];
  const avenues: string[] = [];
  const canal: string[] = [];
  for (let column = Math.floor(x * cells) - 1; column <= (x + 1) * cells; column++) {
    for (let row = Math.floor(y * cells) - 1; row <= (y + 1) * cells; row++) {
      const [a, b, c, d] = [
        corner(column, row),
        corner(column + 1, row),
        corner(column + 1, row + 1),
        corner(column, row + 1),
      ];
      const hasCanal = (row * step) % 16 === 4;
      if (hasCanal) {
        canal.push(path([between(a, d), between(b, c)]));
      } else if (chance(column * step, row * step, 2) < 0.12) {
        parks.push(path([a, b, c, d], 'Z'));
      } else if (scale < 2) {
        lanes.push(path([between(a, b), between(d, c)]), path([between(a, d), between(b, c)]));
      }

      ((row * step) % 16 ? streets : avenues).push(path([a, b]));
      ((column * step) % 16 ? streets : avenues).push(path([a, d]));
    }
  }

  const line = (paths: readonly string[], color: string, width: number) =>
    `<path d="${paths.join('')}" stroke="${color}" stroke-width="${width}"/>`;

  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" fill="none" stroke-linecap="round"><path d="M0 0h256v256H0z" fill="#f3eee6"/>
    <path d="${parks.join('')}" fill="#d5e6c8"/>${line(canal, '#b4d6e6', 48 / scale)}${line(lanes, '#fff', 4)}${line(streets, '#fff', 8)}${line(avenues, '#e5d3a8', 12)}${line(avenues, '#fbeec9', 9)}</svg>`;
}

/** The tiles of the browser's map. */
export const maps = [
  http.get('https://tile.openstreetmap.org/:zoom/:x/:y.png', ({ params }) => {
    const { zoom, x, y } = params;
    return new HttpResponse(drawTile(Number(zoom), Number(x), parseInt(String(y), 10)), {
      headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' },
    });
  }),
];

import type { MapPoint } from '@mavlin/device';

const middle = (values: readonly number[]): number =>
  values.reduce((sum, value) => sum + value, 0) / values.length;

/** Adds half of the distance, so that no pin is at the edge. */
const span = (values: readonly number[]): number =>
  1.5 * (Math.max(...values) - Math.min(...values) || 0.01);

/** The map region that contains all points. */
export function regionAround(points: readonly MapPoint[]) {
  const latitudes = points.map(({ latitude }) => latitude);
  const longitudes = points.map(({ longitude }) => longitude);
  return {
    latitude: middle(latitudes),
    longitude: middle(longitudes),
    latitudeDelta: span(latitudes),
    longitudeDelta: span(longitudes),
  };
}

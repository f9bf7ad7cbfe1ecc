/** A place on earth, in degrees. */
export interface Place {
  latitude: number;
  longitude: number;
}

const PRECISION = 1e5;

/** Reads a way from the Encoded Polyline Algorithm Format: each place as its distance from the one before. */
export function decodePath(path: string): Place[] {
  const steps: number[] = [];
  let [value, shift] = [0, 0];
  for (const letter of path) {
    const bits = letter.charCodeAt(0) - 63;
    value += (bits & 31) * 2 ** shift;
    shift += 5;
    if (bits >= 32) continue;
    steps.push(value % 2 ? -(value + 1) / 2 : value / 2);
    [value, shift] = [0, 0];
  }

  const places: Place[] = [];
  let [latitude, longitude] = [0, 0];
  for (let index = 0; index + 1 < steps.length; index += 2) {
    latitude += steps[index] ?? 0;
    longitude += steps[index + 1] ?? 0;
    places.push({ latitude: latitude / PRECISION, longitude: longitude / PRECISION });
  }
  return places;
}

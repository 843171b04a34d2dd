import { around, define, fill, linear, polygon, stopsOf, svg } from "#art/kit";

const RAYS = 14;

/** Rays of light that rotate behind a prize. */
export function rays(size: number): string {
  const half = size / 2;
  const place = `gradientUnits="userSpaceOnUse" cx="${half}" cy="${half}" r="${half * 0.99}"`;
  const fading = define("radialGradient", place, stopsOf("#fff@0@.85 #fff@1@0"));
  const wedges = Array.from({ length: RAYS }, (_, i) => {
    const spread = i % 2 ? 0.18 : 0.25;
    const edge = (side: number) => around(half, half, half, (360 * (i + side * spread)) / RAYS + 90);
    return polygon([[half, half], edge(-1), edge(1)]);
  });
  return svg(size, size, fill(wedges.join(""), fading));
}

/** The trail of a finger that swipes to the right. */
export function trail(width: number, height: number): string {
  const half = height / 2;
  const drop = `M0 ${half}L${width - half} 1A${half - 1} ${half - 1} 0 0 1 ${width - half} ${height - 1}Z`;
  return svg(width, height, fill(drop, linear("#fff@0@0 #fff", [0, 0, 1, 0])));
}

/** The line of a swipe, from its start upwards. */
export function swingLine(width: number, height: number): string {
  const half = width / 2;
  const blade = `M${half} ${height}Q${-half * 0.9} ${height * 0.3} ${half} 0Q${width + half * 0.9} ${height * 0.3} ${half} ${height}Z`;
  return svg(width, height, fill(blade, linear("#fff #fff@.6 #fff@1@.3")));
}

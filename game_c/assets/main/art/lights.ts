import { around, blur, fill, oval, polygon, radial, stroke, svg } from "#art/kit";

/** White, to be tinted where it is used. */
export function glow(): string {
  return svg(128, 128, fill(oval(64, 64, 64), radial("#fff@0@1 #fff@.25@.68 #fff@.5@.28 #fff@.75@.07 #fff@1@0")));
}

export function sparkle(): string {
  return svg(
    48,
    48,
    fill(oval(24, 24, 16), radial("#fff@0@.7 #fff@1@0")),
    fill("M24 0Q25.5 22.5 48 24Q25.5 25.5 24 48Q22.5 25.5 0 24Q22.5 22.5 24 0z", "#fff"),
  );
}

/** Rays of light from the middle outwards. */
export function rays(): string {
  const beams = Array.from({ length: 14 }, (_, i) => {
    const [angle, half] = [(i * 360) / 14, i % 2 ? 3 : 6];
    return polygon([[128, 128], around(128, 128, 126, angle - half), around(128, 128, 126, angle + half)]);
  });
  return svg(256, 256, fill(beams.join(""), radial("#ffb060@0@.9 #ff9a40@.45@.35 #ff9a40@1@0"), { filter: blur(1.5) }));
}

/** Shown below the finger of a hint while it presses. */
export function ring(): string {
  const edge = oval(48, 48, 40);
  return svg(
    96,
    96,
    stroke(edge, "#000", 8, { opacity: 0.4, filter: blur(1.5) }),
    stroke(edge, "#fff", 5, { fill: "#ffffff22" }),
  );
}

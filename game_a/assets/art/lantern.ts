import { box, fill, linear, oval, radial, stroke } from "#art/kit";
import { drawing } from "./materials";

/** A paper lantern on a cord, lit from inside. To let it swing, rotate it about the middle of its upper edge. */
export function lantern(width: number): string {
  const [middle, height] = [width / 2, Math.round(width * 1.9)];
  const globe = (share: number) => oval(middle, height * 0.56, width * 0.44 * share, width * 0.38);
  const brass = linear("#7a4a14 #ffe6a3@.35 #c98f3a@.6 #5e350d", [0, 0, 1, 0]);
  const knot = height * 0.83;
  const tassel = `M${middle} ${height * 0.77}V${knot}M${middle - 9} ${knot}h18L${middle + 14} ${height}H${middle - 14}z`;
  return drawing(
    width,
    height,
    stroke(`M${middle} 0V${height * 0.36}`, "#2a1208", 5),
    fill(globe(1), radial("#fffbe0 #ffdf8a@.35 #f59a35@.75 #b3471a", [0.5, 0.46, 0.55])),
    [0.25, 0.55, 0.82].map((share) => stroke(globe(share), "#8a3a12", 2, { opacity: 0.35 })),
    stroke(tassel, "#7c1a10", 4, { fill: "#b3271a" }),
    [0.345, 0.745].map((down) => fill(box(width * 0.3, height * down, width * 0.4, 16, 4), brass)),
  );
}

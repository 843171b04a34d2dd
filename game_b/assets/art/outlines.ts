/** Points as "x,y x,y …" or as arrays of numbers. */
export type Corners = string | readonly (readonly number[])[];

const spots = (corners: Corners) =>
  typeof corners === "string"
    ? corners
        .trim()
        .split(/\s+/)
        .map((corner) => corner.split(",").map(Number))
    : corners;
const short = (value: number) => +value.toFixed(1);

/**
 * Connects points by curved edges. Each point is "x,y,bulge of the edge that leads to it". In clockwise order, positive
 * values
 * curve outwards.
 */
export function bend(corners: Corners, close = true): string {
  const [first, ...rest] = spots(corners);
  let [fromX, fromY] = first;
  const edges = (close ? [...rest, first] : rest).map(([x, y, bulge = 0]) => {
    const [middleX, middleY] = [(fromX + x) / 2 + (y - fromY) * bulge, (fromY + y) / 2 - (x - fromX) * bulge];
    [fromX, fromY] = [x, y];
    return bulge ? `Q${short(middleX)},${short(middleY)} ${x},${y}` : `L${x},${y}`;
  });
  return `M${first[0]},${first[1]}${edges.join("")}${close ? "Z" : ""}`;
}

/** A smooth curve through all points. */
export function flow(corners: Corners, close = true, softness = 0.17): string {
  const list = spots(corners);
  const last = list.length - 1;
  const spot = (i: number) => list[close ? (i + list.length) % list.length : Math.max(0, Math.min(last, i))];
  const curves = Array.from({ length: close ? list.length : last }, (_, i) => {
    const [[ax, ay], [bx, by], [cx, cy], [dx, dy]] = [spot(i - 1), spot(i), spot(i + 1), spot(i + 2)];
    const leave = `${short(bx + (cx - ax) * softness)},${short(by + (cy - ay) * softness)}`;
    const arrive = `${short(cx - (dx - bx) * softness)},${short(cy - (dy - by) * softness)}`;
    return `C${leave} ${arrive} ${cx},${cy}`;
  });
  return `M${list[0][0]},${list[0][1]}${curves.join("")}${close ? "Z" : ""}`;
}

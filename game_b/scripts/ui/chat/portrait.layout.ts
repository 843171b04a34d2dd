import { middle, picture, shape } from "#engine/layout";

/** A round face in its ring, with its middle at x, y. Scripts load the picture "name". */
export const portrait = (name: string, x: number, y: number, size = 84) =>
  shape("", { ...middle(x, y, size + 10, size + 10), fill: "#3b2136", radius: Number.POSITIVE_INFINITY }, [
    picture(name, null, middle(size / 2 + 5, size / 2 + 5, size, size)),
  ]);

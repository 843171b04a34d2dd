import { middle, picture, shape } from "#engine/layout";

/** A round portrait with a border, centred at x, y. Scripts load its picture into the node `name`. */
export const portrait = (name: string, x: number, y: number, size = 84) =>
  shape("", { ...middle(x, y, size + 10, size + 10), fill: "#3b2136", radius: Number.POSITIVE_INFINITY }, [
    picture(name, null, middle(size / 2 + 5, size / 2 + 5, size, size)),
  ]);

import { Environment } from "#engine/space";

/**
 * The environment that polished surfaces reflect: the lamp, its light on a wall, a cool night window, and light from
 * behind.
 */
export const ROOM = new Environment({
  wall: "#0b0a0a",
  floor: "#2a1e16",
  panels: [
    { color: "#ffd7a3", power: 14, width: 5, height: 3, at: [-4, 6, 4] },
    { color: "#ffc98a", power: 4, width: 1.2, height: 6, at: [6, 2, 3] },
    { color: "#9fc6ff", power: 3, width: 2, height: 7, at: [-6, 2, -5] },
    { color: "#ffe2bd", power: 5, width: 6, height: 1, at: [2, 5, -6] },
  ],
});

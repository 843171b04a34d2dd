import { fill, linear, oval, radial } from "#art/kit";
import { cast, draw, form, INK, icon, line } from "../art/kit";
import { EVERYWHERE } from "../art/scenery";
import { WINDOW } from "./places";

// Cold, wind and rain, which are visible until the home is repaired, and the light afterwards.

export const bucket = () => [cast("M-44,0H48L62,10H-34Z", 0.35), icon("bucket", 0, -42, 96)];
export const drop = () =>
  draw(form("M0,-16Q14,4 11,12A11,11 0 0 1 -11,12Q-14,4 0,-16Z", "#8fd6f7", { w: 3, by: [-2, -3] }));
export const splash = () => line("M-26,6Q-22,-12 -12,-18M0,2V-24M26,6Q22,-12 12,-18", "#dff4ff", 7);
export const gust = () => {
  const curls =
    "M110,-40C60,-52 10,-24 -50,-34C-96,-42 -98,-84 -66,-82C-46,-80 -48,-58 -62,-58M116,4C50,-8 0,24 -84,8M104,44C60,34 30,58 -18,52C-60,46 -70,84 -42,86C-24,86 -24,68 -36,68";
  return [line(curls, "#5f8fc4", 13, { opacity: 0.55 }), line(curls, "#ffffff", 7)];
};

/** A tin lamp that hangs from the middle of its upper edge. */
export const lamp = (isOn: boolean) => [
  line("M0,0V176", INK, 7),
  isOn && fill(oval(0, 238, 30), "#fff3b0", { opacity: 0.6 }),
  draw(form(oval(0, 232, 21, 24), isOn ? "#fff6c2" : "#c9c0d0", { w: 4 })),
  draw(form("M-20,166H20L30,186Q72,196 78,232Q0,216 -78,232Q-72,196 -30,186Z", "#58aca4")),
];

/** The lamp's cone of light. */
export const lightCone = () => [
  fill(oval(0, -250, 150), radial("#fff6c8@0@.8 #ffd98a@.4@.3 #ffd98a@1@0")),
  fill(oval(0, 0, 360, 330), radial("#ffe29a@0@.42 #ffd08a@.6@.16 #ffd08a@1@0")),
];

/** A cold haze, visible while anything is broken. */
export const cold = () => [
  fill(EVERYWHERE, "#2f4f9a", { opacity: 0.24 }),
  fill(oval(WINDOW.x, WINDOW.y, 460, 420), radial("#bfe6ff@0@.32 #bfe6ff@1@0")),
  fill(EVERYWHERE, linear("#1d2a5e@0@.3 #1d2a5e@.4@0 #1d2a5e@.7@0 #1d2a5e@1@.3")),
];

import { blur, dice, fill, group, linear, type Markup, oval, stroke } from "#art/kit";
import { at, flow, glow, icon, line } from "../art/kit";
import { quad, rock, wood } from "../art/materials";
import { distance, SEEN } from "../art/scenery";
import { DECK, JETTY, SHORE, SURFACE } from "./places";

const post = (x: number, from: number, to: number, width: number) =>
  line(`M${x},${from}V${to}`, "#3b2136", width + 10, { strokeLinecap: "butt" }) +
  line(`M${x},${from}V${to}`, "#a8714c", width, { strokeLinecap: "butt" }) +
  line(`M${x - width * 0.28},${from}V${to}`, "#c98f62", width * 0.24, { strokeLinecap: "butt" });

/** The lake from the shore, where only the surface is visible. */
export function lake(): Markup {
  const ripple = (_: unknown, i: number) => {
    const [x, depth] = [(i * 211) % 700, 30 + i * i * 2.4];
    const far = 20 + i * 2;
    return line(`M${x},${SHORE + depth}q${far},-9 ${2 * far},0t${2 * far},0`, "#dff9ff", 4 + i * 0.2, {
      opacity: 0.55,
    });
  };
  return [
    distance(SHORE - 16),
    fill(`M0,${SHORE}H750V${SEEN.foot}H0Z`, linear("#b9f0e6 #5cc6d6@.2 #2f8fbd@.6 #2a5f98")),
    line(`M0,${SHORE}H750`, "#eafcff", 8),
    Array.from({ length: 20 }, ripple),
    [40, 230, 490, 700].map((x) => post(x, DECK + 60, SEEN.foot, 24)),
    wood(quad(60, DECK, 690, DECK, 800, DECK + 250, -50, DECK + 250), 5, "#d99a58", { lying: true, seed: 6 }),
    glow(90, 300, 380, "#fffdf0"),
  ];
}

/** A cross-section of the lake: the jetty at the top, and the underwater world below. */
export function deepWater(): Markup {
  const roll = dice(8);
  const beam = (i: number) =>
    fill(
      `M${330 + i * 190},${SURFACE}L${250 + i * 300},${SEEN.foot}H${370 + i * 300}L${390 + i * 190},${SURFACE}Z`,
      "#ffffff",
      {
        opacity: 0.09,
      },
    );
  const bubble = () =>
    stroke(oval(roll(0, 750), SURFACE + 60 + roll(0, 560), roll(3, 9)), "#d9f8ff", 3, { opacity: 0.4 });
  const waves = [-20, 90, 200, 320, 450, 580, 770].map((x, i) => [x, SURFACE + (i % 2 ? -6 : 5)]);
  return [
    distance(SURFACE - 16),
    fill(`M0,${SURFACE}H750V${SEEN.foot}H0Z`, linear("#8fe3e6 #3fb4cf@.25 #2379ab@.6 #2b4a86")),
    [-1, 0, 1].map(beam),
    line(flow(waves, false), "#eafcff", 9),
    Array.from({ length: 14 }, bubble),
    group({ filter: blur(5), opacity: 0.5 }, rock(200, SEEN.foot - 60, 360, 258, { colour: "#4f7fb0", seed: 7 })),
    rock(90, SEEN.foot - 40, 280, 238, { colour: "#8fa0c9", seed: 5 }),
    rock(676, SEEN.foot - 36, 300, 228, { colour: "#8fa0c9", seed: 8 }),
    post(570, JETTY, SURFACE + 80, 13),
    post(730, JETTY, SURFACE + 110, 13),
    wood(quad(540, JETTY, 770, JETTY - 6, 770, JETTY + 28, 534, JETTY + 30), 1, "#d99a58", { lying: true, seed: 5 }),
  ];
}

/** A fish far away in the water. */
export const farFish = (name: string, size: number) =>
  group({ filter: blur(1.5) }, icon(name, 0, 0, size, { tint: "#2f86b8", ring: 0 }));

export const weed = (): Markup =>
  at(0, 0, [
    fill("M-14,120C-34,60 0,30 -16,-30C20,10 4,50 22,80C24,50 40,40 44,10C56,60 34,90 20,120Z", "#1f6f6a", {
      stroke: "#3b2136",
      strokeWidth: 8,
      strokeLinejoin: "round",
    }),
    fill(
      "M-14,120C-34,60 0,30 -16,-30C20,10 4,50 22,80C24,50 40,40 44,10C56,60 34,90 20,120Z",
      linear("#54c99a #2f9a7c@.5 #1f7a74"),
    ),
  ]);

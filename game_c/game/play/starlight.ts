import type { Move, Shot } from "../../assets/main/models/workshop/staging";
import { STAR_MS, starsTake } from "./motion";

type Splendour = Pick<Shot, "zoom" | "beams" | "lustre" | "green">;

/** The light of an opened stone after its first star, its second, and so on. The camera makes room for the rays. */
const SPLENDOUR: Splendour[] = [
  { zoom: 1.36, beams: 0.2, lustre: 0, green: 0.6 },
  { zoom: 1.36, beams: 0.48, lustre: 0.08, green: 0.8 },
  { zoom: 1.31, beams: 0.76, lustre: 0.22, green: 1 },
  { zoom: 1.28, beams: 0.96, lustre: 0.34, green: 1.25 },
  { zoom: 1.24, beams: 1.2, lustre: 0.45, green: 1.5 },
];
const FLARE_SECONDS = 0.12;

function flare(shot: Shot, { zoom, beams, lustre, green }: Splendour, strength: number): Shot {
  return {
    ...shot,
    zoom: zoom + 0.03 * strength,
    beams: beams * (1 + 0.3 * strength),
    lustre: lustre + 0.4 * strength,
    green: green * (1 + 0.7 * strength),
  };
}

/**
 * The stone lights up with each star, and most after the last one. The moves start `after` seconds after the cut.
 */
export function starlight(shot: Shot, grade: number, after: number): Move[] {
  const lights = SPLENDOUR.slice(0, grade);
  const pause = (starsTake(grade) - STAR_MS * grade) / 1000;
  const stars = lights.flatMap((light, index): Move[] => [
    [flare(shot, light, 1), FLARE_SECONDS],
    [{ ...shot, ...light }, (index + 1 < grade ? STAR_MS / 1000 : pause) - FLARE_SECONDS],
  ]);
  return [
    [{ ...shot, zoom: 1.1, green: 0.3 }, STAR_MS / 1000 - after],
    ...stars,
    [flare(shot, lights[grade - 1], 0.3 * (grade - 1)), 0.15],
    [{ ...shot, ...lights[grade - 1] }, 1.4],
  ];
}

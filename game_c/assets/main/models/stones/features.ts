// What the inside of a stone shows besides the texture of its grade: a vein, a cloudy half, a flower of colour …
import { clamp, lerp } from "#engine/math";
import { clouds, noise, rise } from "../noise";

const { abs, cos, hypot, PI, sin } = Math;

type Hex = `#${string}`;
type Draw = () => number;

/** A value from 0 to 1 for a place on a sawn face, whose rim has the radius 1. */
export type Field = (x: number, y: number) => number;

/** A coloured layer. It covers the places at which its field is above 0.5. */
export interface Feature {
  field: Field;
  color: Hex;
  /** From 0 (a sharp edge) to 1. */
  soft?: number;
  opacity?: number;
  /** How much of the glassy depth it hides, from 0 to 1. */
  milky?: number;
}

/** The vein lies above the zone. */
export type Features = Record<"zone" | "vein", Feature>;

/** Colours of the features that a grade may have. */
export interface Paints {
  milk: Hex;
  deep: Hex;
  /** The purest colour of the grade. */
  pure: Hex;
  /** Colour of a second kind of jade in the same stone. */
  other: Hex;
  /** Colour of broken places that iron has stained. */
  rust: Hex;
}

/** Where a value is positive, with a slope of this steepness at its edge. */
const above = (value: number, steepness = 2) => clamp(0.5 + value * steepness, 0, 1);

/** Coordinates that are rotated, shifted and bent by chance. */
function loose(draw: Draw, bend = 0.3, offset = 0.3): (field: Field) => Field {
  const [turn, aside, own] = [2 * PI * draw(), (2 * draw() - 1) * offset, 50 * draw()];
  const [c, s] = [cos(turn), sin(turn)];
  return (field) => (x, y) => {
    const wave = bend * clouds(x * 1.4 + own, y * 1.4, own, 2) * 2;
    return field(x * c - y * s + wave * 0.6, x * s + y * c + aside + wave);
  };
}

/** A band along y = 0, whose width changes. */
const band =
  (width: number, own: number): Field =>
  (x, y) =>
    above(width * (1 + 0.9 * noise(x * 2.2 + own, 3, own)) - abs(y), 3);

type Make = (paints: Paints, draw: Draw) => Features;

/** One bright, glassy heart, with the rest darker. */
const heart: Make = ({ pure, deep }, draw) => {
  const [size, flat] = [0.32 + 0.2 * draw(), 1 + 0.7 * draw()];
  return {
    zone: {
      field: loose(draw, 0.5)((x, y) => above(hypot(x, y * flat) - size - 0.16, 0.9)),
      color: deep,
      soft: 1,
      opacity: 0.8,
    },
    vein: {
      field: loose(draw, 0.5, 0.1)((x, y) => above(size * 0.6 - hypot(x, y * flat), 1.2)),
      color: pure,
      soft: 1,
      opacity: 0.45,
    },
  };
};

/** A dark vein that runs through the whole stone. */
const river: Make = ({ deep, milk }, draw) => {
  const place = loose(draw, 0.55, 0.25);
  const [width, own] = [0.07 + 0.09 * draw(), 20 * draw()];
  return {
    zone: { field: place((_x, y) => above(0.3 - abs(y - 0.34), 1)), color: milk, soft: 1, opacity: 0.45, milky: 0.4 },
    vein: { field: place(band(width, own)), color: deep, soft: 0.35, opacity: 0.94 },
  };
};

/** One half is cloudy, and a dark seam divides it from the clear one. */
const halves: Make = ({ milk, deep }, draw) => {
  const place = loose(draw, 0.5, 0.25);
  return {
    zone: { field: place((_x, y) => above(y, 2.4)), color: milk, soft: 0.45, opacity: 0.86, milky: 0.9 },
    vein: {
      field: place((x, y) => above(0.035 + 0.06 * noise(x * 4, 1, 2) - abs(y + 0.06), 5)),
      color: deep,
      soft: 0.5,
      opacity: 0.7,
    },
  };
};

/** Flakes and threads of deep colour that float in a pale, clear stone. */
const flower: Make = ({ milk, pure, deep }, draw) => {
  const own = 40 * draw();
  const blue = draw() < 0.5 ? deep : pure;
  const wisps = loose(
    draw,
    0.6,
    0.2,
  )((x, y) => {
    const thread = 0.1 - abs(clouds(x * 1.1 + own, y * 2.8, own, 3));
    return above(thread - 0.09 + 0.34 * noise(x * 1.7, y * 1.7 + own, 4), 3);
  });
  return {
    zone: { field: () => 1, color: milk, opacity: 0.62, milky: 0.15 },
    vein: { field: wisps, color: blue, soft: 0.4, opacity: 0.95 },
  };
};

/** Jade that has been stained by iron. */
const HONEY = "#d8b878";

/** A broken side, with cracks that iron has stained. */
const broken: Make = ({ rust }, draw) => {
  const own = 30 * draw();
  const place = loose(draw, 0.25, 0);
  const cracks = Array.from({ length: 2 + Math.floor(4 * draw()) }, () => {
    const [turn, x, y] = [PI * draw(), 1.4 * draw() - 0.7, 0.9 * draw() - 0.1];
    return { across: cos(turn), down: sin(turn), from: x * cos(turn) + y * sin(turn), width: 0.006 + 0.018 * draw() };
  });
  const seams: Field = (x, y) => {
    const wave = 0.07 * noise(x * 3 + own, y * 3, own) + 0.03 * noise(x * 8, y * 8, own);
    const open = cracks.map(({ across, down, from, width }) => width - abs(x * across + y * down - from + wave));
    return above(Math.max(...open) - 0.07 * rise(0.15, -0.25, y), 9);
  };
  return {
    zone: { field: place((_x, y) => above(y - 0.12, 1.3)), color: HONEY, soft: 0.9, opacity: 0.4, milky: 0.6 },
    vein: { field: place(seams), color: rust, soft: 0.35, opacity: 0.9, milky: 1 },
  };
};

/** Bands of growth, like those of an agate. */
const bands: Make = ({ milk, deep }, draw) => {
  const [often, round] = [9 + 8 * draw(), draw()];
  const place = loose(draw, 0.45, 0.5);
  const along = (x: number, y: number) => lerp(y, hypot(x, y + 0.4), round);
  return {
    zone: { field: place((x, y) => above(sin(along(x, y) * often * 0.42), 0.6)), color: deep, soft: 0.8, opacity: 0.7 },
    vein: {
      field: place((x, y) => above(sin(along(x, y) * often) - 0.55, 0.7)),
      color: milk,
      soft: 0.5,
      opacity: 0.55,
      milky: 0.5,
    },
  };
};

/** White tufts, like falling snow. */
const snow: Make = ({ milk, pure }, draw) => {
  const own = 30 * draw();
  const size = 3.4 + 2.5 * draw();
  const place = loose(draw, 0.2, 0);
  return {
    zone: {
      field: place((x, y) => above(y + 0.5 * clouds(x * 2, y * 2, own, 2), 0.8)),
      color: pure,
      soft: 1,
      opacity: 0.5,
    },
    vein: {
      field: place((x, y) => above(noise(x * size + own, y * size, 5) - 0.3 + 0.25 * y, 1.5)),
      color: milk,
      soft: 0.7,
      opacity: 0.8,
      milky: 0.6,
    },
  };
};

/** All of the colour is in one broad root; the rest is pale. */
const root: Make = ({ milk, pure, deep }, draw) => {
  const place = loose(draw, 0.7, 0.3);
  const width = 0.24 + 0.12 * draw();
  const own = 9 * draw();
  return {
    zone: { field: place((x, y) => 1 - band(width, own)(x, y)), color: milk, soft: 0.55, opacity: 0.78, milky: 0.5 },
    vein: { field: place(band(width * 0.35, own + 3)), color: draw() < 0.5 ? deep : pure, soft: 0.9, opacity: 0.8 },
  };
};

/** Two kinds of jade grown into each other. */
const twins: Make = ({ other, milk }, draw) => {
  const place = loose(draw, 0.8, 0.3);
  return {
    zone: {
      field: place((x, y) => above(y + 0.25 * sin(x * 3), 1.6)),
      color: other,
      soft: 0.7,
      opacity: 0.85,
      milky: 0.2,
    },
    vein: {
      field: place((x, y) => above(0.025 - abs(y + 0.25 * sin(x * 3) - 0.3), 6)),
      color: milk,
      soft: 0.6,
      opacity: 0.5,
    },
  };
};

/** Islands of dark moss. */
const moss: Make = ({ deep, pure }, draw) => {
  const own = 30 * draw();
  const place = loose(draw, 0.3, 0.2);
  return {
    zone: { field: place((x, y) => above(0.6 - hypot(x * 0.8, y), 0.8)), color: pure, soft: 1, opacity: 0.5 },
    vein: {
      field: place((x, y) => above(clouds(x * 3 + own, y * 3, own, 3) - 0.08 + 0.12 * noise(x, y, own), 3)),
      color: deep,
      soft: 0.35,
      opacity: 0.9,
    },
  };
};

/** The traces of jade hide the rock where their vein is. Near the middle there always is some, so that it is seen. */
const traceOf =
  (shapeOf: (draw: Draw) => Field): Make =>
  ({ pure, milk }, draw) => {
    const [own, size, long] = [30 * draw(), 0.18 + 0.08 * draw(), 1 + 0.6 * draw()];
    const core = loose(
      draw,
      0.15,
      0.12,
    )((x, y) => above(size - hypot(x / long, y * long) + 0.1 * noise(x * 4 + own, y * 4, own), 2));
    const shape = shapeOf(draw);
    return {
      zone: { field: (x, y) => above(noise(x * 2 + own, y * 2, own), 0.7), color: milk, soft: 1, opacity: 0.6 },
      vein: { field: (x, y) => Math.max(core(x, y), shape(x, y)), color: pure, soft: 0.5, opacity: 1, milky: 1 },
    };
  };

const streak = traceOf((draw) => loose(draw, 0.45, 0.15)(band(0.06 + 0.07 * draw(), 20 * draw())));

const spots = traceOf((draw) => {
  const [often, own] = [2.4 + 1.5 * draw(), 30 * draw()];
  return (x, y) => above(noise(x * often + own, y * often, own) - 0.45 - 0.6 * rise(0.5, 0.9, hypot(x, y)), 2);
});

const smear = traceOf((draw) => {
  const size = 0.16 + 0.12 * draw();
  return loose(draw, 0.5, 0.35)((x, y) => above(size - hypot(x * 0.6, y), 1.4));
});

export const CHARACTERS = {
  heart,
  river,
  halves,
  flower,
  broken,
  bands,
  snow,
  root,
  twins,
  moss,
  streak,
  spots,
  smear,
};
export type CharacterName = keyof typeof CHARACTERS;

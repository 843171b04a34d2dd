import { Bone } from "./bone";
import type { FigureMesh, Piece } from "./figure-mesh";

interface Flight {
  x: number;
  y: number;
  size: number;
  turn: number;
}

interface Sign {
  picture: string;
  /** Rounds per second. */
  speed: number;
  /** The position of the `i`th symbol, relative to the middle of the head. */
  flight(i: number, time: number): Flight;
}

const COUNT = 4;
const NOWHERE: Flight = { x: 0, y: 0, size: 0, turn: 0 };

const SIGNS: Record<string, Sign> = {
  tears: {
    picture: "tear",
    speed: 1.9,
    flight(i, time) {
      const [way, side] = [(time + i / COUNT) % 1, i % 2 ? 1 : -1];
      const y = 14 - Math.sin(way * 2.4) * 70 + way * way * 130;
      return {
        x: side * (62 + way * 120),
        y,
        size: way < 0.1 ? way * 9 : 1 - way * 0.3,
        turn: side * -(40 + way * 60),
      };
    },
  },
  sweat: {
    picture: "tear",
    speed: 0.7,
    flight(i, time) {
      if (i > 0) return NOWHERE;
      const way = time % 1;
      const size = Math.min(1.25, way * 8) * (way > 0.85 ? (1 - way) * 6.6 : 1);
      return { x: 116, y: -62 + way * way * 90, size, turn: 12 };
    },
  },
  anger: {
    picture: "vein",
    speed: 1.6,
    flight: (i, time) => (i > 0 ? NOWHERE : { x: 126, y: -74, size: 1.4 + Math.sin(time * 6.28) * 0.25, turn: 8 }),
  },
  stars: {
    picture: "star",
    speed: 0.75,
    flight(i, time) {
      const angle = (time + i / COUNT) * 2 * Math.PI;
      const near = Math.sin(angle);
      return { x: Math.cos(angle) * 128, y: -132 + near * 26, size: 1.05 + near * 0.3, turn: time * 200 };
    },
  },
  zzz: {
    picture: "zed",
    speed: 0.34,
    flight(i, time) {
      if (i > 2) return NOWHERE;
      const way = (time + i / 3) % 1;
      const sway = Math.sin(way * 9);
      const size = Math.sin(Math.min(1, way * 1.15) * Math.PI) * (1 + way * 1.1);
      return { x: 112 + way * 84 + sway * 10, y: -70 - way * 130, size, turn: sway * 14 };
    },
  },
};

const PLACE = new Bone();

/** Symbols that move around a head to show a feeling. */
export class Signs {
  readonly #pieces: readonly Piece[];
  #shown = "";
  #time = 0;

  constructor(mesh: FigureMesh) {
    this.#pieces = Array.from({ length: COUNT }, () => mesh.add());
  }

  draw(name: string, head: Bone, scale: number, seconds: number): void {
    const sign = SIGNS[name] as Sign | undefined;
    if (name !== this.#shown) {
      this.#shown = name;
      this.#time = 0;
      for (const piece of this.#pieces) piece.show(sign?.picture);
    }
    if (!sign) return;
    this.#time += seconds * sign.speed;
    for (const [i, piece] of this.#pieces.entries()) {
      const { x, y, size, turn } = sign.flight(i, this.#time);
      piece.place(PLACE.set(head.x + x * scale, head.y + y * scale, turn), size * 1.3, size * 1.3);
    }
  }
}

import { clamp, lerp, toDegrees, toRadians } from "../../math";
import { Bone } from "./bone";
import type { AnimalBuild } from "./builds";
import type { FigureMesh, Piece } from "./figure-mesh";
import { Hose } from "./hose";
import type { AnimalPose, FigureWords } from "./poses";
import type { Moment, Rig } from "./rig";
import { Signs } from "./signs";
import { Swing } from "./swing";

export interface AnimalData {
  role: "beast" | "bird";
  build: AnimalBuild;
  /** Positions on the head, that of the near ear first. */
  ears: readonly (readonly [x: number, y: number])[];
  eyes: readonly (readonly [x: number, y: number, size: number])[];
}

interface Leg {
  isHind: boolean;
  isFar: boolean;
  hose: Hose;
  leg: Piece;
  foot: Piece;
}

const SOLE = 14;
const PLACE = new Bone();

/** The rig of an animal that is seen from the side and looks to the right. */
export class AnimalRig implements Rig {
  readonly size: number;
  readonly height: number;
  readonly thick: number;
  readonly stride: number;
  readonly bones = { back: new Bone(), neck: new Bone(), head: new Bone(), mouth: new Bone(), tail: new Bone() };

  readonly #isBird: boolean;
  readonly #build: AnimalBuild;
  readonly #back: Hose;
  readonly #throat: Hose;
  readonly #legs: Leg[] = [];
  readonly #wings: Piece[] = [];
  readonly #ears: Piece[] = [];
  readonly #eyes: readonly Piece[];
  readonly #tail: Piece;
  readonly #body: Piece;
  readonly #neck: Piece;
  readonly #wrap: Piece;
  readonly #head: Piece;
  readonly #mouth: Piece;
  readonly #signs: Signs;
  readonly #tailSwing = new Swing(70, 5, 50);
  readonly #earSwing = new Swing(120, 7, 40);

  constructor(
    private readonly data: AnimalData,
    mesh: FigureMesh,
  ) {
    const { build, role, ears, eyes } = data;
    const { length, neck } = build;
    this.#isBird = role === "bird";
    this.#build = build;
    this.size = build.size;
    this.height = build.legs + build.girth + Math.sin(toRadians(build.neckUp)) * neck + 60 * build.head;
    this.thick = build.girth;
    this.stride = build.legs / 130;
    this.#back = new Hose(length / 2, length / 2, length * 0.42);
    this.#throat = new Hose(neck / 2, neck / 2, neck * 0.4);

    if (this.#isBird) this.#wings.push(mesh.add("wing", 4));
    this.#addLegs(mesh, true);
    this.#tail = mesh.add("tail", 6);
    if (this.#isBird) this.#addLegs(mesh, false);
    this.#body = mesh.add("body", 9);
    if (this.#isBird) this.#wings.push(mesh.add("wing", 4));
    else this.#addLegs(mesh, false);
    this.#neck = mesh.add("neck", 9);
    this.#wrap = mesh.add("wrap", 3);
    if (ears.length > 1) this.#ears.push(mesh.add("ear"));
    this.#head = mesh.add("head");
    this.#mouth = mesh.add();
    this.#eyes = eyes.map(() => mesh.add());
    if (ears.length > 0) this.#ears.push(mesh.add("ear"));
    this.#signs = new Signs(mesh);
  }

  draw({ pose, words, life, seconds, place }: Moment): void {
    const p = pose as AnimalPose;
    const { head: size, legs, girth, length, neck } = this.#build;
    // If the neck is too short to reach the ground, the front of the body is lowered as well.
    const lowest = (this.#isBird ? 50 : 84) * size;
    const missing = Math.max(0, legs + girth * 0.7 - lowest - neck * 0.95) * p.graze;
    const pitch = p.pitch + toDegrees(Math.atan2(missing, length * 0.9));
    this.#drawBody(p, pitch, missing);
    for (const leg of this.#legs) this.#drawLeg(leg, p);
    this.#body.follow(this.#back, 1 + life.breath * 0.012);
    this.#drawTail(p, pitch, place, seconds);
    this.#drawWings(p, pitch);
    this.#drawNeck(p, pitch, lowest);
    this.#drawFace(words, life.eyesShut);
    this.#drawEars(p, place, seconds);
    this.#signs.draw(words.sign, PLACE.on(this.bones.head, 46 * size, -30 * size), 0.8 * size, seconds);
  }

  #addLegs(mesh: FigureMesh, isFar: boolean): void {
    const long = this.#build.legs - SOLE;
    for (const isHind of this.#isBird ? [false] : [true, false]) {
      const hose = new Hose(long * 0.52, long * 0.48, long * 0.2);
      this.#legs.push({
        isHind,
        isFar,
        hose,
        foot: mesh.add("foot"),
        leg: mesh.add(isFar ? "farLeg" : "leg", 9, true),
      });
    }
  }

  #drawBody({ hipY, arch }: AnimalPose, pitch: number, missing: number): void {
    const { legs, girth, length } = this.#build;
    const y = -legs - girth * 0.5 + hipY * this.stride + missing * 0.35;
    const [dx, dy] = [(Math.cos(toRadians(pitch)) * length) / 2, (Math.sin(toRadians(pitch)) * length) / 2];
    this.#back.set(-dx, y - dy, 0, y - arch * 0.8, dx, y + dy);
  }

  #drawLeg({ isHind, isFar, hose, leg, foot }: Leg, pose: AnimalPose): void {
    const { legs, girth, length, thick } = this.#build;
    const isBird = this.#isBird;
    const back = this.#back;
    const [stepX, stepY] = stepOf(pose, isHind, isFar);
    const [dx, dy] = [stepX * this.stride, stepY * this.stride];
    const along = length * (isBird ? 0.44 : isHind ? 0.04 : 0.94);
    const apart = isFar ? (isBird ? 16 : 22) : 0;
    back.at(along);
    const x0 = back.x - back.ax * girth * 0.46 + apart;
    const y0 = back.y - back.ay * girth * 0.46;
    const x2 = along - length / 2 + apart + dx;
    const y2 = -SOLE + dy - (isFar ? 5 : 0);
    const [wx, wy] = [x2 - x0, y2 - y0];
    const far = Math.hypot(wx, wy) || 1;
    const half = (legs - SOLE) / 2;
    const out = Math.sqrt(Math.max(0, half * half - (far * far) / 4)) * (isHind || isBird ? -1 : 1);
    hose.set(x0, y0, x0 + wx * 0.52 + (wy / far) * out, y0 + wy * 0.52 - (wx / far) * out, x2, y2);
    leg.follow(hose);
    foot.place(PLACE.set(x2, y2, clamp(-dy * 0.5, 0, 50)), thick, 1);
  }

  #drawTail({ hipY, tail }: AnimalPose, pitch: number, place: number, seconds: number): void {
    const { girth, tailUp } = this.#build;
    const back = this.#back;
    back.at(-girth * 0.4);
    this.#tailSwing.follow(place + back.x + hipY, seconds);
    const [x, y] = [back.x + back.ax * girth * 0.2, back.y + back.ay * girth * 0.2];
    const bone = this.bones.tail.set(x, y, tailUp + tail + pitch * 0.5);
    this.#tail.place(bone, 1, 1, this.#tailSwing.value + tail * 0.8);
  }

  #drawWings({ wing }: AnimalPose, pitch: number): void {
    const { girth, length } = this.#build;
    const back = this.#back;
    back.at(length * 0.6);
    this.bones.back.set(back.x + back.ax * girth * 0.8, back.y + back.ay * girth * 0.8, pitch);
    for (const [near, piece] of this.#wings.entries()) {
      const x = back.x + back.ax * girth * 0.2 + (near ? 14 : 26);
      piece.place(PLACE.set(x, back.y + back.ay * girth * 0.22, 84 + pitch + wing * (near ? 1 : 0.86)));
    }
  }

  #drawNeck({ neck: bow, graze, nod }: AnimalPose, pitch: number, lowest: number): void {
    const { girth, length, neck, neckUp, head: size } = this.#build;
    const back = this.#back;
    back.at(length * 0.98);
    const [x0, y0] = [back.x - 4, back.y + back.ay * girth * 0.22];
    const down = toDegrees(Math.asin(clamp((-y0 - lowest) / neck, -0.4, 0.96)));
    const angle = lerp(neckUp - bow - pitch * 0.3, -down, graze);
    const curve = clamp(14 + (neckUp - angle) * 0.12, 8, 26) * (neck > 80 ? 1 : 0.5);
    const [first, second] = [toRadians(angle + curve), toRadians(angle - curve)];
    const [x1, y1] = [x0 + (Math.cos(first) * neck) / 2, y0 - (Math.sin(first) * neck) / 2];
    const [x2, y2] = [x1 + (Math.cos(second) * neck) / 2, y1 - (Math.sin(second) * neck) / 2];
    this.#throat.set(x0, y0, x1, y1, x2, y2);
    this.#neck.follow(this.#throat);
    this.#wrap.follow(this.#throat);
    this.bones.neck.set(x1, y1, -angle);
    this.bones.head.set(x2, y2, nod + (neckUp - angle) * 0.42);
    this.bones.mouth.on(this.bones.head, 90 * size, 0);
  }

  #drawFace({ mouth, eyes }: FigureWords, isBlinking: boolean): void {
    const { head: size } = this.#build;
    const { head } = this.bones;
    this.#head.place(head, size, size);
    this.#mouth.show(["", "rest", "mm"].includes(mouth) ? "mouth.rest" : "mouth.open");
    this.#mouth.place(head, size, size);
    const look = isBlinking && eyes !== "glad" ? "shut" : eyes || "open";
    for (const [i, piece] of this.#eyes.entries()) {
      const [x, y, wide] = this.data.eyes[i];
      piece.show(`eye.${look}`);
      piece.place(PLACE.on(head, x * size, y * size), wide * size, wide * size);
    }
  }

  #drawEars({ ear }: AnimalPose, place: number, seconds: number): void {
    const { head: size } = this.#build;
    const { head } = this.bones;
    this.#earSwing.follow(place + head.x + head.y, seconds);
    for (const [i, piece] of this.#ears.entries()) {
      const isNear = i === this.#ears.length - 1;
      const [x, y] = this.data.ears[isNear ? 0 : 1];
      const angle = ear * (isNear ? 1 : 0.7) + this.#earSwing.value * 0.5;
      piece.place(PLACE.on(head, x * size, y * size, angle), size * (isNear ? 1 : 0.92), size);
    }
  }
}

function stepOf(pose: AnimalPose, isHind: boolean, isFar: boolean): [x: number, y: number] {
  if (isHind) return isFar ? [pose.farHX, pose.farHY] : [pose.nearHX, pose.nearHY];
  return isFar ? [pose.farFX, pose.farFY] : [pose.nearFX, pose.nearFY];
}

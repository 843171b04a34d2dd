import { clamp, lerp } from "../../math";
import { Arm, FAR, FIST, type Held, NEAR, TOP } from "./arm";
import { Bone, type Spot } from "./bone";
import { ANKLE, armsOf, hipJointOf, type PersonBuild, shoulderOf } from "./builds";
import { Face } from "./face";
import type { FigureMesh, Piece } from "./figure-mesh";
import { Hose } from "./hose";
import type { PersonPose } from "./poses";
import type { Moment, Rig } from "./rig";
import { Signs } from "./signs";
import { Spine } from "./spine";
import type { Side, Stance } from "./stances";
import { Swing } from "./swing";

export interface PersonData {
  role: "person";
  build: PersonBuild;
  stance: Stance;
  /** How large the movements are. 1 is normal. */
  spirit: number;
  /** The hand that holds the object. */
  grip: Side;
  /** Whether the object stays upright when the hand turns. */
  hangs: boolean;
}

interface Leg {
  side: -1 | 1;
  hose: Hose;
  foot: Bone;
  leg: Piece;
  shoe: Piece;
}

/** Positions of the wrist at the face. x is positive outwards. */
const SPOTS: Record<string, readonly [x: number, y: number]> = { cheek: [104, 84], eyes: [86, 62], mouth: [52, 112] };
const [PLACE, SPOT] = [new Bone(), new Bone()];

export class PersonRig implements Rig {
  readonly size: number;
  readonly height: number;
  readonly thick: number;
  readonly stride: number;
  readonly bones = {
    hip: new Bone(),
    neck: new Bone(),
    head: new Bone(),
    hat: new Bone(),
    mouth: new Bone(),
    handL: new Bone(),
    handR: new Bone(),
    footL: new Bone(),
    footR: new Bone(),
  };

  readonly #build: PersonBuild;
  readonly #spine: Spine;
  readonly #arms: readonly Arm[];
  readonly #legs: readonly Leg[];
  readonly #back: Piece;
  readonly #hair: Piece;
  readonly #trunk: Piece;
  readonly #skirt: Piece;
  readonly #wrap: Piece;
  readonly #head: Piece;
  readonly #face: Face;
  readonly #signs: Signs;
  readonly #hairSwing = new Swing(110, 8, 46);
  readonly #skirtSwing = new Swing(80, 8, 40);
  readonly #thingSwing = new Swing(70, 5, 60);
  readonly #armSwing = new Swing(60, 6, 30);
  readonly #targets: Record<string, Spot | null> = {};

  constructor(
    private readonly data: PersonData,
    mesh: FigureMesh,
    private readonly holds: boolean,
  ) {
    const build = data.build;
    const { upper, fore } = armsOf(build);
    this.#build = build;
    this.size = build.size;
    this.height = build.legs + build.trunk * 1.02 + build.neck + 216 * build.head;
    this.thick = Math.max(build.shoulders, build.waist, build.hips) * 0.96;
    this.stride = build.legs / 262;
    this.#spine = new Spine(build.trunk);
    this.#arms = [new Arm(1, upper, fore), new Arm(-1, upper, fore)];
    const addArms = () => {
      for (const arm of this.#arms) arm.addTo(mesh, holds && this.#grips(arm));
    };

    this.#back = mesh.add("back", 4);
    this.#hair = mesh.add("hair", 5);
    addArms();
    this.#legs = [this.#leg(1, mesh), this.#leg(-1, mesh)];
    this.#trunk = mesh.add("trunk", 8);
    this.#skirt = mesh.add("skirt", 6);
    addArms();
    this.#wrap = mesh.add("wrap", 4);
    this.#head = mesh.add("head", 3);
    this.#face = new Face(mesh, build.head);
    addArms();
    this.#signs = new Signs(mesh);
  }

  reach(hand: string, place: Spot | null): boolean {
    if (hand !== "handL" && hand !== "handR") return false;
    this.#targets[hand] = place;
    return true;
  }

  draw(moment: Moment): void {
    const pose = moment.pose as PersonPose;
    this.bones.hip.set(pose.hipX, -this.#build.legs + pose.hipY * this.stride, 0);
    for (const leg of this.#legs) this.#drawLeg(leg, pose);
    this.#drawTrunk(pose, moment);
    this.#drawHead(pose, moment);
    for (const arm of this.#arms) this.#drawArm(arm, pose, moment);
    this.#signs.draw(moment.words.sign, this.bones.head, this.#build.head, moment.seconds);
  }

  #grips(arm: Arm): boolean {
    return this.data.grip === (arm.side > 0 ? "R" : "L");
  }

  #leg(side: -1 | 1, mesh: FigureMesh): Leg {
    const length = this.#build.legs - ANKLE;
    const hose = new Hose(length * 0.52, length * 0.48, length * 0.16);
    const foot = side > 0 ? this.bones.footR : this.bones.footL;
    return { side, hose, foot, shoe: mesh.add("foot"), leg: mesh.add("leg", 12, true) };
  }

  /**
   * The foot is set by the pose. The knee is calculated: it bends forwards if the person is seen from the side, and
   * otherwise slightly outwards.
   */
  #drawLeg({ side, hose, foot, leg, shoe }: Leg, pose: PersonPose): void {
    const build = this.#build;
    const { hip } = this.bones;
    const joint = hipJointOf(build);
    const half = (build.legs - ANKLE) / 2;
    const [stepX, stepY, tip] =
      side > 0 ? [pose.footRX, pose.footRY, pose.footRT] : [pose.footLX, pose.footLY, pose.footLT];
    const x0 = hip.x + side * joint * (1 - 0.5 * pose.side);
    const y0 = hip.y + 8;
    const x2 = side * (joint + 9) * (1 - 0.6 * pose.side) + stepX * this.stride;
    const y2 = -ANKLE + stepY * this.stride;
    const [dx, dy] = [x2 - x0, y2 - y0];
    const far = Math.hypot(dx, dy) || 1;
    const out = Math.sqrt(Math.max(0, half * half - (far * far) / 4)) * lerp(side * 0.42, 1, pose.side);
    hose.set(x0, y0, x0 + dx * 0.52 + (dy / far) * out, y0 + dy * 0.52 - (dx / far) * out, x2, y2);
    leg.follow(hose);
    foot.set(x2, y2, tip);
    // Seen from the side, both feet point forwards.
    const way = side > 0 ? 1 : lerp(-1, 1, clamp(pose.side * 2 - 0.5, 0, 1)) || 0.1;
    shoe.place(foot, way * clamp(build.thick, 0.85, 1.25), clamp(build.thick, 0.9, 1.15));
  }

  #drawTrunk(pose: PersonPose, { life, seconds, place }: Moment): void {
    const build = this.#build;
    const spine = this.#spine;
    const { hip, neck, footL, footR } = this.bones;
    const breath = 1 + life.breath * 0.008;
    spine.set(hip.x, hip.y, pose.lean + build.stoop * 0.5, pose.curl + build.stoop * 0.9, breath);
    const wide = (1 - 0.12 * pose.side) * breath;
    this.#trunk.follow(spine, wide);
    this.#wrap.follow(spine, wide);
    this.#skirtSwing.follow(place + hip.x + (footL.x + footR.x) * 0.3, seconds);
    // A skirt becomes wider when the person sits down.
    const room = clamp(-hip.y / build.legs, 0.3, 1.1);
    const sway = this.#skirtSwing.value - pose.lean * 0.6;
    this.#skirt.place(PLACE.set(hip.x, hip.y, pose.lean * 0.5), 1.4 - room * 0.4, room, sway);
    spine.at(-build.trunk * 1.02 - build.neck);
    neck.set(spine.x, spine.y, spine.angle);
    this.#back.place(PLACE.set(hip.x, hip.y, spine.angle * 0.8));
  }

  /** The head tilts less than the body. */
  #drawHead(pose: PersonPose, { words, life, seconds, place }: Moment): void {
    const { head: size, stoop } = this.#build;
    const { neck, head, hat, mouth } = this.bones;
    const tilt = pose.nod + neck.angle * 0.35 - stoop * 0.2;
    head.on(PLACE.set(neck.x, neck.y, tilt), 0, -104 * size + pose.shrug * 0.4 + pose.tip * 3);
    this.#hairSwing.follow(place + head.x, seconds);
    this.#head.place(head, size, size, pose.turn * 5);
    this.#hair.place(head, size, size, this.#hairSwing.value - tilt * 0.8 - pose.turn * 6);
    this.#face.draw(pose, words, life, head);
    mouth.on(head, pose.turn * 24 * size, 73 * size);
    hat.on(head, 0, -112 * size);
  }

  #drawArm(arm: Arm, pose: PersonPose, { words, life, seconds, place }: Moment): void {
    const build = this.#build;
    const spine = this.#spine;
    const { side } = arm;
    const isRight = side > 0;
    const joint = shoulderOf(build);
    const width = side * joint.x * (1 - 0.4 * pose.side);
    const lift = pose.shrug + life.breath * 1.4;
    spine.at(joint.y + 4);
    if (isRight) this.#armSwing.follow(place + spine.x, seconds);
    const x = spine.x + spine.ax * width + spine.ay * lift;
    const y = spine.y + spine.ay * width - spine.ax * lift;

    const hang = this.#armSwing.value * 0.25 - this.bones.neck.angle * 0.45;
    const [up, fore, wrist, atFace] = isRight
      ? [pose.upR, pose.foreR, pose.wristR, pose.faceR]
      : [pose.upL, pose.foreL, pose.wristL, pose.faceL];
    const bend = { up: side * up + hang, fore: side * fore, wrist: side * wrist };
    const hand = isRight ? "handR" : "handL";
    const holds = this.holds && this.#grips(arm);
    const target = this.#targets[hand];
    // A hand that holds an object doesn't touch the face.
    const touch = holds ? 0 : atFace;
    if (target) arm.grasp(x, y, bend, target);
    else if (touch) {
      const [outwards, down] = SPOTS[isRight ? words.spotR : words.spotL] ?? SPOTS.cheek;
      arm.reach(x, y, bend, SPOT.on(this.bones.head, side * outwards * build.head, down * build.head), touch, side);
    } else arm.bend(x, y, bend);
    this.bones[hand].on(arm.wrist, 0, FIST);

    const isHigh = Math.abs(up) > 122 || touch > 0.35;
    const depth = target ? NEAR : isHigh ? TOP : isRight && pose.side > 0.5 ? FAR : NEAR;
    arm.draw(
      depth,
      words[hand] || "relax",
      clamp(build.thick * 1.16, 1.04, 1.5),
      holds ? this.#held(arm, place, seconds) : null,
    );
  }

  #held(arm: Arm, place: number, seconds: number): Held {
    this.#thingSwing.follow(place + arm.wrist.x, seconds);
    return { swing: this.#thingSwing.value, hangs: this.data.hangs };
  }
}

import { assets } from "#engine/assets";
import { PICTURE } from "#engine/draw";
import { Color } from "#engine/math";
import type { Node } from "#engine/node";
import { type Material, Mesh, type Shape, Texture3D } from "#engine/space";
import { gradeOf } from "../../../assets/main/models/grades";
import { Inside } from "../../../assets/main/models/stones/inside";
import { KINDS, TRACE } from "../../../assets/main/models/stones/kinds";
import { textureOf } from "../../../assets/main/models/textures";
import { Fw } from "../../../framework";
import type { StoneConf } from "../../mine-level-generator";
import { CutFace, d3TexDir } from "../../names";

export const FACES = { left: "xiao_jiemianB", big: "da_jiemianB", right: "xiao_jiemianC" };
const TRACES = { left: "SThalfB", right: "SThalfC" };

export type Cut = keyof typeof FACES;

/** The three sawn faces of a stone. Each is created when it is cut. */
export class StoneFaces {
  readonly #materials: Material[];
  readonly #unpainted: (() => void)[] = [];

  constructor(
    private readonly stone: Node,
    { mesh, lv, cutLeft, cutCenter, cutRight }: StoneConf,
    seed: number,
  ) {
    const rock = Fw.d3.createMaterial(`${mesh}_JM`)!;
    const jade = lv > 0 ? jadeOf(lv, () => stone.isValid) : rock;
    const shows = { left: cutLeft, big: cutCenter, right: cutRight };
    for (const cut of ["left", "big", "right"] as const)
      this.#part(FACES[cut]).getComponent(Mesh)!.material = shows[cut] === CutFace.yes ? jade : rock;
    for (const end of ["left", "right"] as const) this.#part(TRACES[end]).active = shows[end] === CutFace.half;

    const materials = new Set(
      [...Object.values(FACES), ...Object.values(TRACES)].map((name) => {
        this.#part(name).visible = false;
        return this.#part(name).getComponent(Mesh)!.material!;
      }),
    );
    this.#materials = [...materials];
    for (const material of materials) {
      const kind = material === rock ? KINDS[0] : material === jade ? KINDS[lv] : TRACE;
      const inside = new Inside(seed, kind);
      material.set({ uniforms: inside.uniforms });
      this.#unpainted.push(() => material.set({ uniforms: { pattern: inside.pattern } }));
    }
  }

  /** Creates the pattern of one material. Call it in several frames before a cut, since each takes a few milliseconds. */
  paintNext(): void {
    this.#unpainted.pop()?.();
  }

  get shapes(): Record<Cut, Shape> {
    const shapeOf = (cut: Cut) => this.#part(FACES[cut]).getComponent(Mesh)!.shape!;
    return { left: shapeOf("left"), big: shapeOf("big"), right: shapeOf("right") };
  }

  /** Returns the new face, which is still covered with slurry. */
  layBare(cut: Cut): Node {
    while (this.#unpainted.length > 0) this.paintNext();
    this.show(0, 0);
    if (cut !== "big") this.#part(TRACES[cut]).visible = true;
    return Object.assign(this.#part(FACES[cut]), { visible: true });
  }

  /** `rinsed` goes from 0 for a freshly sawn face to 1 when it has been washed. */
  show(rinsed: number, seconds: number): void {
    for (const material of this.#materials) material.set({ uniforms: { rinsed, glimmer: seconds } });
  }

  #part(name: string): Node {
    return Fw.d3.findChild(this.stone, name)!;
  }
}

/** Has the plain colour of the grade until its picture is there. */
function jadeOf(level: number, isShown: () => boolean): Material {
  const { body, clear } = gradeOf(level);
  const { r, g, b } = Color.from(body);
  const jade = Fw.d3
    .createMaterial("YS")!
    .set({ map: new Texture3D(1, 1, Uint8Array.of(r, g, b, 255)), uniforms: { clear } });
  assets
    .loadShown(PICTURE, `${d3TexDir}Lv${level}.jpg`, isShown)
    .then((picture) => picture && jade.set({ map: textureOf(picture, { repeats: true }) }));
  return jade;
}

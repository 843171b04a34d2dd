import type { Camera, Material, Mesh, Scene, WebGLRenderer } from "three";
import { clock, loop } from "../../time";
import { nextRehearsal } from "./rehearsal";
import type { Scene3D } from "./scene";

/** A shader program of three.js. It is missing in the type definitions. */
interface Program {
  program: WebGLProgram;
  isReady(): boolean;
}

/** The internal data of three.js for a material. */
interface Kept {
  currentProgram?: Program;
  /** Undefined until the program is used for the first time, which waits for the compiler. */
  uniformsList?: unknown;
}

/** How long each model gets if the browser can't report when a program is linked. */
const FRAMES_TO_LINK = 30;
/** After this time a scene is drawn in any case. */
const MAX_MS = 5000;

interface Linking {
  materials: Material[];
  frames: number;
  done(): void;
}

/** Compiles shaders in advance without delaying frames, and detects errors in them. */
export class Programs {
  #linking: Linking[] = [];
  readonly #linked = new WeakSet<Program>();
  /** The scenes that were asked for, with what they need before they can be drawn. It is null once they are. */
  readonly #scenes = new WeakMap<Scene3D, { materials: Material[]; latest: number } | null>();

  constructor(private readonly renderer: WebGLRenderer) {
    // Otherwise three.js reads three logs when a program is used for the first time, and each waits for the compiler.
    renderer.debug.checkShaderErrors = false;
  }

  /**
   * Whether the shaders of a new scene are linked. Until then the scene is frozen, so that it starts in the first frame
   * that shows it, and the 2D nodes above it go on. Simulated time doesn't wait for the compiler.
   */
  canDraw(scene: Scene3D, stage: Scene, eye: Camera): boolean {
    let opening = this.#scenes.get(scene);
    if (opening === null) return true;
    if (!opening) {
      const materials = loop.isRunning && this.#canTell ? [...this.renderer.compile(stage, eye)] : [];
      opening = { materials, latest: clock.now + MAX_MS };
      this.#scenes.set(scene, opening);
      scene.freeze();
    }
    if (!opening.materials.every(this.#isLinked) && clock.now < opening.latest) return false;
    this.#scenes.set(scene, null);
    scene.thaw();
    return true;
  }

  /** Called after each frame. */
  update(scene: Scene3D, stage: Scene, eye: Camera): void {
    const next = nextRehearsal(scene);
    if (next) {
      const materials = next.things.flatMap((thing) => [...this.renderer.compile(thing, eye, stage)]);
      this.#linking.push({ materials, frames: 0, done: next.done });
    }
    if (this.#linking.length > 0) this.#tellWhoIsReady();
    if (!this.renderer.debug.checkShaderErrors) this.#lookForFailures(stage);
  }

  #tellWhoIsReady(): void {
    const ready = this.#linking.filter((each) =>
      this.#canTell ? each.materials.every(this.#isLinked) : ++each.frames > FRAMES_TO_LINK,
    );
    this.#linking = this.#linking.filter((each) => !ready.includes(each));
    for (const { done } of ready) done();
  }

  get #canTell(): boolean {
    return this.renderer.extensions.has("KHR_parallel_shader_compile");
  }

  readonly #isLinked = (material: Material): boolean => this.#kept(material).currentProgram?.isReady() ?? true;

  #kept(material: Material): Kept {
    return this.renderer.properties.get(material) as Kept;
  }

  /**
   * Only checks programs that were already used, because others may still be compiling. After a failure, everything is
   * compiled again, and three.js logs the messages of the compiler.
   */
  #lookForFailures(stage: Scene): void {
    const gl = this.renderer.getContext();
    for (const thing of stage.children) {
      const { material } = thing as Mesh;
      if (!material) continue;
      const { currentProgram: program, uniformsList } = this.#kept(material as Material);
      if (!program || !uniformsList || this.#linked.has(program)) continue;
      this.#linked.add(program);
      if (gl.getProgramParameter(program.program, gl.LINK_STATUS) || gl.isContextLost()) continue;
      this.renderer.debug.checkShaderErrors = true;
      stage.traverse((each) => "material" in each && (each.material as Material).dispose());
      return;
    }
  }
}

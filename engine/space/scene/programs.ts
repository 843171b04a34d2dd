import type { Camera, Material, Mesh, Scene, WebGLRenderer } from "three";
import { nextRehearsal } from "./rehearsal";
import type { Scene3D } from "./scene";

/** What a program of three.js returns, though its types don't tell. */
interface Program {
  program: WebGLProgram;
  isReady(): boolean;
}

/** What three.js keeps of a material. */
interface Kept {
  currentProgram?: Program;
  /** None until the program's first use, which waits for it. */
  uniformsList?: unknown;
}

/** Given to each model where the browser can't tell when a program is linked. */
const FRAMES_TO_LINK = 30;

interface Linking {
  materials: Material[];
  frames: number;
  done(): void;
}

/** Has programs linked ahead while frames go on, and finds out which have failed. */
export class Programs {
  #linking: Linking[] = [];
  readonly #linked = new WeakSet<Program>();

  constructor(private readonly renderer: WebGLRenderer) {
    // At a program's first use, three.js would ask for three logs. Each waits for the compiler, in every build.
    renderer.debug.checkShaderErrors = false;
  }

  /** After each frame. */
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
    const canTell = this.renderer.extensions.has("KHR_parallel_shader_compile");
    const isLinked = (material: Material) => this.#kept(material).currentProgram?.isReady() ?? true;
    const ready = this.#linking.filter((each) =>
      canTell ? each.materials.every(isLinked) : ++each.frames > FRAMES_TO_LINK,
    );
    this.#linking = this.#linking.filter((each) => !ready.includes(each));
    for (const { done } of ready) done();
  }

  #kept(material: Material): Kept {
    return this.renderer.properties.get(material) as Kept;
  }

  /** Asks only about programs that are in use: any other would have to be waited for. After a failure all is compiled anew, and three.js logs what the compiler says. */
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

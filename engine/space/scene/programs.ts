import type { Camera, Material, Scene, WebGLRenderer } from "three";
import { nextRehearsal } from "./rehearsal";
import type { Scene3D } from "./scene";

/** What a program of three.js answers, though its types don't tell. */
interface Program {
  program: WebGLProgram;
  /** Without a wait, where the browser compiles side by side; elsewhere always true. */
  isReady(): boolean;
}

interface Linking {
  materials: Material[];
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
      this.#linking.push({ materials, done: next.done });
    }
    if (this.#linking.length > 0) this.#tellWhoIsReady();
    if (!this.renderer.debug.checkShaderErrors) this.#lookForFailures(stage);
  }

  #tellWhoIsReady(): void {
    const { properties } = this.renderer;
    const isReady = (material: Material) =>
      (properties.get(material) as { currentProgram?: Program }).currentProgram?.isReady() ?? true;
    const ready = this.#linking.filter(({ materials }) => materials.every(isReady));
    this.#linking = this.#linking.filter((each) => !ready.includes(each));
    for (const { done } of ready) done();
  }

  /** After a failure all is compiled anew, and three.js logs what the compiler says. */
  #lookForFailures(stage: Scene): void {
    const gl = this.renderer.getContext();
    for (const program of (this.renderer.info.programs ?? []) as unknown as Program[]) {
      if (this.#linked.has(program) || !program.isReady()) continue;
      this.#linked.add(program);
      if (gl.getProgramParameter(program.program, gl.LINK_STATUS) || gl.isContextLost()) continue;
      this.renderer.debug.checkShaderErrors = true;
      stage.traverse((thing) => "material" in thing && (thing.material as Material).dispose());
      return;
    }
  }
}

import { Component } from "#engine/node";
import { type Hooks, type Material, Mesh } from "#engine/space";

export const LIMELIGHT_UNIFORMS = { dusk: 0, rays: 0, raysTurn: 0, spotX: 0, spotY: 0 };

/**
 * For the surfaces of the room. `seen` is where a point appears in the plane of the work, so that the spotlight has the
 * same outline on all surfaces.
 */
export const LIMELIGHT: Hooks = {
  declare: "varying vec3 fromEye, eye;",
  placed: "eye = cameraPosition; fromEye = (modelMatrix * vec4(position, 1.0)).xyz - eye;",
  final: /* glsl */ `
    if (dusk > 0.0) {
      vec2 seen = eye.xy - fromEye.xy * eye.z / fromEye.z - vec2(spotX, spotY);
      float fromSpot = length(seen * vec2(1.0, 0.8));
      float wedge = smoothstep(0.0, 0.12, sin(atan(seen.y, seen.x) * 14.0 + raysTurn));
      float pool = 1.0 - smoothstep(0.3, 3.2, fromSpot);
      float beam = wedge * (1.0 - smoothstep(0.0, 0.01 + 2.8 * rays, fromSpot)) * smoothstep(0.0, 0.6, fromSpot);
      outgoingLight *= mix(vec3(1.0), vec3(0.62, 0.80, 1.0), dusk * (1.0 - pool));
      outgoingLight = mix(outgoingLight, vec3(1.0), 0.55 * beam * min(1.0, rays));
    }`,
};

/** Dims the daylight except around one spot, and adds rays behind a prize. All numbers can be tweened. */
export class Limelight extends Component {
  /** From 0 (normal light) to 1 (spotlight). */
  dusk = 0;
  /** From 0 to 1: length of the rays around the spot. */
  rays = 0;
  spotX = 0;
  spotY = 1.5;

  #raysTurn = 0;
  #materials: Material[] = [];

  override onLoad(): void {
    this.#materials = this.node.getComponentsInChildren(Mesh).map(({ material }) => material!);
  }

  override lateUpdate(dt: number): void {
    this.#raysTurn = (this.#raysTurn + 4 * dt) % (2 * Math.PI);
    for (const material of this.#materials) {
      material.setFloat("dusk", this.dusk);
      material.setFloat("rays", this.rays);
      material.setFloat("raysTurn", this.#raysTurn);
      material.setFloat("spotX", this.spotX);
      material.setFloat("spotY", this.spotY);
    }
  }
}

import { Vec3 } from "#engine/math";
import { BoxCollider, Camera3D, holder, Light, Particles, Scene3D } from "#engine/space";
import { MOTES } from "../effects";
import { glow, glowing } from "../glow";
import { ROOM } from "../room";
import { needsTextures } from "../textures";
import { cloth } from "./cloth";
import { lamp } from "./lamp";
import { shelf } from "./shelf";
import { NIGHT, Staging } from "./staging";

/**
 * A warm glow behind the object in the hand, and slowly rotating rays behind a finished carving, or behind an opened
 * stone. Those of a stone start green, as if its jade sent them out.
 */
const HAZE = /* glsl */ `
  float far = length(at), turn = atan(at.y, at.x) + breath * .22, beam = .5 + .5 * sin(turn * 14.) * sin(turn * 5. + breath * .6);
  light = vec3(.2, .095, .04) * warmth * pow(max(0., 1. - length(at - vec2(-.05, .14))), 2.);
  float rays = smoothstep(.25, .95, beam) * smoothstep(.08, .38, far) * .62 + mix(.1, .26, smoothstep(.05, .35, far));
  vec3 ray = mix(vec3(1., .5, .14), vec3(.1, .78, .4), raw * smoothstep(.72, .3, far));
  light += ray * beams * rays * pow(max(0., 1. - far / (.01 + beams)), 1.8);
  light += (fract(sin(dot(gl_FragCoord.xy, vec2(12.9, 78.2))) * 437.5) - .5) / 255.;
  light *= smoothstep(-.33, -.12, at.y);`;

const SHADOW = { size: 768, blur: 3, bias: -0.0004, normalBias: 0.002, near: 0.2, far: 3.5 };

/** The 3D scene behind every step. The shelf is at z 0, the object that the player works on at z 1. */
function workshop(): Scene3D {
  const eye = holder("MainCamera", Camera3D, { near: 0.05, far: 6 }, { at: [0, 0, 1.5] });
  eye.addChild(lamp());
  const scene = new Scene3D(
    { background: NIGHT, environment: ROOM, toneMapping: "filmic" },
    eye,
    holder("movePanel", BoxCollider, { size: new Vec3(8, 8, 0.0001) }, { at: [0, 0, 1], active: false }),
    holder("DirectionalLight", Light, { color: "#a9c4ff", intensity: 1.2 }, { at: [0.5, 0.4, 0.2], lookAt: [0, 0, 0] }),
    holder("lamplight", Light, { kind: "spot", color: "#ffd8ab", intensity: 6, decay: 0, shadow: SHADOW }),
    holder("bounce", Light, { kind: "sky", color: "#000000", ground: "#b8a498", intensity: 0.9 }),
    holder("jadelight", Light, { kind: "point", color: "#3dffa6", range: 0.6, decay: 1.4 }, { at: [0, -0.1, 0.56] }),
    holder("sparklight", Light, { kind: "point", color: "#ff8a36", range: 0.4, decay: 1 }),
    holder("motes", Particles, { effect: MOTES, playsOnEnable: true }, { at: [0, 0.08, 0.85] }),
    cloth(),
    shelf(),
    glow("haze", glowing(HAZE, { warmth: 0, beams: 0, raw: 0, breath: 0 }), { at: [0, 0, 0.2], scale: 1.6 }),
  );
  scene.addComponent(Staging);
  return scene;
}

export const WORKSHOP = { needs: needsTextures("rosewood.jpg"), create: workshop };

import { tile } from "#tools/tile";
import { assets } from "../../assets";
import type { Touch } from "../../input";
import { middle, picture } from "../../layout";
import { Color, type Point, Vec2 } from "../../math";
import { Node, scenes } from "../../node";
import { Camera, Canvas, Frame, Mask, PICTURE, RenderTexture, ShaderLook, ShaderProgram, Sprite } from "..";
import { shelf } from "./shelf";

const [LAND, STARS] = [1 << 20, 1 << 21];

export const cameras = tile("Cameras and layers", async ({ add }) => {
  const views = {
    "both layers": { layers: LAND | STARS },
    "the land": { layers: LAND },
    "the stars": { layers: STARS },
    closer: { halfHeight: 50 },
    "far, on blue": { halfHeight: 200, clearColor: Color.from("#1d3f7a") },
    turned: {},
  };
  const all = await add(shelf(Object.fromEntries(Object.keys(views).map((name) => [name, [picture("view", null)]]))));
  const world = await add(
    picture("land", "draw://sunset", { ...middle(0, 0), layer: LAND }, [
      picture("star", "draw://star", { ...middle(130, 60, 50), tint: "#ffc83d", layer: STARS }),
    ]),
  );
  const far = scenes.current.addChild(new Node("far"));
  far.addComponent(Canvas, { fitsScreen: false });
  far.setPosition(-800_000, -110_000);
  far.addChild(world).setPosition(0, 0);
  for (const [name, view] of Object.entries(views)) {
    const target = new RenderTexture(200, 200);
    far.addChild(new Node(name)).addComponent(Camera, { halfHeight: 100, target, ...view });
    all.getChildByPath(`${name}/view`)!.getComponent(Sprite)!.frame = new Frame(target);
  }
  far.getChildByName("turned")!.angle = 30;
});

const SOFTEN = new ShaderProgram(`uniform sampler2D uSharp;
void main() {
  finalColor = vec4(0.);
  for (float i = .5; i < 32.; i++)
    finalColor += texture(uSharp, vUV + .05 * sqrt(i / 32.) * vec2(cos(i * 2.4), sin(i * 2.4))) / 32.;
}`);

const EMBOSS = new ShaderProgram(`uniform sampler2D uHeight;
float height(vec2 step) { return texture(uHeight, vUV + step * .01).a; }
void main() {
  vec2 slope = vec2(height(vec2(-1, 0)) - height(vec2(1, 0)), height(vec2(0, -1)) - height(vec2(0, 1)));
  float light = dot(vTurn.xy * slope.x + vTurn.zw * slope.y, vec2(-1.4));
  finalColor = vec4(vec3(.16, .62, .4) + light, 1.) * smoothstep(.1, .16, height(vec2(0))) * vAlpha;
}`);

export const painting = tile("Painting into a texture", async ({ add, button }) => {
  const [paint, soft] = [new RenderTexture(256, 256), new RenderTexture(128, 128)];
  const view = (name: string) => picture(name, null, middle(100, 100, 200, 200));
  const all = await add(
    shelf({
      "paint here": [view("paint")],
      "as a mask": [picture("mask", null, { w: 200, h: 200 }, [picture("sunset", "draw://sunset")])],
      softened: [view("soft")],
      "own shader": [view("relief")],
      "its light stays": [view("turned")],
    }),
  );
  const find = (name: string) => [...all.walk()].find((node) => node.name === name)!;
  for (const [name, texture] of Object.entries({ paint, mask: paint, soft }))
    find(name).getComponent(Sprite)!.frame = new Frame(texture);
  find("mask").addComponent(Mask);
  for (const name of ["relief", "turned"])
    find(name).addComponent(ShaderLook, { program: EMBOSS, uniforms: { uHeight: soft } });
  find("turned").angle = 180;

  const brush = new Node();
  brush.addComponent(Sprite, { frame: await assets.load(PICTURE, "draw://brush") });
  brush.setSize(36, 36);
  const stroke = (from: Point, to: Point) => {
    for (let share = 0; share <= 1; share += 1 / 16) {
      brush.position = Vec2.from(from).lerp(to, share);
      paint.draw(brush, find("paint"));
    }
    soft.shade(SOFTEN, { uSharp: paint });
  };
  find("paint").on("touch-move", ({ location, delta }: Touch) =>
    stroke(find("paint").toLocal(location.minus(delta)), find("paint").toLocal(location)),
  );
  stroke({ x: -60, y: 70 }, { x: -60, y: -30 });
  stroke({ x: -60, y: -30 }, { x: 20, y: -30 });
  button("Another stroke", () => stroke({ x: 0, y: 60 }, { x: 70, y: -70 }));
});

import type { PersonBuild } from "#engine/figures";
import type { Wear } from "./clothes";
import { at, clipped, draw, fill, flow, form, skinShade } from "./paint";

/** The body height for which clothes are drawn. */
const DRAWN_HIGH = 256;

/** The hip is at 0, 0. */
export function trunk(build: PersonBuild, wear: Wear, skin: string): string {
  const { shoulders, chest, waist, hips, neck, trunk: high } = build;
  const right = [
    [30, -256],
    [shoulders * 0.82, -238],
    [shoulders + 6, -204],
    [chest, -150],
    [waist, -84],
    [hips, -20],
    [hips + 4, 16],
  ];
  const left = right.map(([x, y]) => [-x, y]).reverse();
  const border = flow([...right, [0, 20], ...left], true, 0.16);
  const throat = form(`M-23,${-310 - neck}H23L28,-236Q0,-214 -28,-236Z`, skin, {
    sh: 0,
    inside: fill(`M-34,-330H34V${-268 - neck}Q0,${-244 - neck} -34,${-272 - neck}Z`, skinShade(skin)),
  });
  const body = form(border, wear.base, { inside: wear.inside });
  // The shading of the body is covered by the clothes, so they get their own.
  const shadow = fill(`${border}M-400,-400V200H400V-400Z`, "#5a2a6e", {
    fillRule: "evenodd",
    opacity: 0.26,
    transform: "translate(-11 -7)",
  });
  const dressed = { ink: body.ink, body: body.body + clipped(border, shadow) };
  return at(0, 0, draw(throat, dressed, ...(wear.over ?? [])), 0, 1, high / DRAWN_HIGH);
}

import { box, clipped, define, fill, filter, lamp, moved, stopsOf } from "#art/kit";
import { Color } from "#engine/math";
import { RED_AS_HEIGHT } from "./materials";

/** Colours of each wood, from the dark pores to the bright grain. */
const WOODS = {
  ebony: ["#0d0806", "#1f130d", "#301e15", "#45301f"],
  walnut: ["#1d0e07", "#402112", "#5f351d", "#834f2c"],
  mahogany: ["#260d06", "#46190c", "#69290f", "#86411e"],
  elm: ["#3a1d0e", "#6b3a1c", "#8f5529", "#b67838"],
};

export interface Grain {
  kind?: keyof typeof WOODS;
  seed: number;
  /** Distance of the growth rings. */
  ring: number;
  /** Frequency and height of the fibres. */
  fibre?: number;
  relief?: number;
  /** The grain runs vertically instead of horizontally. */
  upright?: boolean;
}

/**
 * A board. Its growth rings are stripes distorted by low-frequency noise, its fibres stretched noise. Both affect
 * colour and
 * height.
 */
export function wood(x: number, y: number, width: number, height: number, grain: Grain): string {
  const { kind = "walnut", seed, ring, fibre = 0.2, relief = 1.6, upright = false } = grain;
  const alongAcross = (along: number, across: number) => (upright ? `${across} ${along}` : `${along} ${across}`);
  const [xChannel, yChannel] = upright ? "RG" : "GR";
  // Space for the distortion. The rasteriser aborts if the filter region is more than twice as large as the drawing.
  const room = ring * 5;
  const [wide, high] = [width + 2 * room, height + 2 * room];
  const years = define(
    "linearGradient",
    `gradientUnits="userSpaceOnUse" x2="${upright ? ring : 0}" y2="${upright ? 0 : ring}" spreadMethod="repeat"`,
    stopsOf("#fff #999@.6 #000@.92 #fff"),
  );
  const grown = filter(
    `<feTurbulence type="fractalNoise" baseFrequency="${alongAcross(0.0016, 0.009)}" numOctaves="2" seed="${seed}" result="slow"/>
    <feDisplacementMap in="SourceGraphic" in2="slow" scale="${ring * 10}" xChannelSelector="${xChannel}" yChannelSelector="${yChannel}"/>
    <feGaussianBlur stdDeviation="${alongAcross(4, 0.9)}" result="rings"/>
    <feTurbulence type="fractalNoise" baseFrequency="${alongAcross(0.005, fibre)}" numOctaves="4" seed="${seed + 5}"/>
    <feColorMatrix values="1.5 0 0 0 -.25 1.5 0 0 0 -.25 1.5 0 0 0 -.25 0 0 0 0 1" result="fibres"/>
    <feComposite in="rings" in2="fibres" operator="arithmetic" k2=".36" k3=".6" k4="-.02" result="tone"/>
    <feComponentTransfer result="colour">${toneToColour(WOODS[kind])}</feComponentTransfer>
    <feOffset in="tone"/>${RED_AS_HEIGHT}
    <feDiffuseLighting surfaceScale="${relief}" diffuseConstant="1.18" lighting-color="#fff">${lamp(58)}</feDiffuseLighting>
    <feComposite in2="colour" operator="arithmetic" k1="1"/>`,
  );
  const board = box(0, 0, width, height);
  return moved(
    x,
    y,
    clipped(board, fill(board, WOODS[kind][0]), fill(box(-room, -room, wide, high), years, { filter: grown })),
  );
}

function toneToColour(colours: string[]): string {
  const table = (channel: "r" | "g" | "b") => colours.map((colour) => Color.from(colour)[channel] / 255).join(" ");
  return (["r", "g", "b"] as const)
    .map((channel) => `<feFunc${channel.toUpperCase()} type="table" tableValues="${table(channel)}"/>`)
    .join("");
}

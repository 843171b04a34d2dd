import { blob, curve, mirrored, oval, stalk, symmetric, turned } from "#art/kit";
import type { Carving, Form } from "./carving";

const bothSides = (line: number[]) => mirrored(curve(line));

/** A laughing Buddha with his hands on his knees. */
export function buddha(): Carving {
  const forms: Record<string, Form> = {
    robe: [symmetric([0, -30, 34, -30, 58, -18, 72, 8, 78, 36, 92, 56, 88, 76, 60, 84, 0, 86]), 13, 14],
    arms: [mirrored(stalk([58, -8, 13, 70, 22, 14, 64, 48, 10])), 9, 12, 9],
    knees: [mirrored(oval(58, 66, 30, 15)), 10, 13, 10],
    belly: [oval(0, 32, 47, 42), 22, 40, 9],
    chest: [mirrored(oval(19, -15, 21, 14)), 9, 14, 11],
    ears: [mirrored(blob([33, -70, 41, -68, 42, -52, 40, -36, 34, -33, 30, -44])), 8, 5, 6],
    head: [symmetric([0, -95, 20, -91, 32, -76, 35, -56, 30, -38, 14, -28, 0, -26]), 20, 26, 8],
    cheeks: [mirrored(oval(18, -48, 11, 9)), 7, 9, 21],
    nose: [oval(0, -53, 7, 5.5), 7, 5, 26],
    hands: [mirrored(oval(64, 50, 10, 7)), 6, 6, 18],
  };
  return {
    forms: Object.values(forms),
    cuts: [
      [bothSides([8, -63, 15, -67, 23, -62]), 2.6, 4.5],
      [bothSides([7, -73, 15, -77, 24, -72]), 1.8, 2.4],
      [curve([-17, -43, -8, -36, 0, -34.5, 8, -36, 17, -43]), 3, 5],
      [oval(0, 38, 3), 3, 5],
      [bothSides([40, -26, 50, 0, 50, 26, 40, 56]), 2.4, 4],
      [bothSides([34, -6, 20, 2, 6, -4]), 2, 3],
      [bothSides([36, 66, 54, 58, 76, 62]), 2, 3],
      [bothSides([36, -62, 38, -52, 36, -42]), 1.8, 2.4],
      [oval(0, -84, 1.6), 2, 2],
    ],
  };
}

/** Petals further from the middle are lower and lean outwards. */
function lotus(): Form[] {
  const petal = blob([0, -25, 10, -8, 9, 9, 0, 15, -9, 9, -10, -8]);
  return [3, -3, 2, -2, 1, -1, 0].map((place) => {
    const far = Math.abs(place);
    return [turned(petal, place * 21, place * 18.5, 78 - far * 2.6, 1.2), 9, 9, 11 - far * 2.2];
  });
}

/** Guanyin on a lotus in front of her halo, with a vase in her hands. */
export function guanyin(): Carving {
  const veil = [0, -96, 7, -90, 10, -80, 20, -68, 25, -50, 24, -34];
  const forms: Record<string, Form> = {
    halo: [oval(0, -52, 41), 8, 5],
    seat: [symmetric([0, 62, 30, 62, 50, 64, 50, 78, 34, 90, 0, 94]), 5, 9],
    robe: [symmetric([...veil, 34, -18, 42, 0, 44, 20, 54, 38, 60, 54, 48, 62, 0, 64]), 14, 13, 4],
    knees: [symmetric([0, 34, 30, 36, 50, 46, 54, 55, 42, 60, 0, 60]), 8, 11, 17],
    sleeves: [mirrored(stalk([29, -10, 8, 36, 10, 10, 26, 26, 9, 8, 22, 6])), 9, 9, 17],
    face: [symmetric([0, -68, 13, -62, 16, -48, 12, -34, 0, -27]), 12, 13, 16],
    hair: [symmetric([0, -88, 7, -80, 17, -66, 12, -66, 0, -70]), 7, 6, 22],
    vase: [blob([0, -6, 5, 2, 3, 8, 8, 18, 0, 27, -8, 18, -3, 8, -5, 2]), 9, 6, 24],
  };
  return {
    forms: [...Object.values(forms), ...lotus()],
    cuts: [
      [bothSides([4, -49, 8, -47, 12, -50]), 1.8, 3],
      [curve([0, -50, 1, -43, -2, -41]), 1.3, 1.6],
      [curve([-4, -36, 0, -34.5, 4, -36]), 1.8, 2.6],
      [bothSides([18, -64, 20, -44, 18, -28, 26, -12]), 2.2, 3.6],
      [bothSides([4, -24, 12, -12, 10, -2]), 2, 2.6],
      [bothSides([14, 40, 34, 44, 50, 54]), 2.2, 3],
      [bothSides([8, 48, 26, 52, 38, 60]), 2, 2.6],
      [oval(0, -52, 35), 1.6, 2],
      [oval(0, -76, 3.5), 1.6, 2],
    ],
  };
}

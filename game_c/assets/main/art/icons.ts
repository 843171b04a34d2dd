/*
 * Draws the small symbols of the interface, each in its own fixed square that the picture recipes
 * scale by density. Most are built from the back to the front: a shadow or glow, a wide dark
 * stroke, a narrower bright one over it, then highlights. The part of the dark stroke that stays
 * visible is the outline.
 */
import { around, box, fill, group, linear, oval, polygon, radial, rimmed, shadow, starSpots, stroke } from "#art/kit";
import { BRASS, drawing, GOLD, SOOT } from "./materials";

const GOLD_RIM = "#6b3408";

const softShadow = (outline: string) => shadow(outline, "#000", { blur: 1.8, y: 3, opacity: 0.6 });

/** An old Chinese coin with a square hole. */
export function coin(): string {
  const metal = radial("#fff3c2 #f6c65a@.35 #c5822a@.75 #7a4514", [0.36, 0.28, 0.8]);
  // The square is part of the same outline as the disc, and the even-odd rule leaves it open. The
  // strokes after it only decorate the two edges.
  return drawing(
    64,
    64,
    softShadow(oval(32, 31, 27)),
    fill(oval(32, 31, 27) + box(24, 23, 16, 16), metal, { fillRule: "evenodd" }),
    stroke(oval(32, 31, 25), linear("#fff0b8 #b8731f"), 4),
    stroke(oval(32, 31, 22.2), "#7a4514", 1.4, { opacity: 0.7 }),
    stroke(box(22.5, 21.5, 19, 19), "#ffe9a8", 3, { strokeLinejoin: "miter" }),
    stroke("M24 39V23h16", "#6b3c10", 1.4),
    stroke("M13 22A21 21 0 0 1 30 9", "#fff", 3, { opacity: 0.8 }),
  );
}

/** Ten gold facets. */
export function star(): string {
  const spots = starSpots(32, 33, 27, 13);
  // Each facet is a triangle from the centre to two neighbouring spots; the remainder joins the
  // last spot to the first. Light and dark facets alternate and are translucent, so the gold below
  // stays visible.
  const facets = spots.map((spot, i) => {
    const facet = polygon([[32, 33], spot, spots[(i + 1) % spots.length]]);
    return i % 2 ? fill(facet, "#fff", { opacity: 0.28 }) : fill(facet, "#7a3d08", { opacity: 0.22 });
  });
  return drawing(64, 64, softShadow(polygon(spots)), rimmed(polygon(spots), GOLD, GOLD_RIM, 5), facets);
}

/** The hollow in which a star appears. */
export function starBed(): string {
  // Has the centre of `star` but smaller radii, 25 and 12 instead of 27 and 13, so the star is the
  // larger of the two.
  const bed = polygon(starSpots(32, 33, 25, 12));
  return drawing(
    64,
    64,
    stroke(bed, "#000", 5, { opacity: 0.4, transform: "translate(0 -1)" }),
    stroke(bed, "#c08a50", 3.5, { fill: "#1c100a" }),
  );
}

export function sawBlade(): string {
  // The 16 teeth are 22.5 degrees apart. The first has its tip at 7.9 degrees and its notch at
  // 11.25, and the next tip is at 30.4, so one flank is steep and the other long.
  const teeth = Array.from({ length: 16 }, (_, i) => [
    around(32, 32, 29, (i + 0.35) * 22.5),
    around(32, 32, 23, (i + 0.5) * 22.5),
  ]);
  return drawing(
    64,
    64,
    rimmed(polygon(teeth.flat()), linear("#f4efe6 #8d867c@.5 #c9c2b6@.75 #6b655d"), "#1c140e", 3),
    stroke(oval(32, 32, 9), "#c68f45", 3, { fill: "#2a1a12" }),
  );
}

export function padlock(): string {
  const shackle = "M18 26v-7a10 10 0 0 1 20 0v7";
  // The body is painted after the shackle and starts at 24, so it hides the shackle's ends at 26.
  return drawing(
    56,
    56,
    stroke(shackle, SOOT, 9),
    stroke(shackle, BRASS, 5.5),
    stroke(box(11, 24, 34, 26, 6), SOOT, 2, { fill: BRASS }),
    fill("M28 33a4 4 0 0 1 2 7.4v4.6h-4v-4.6a4 4 0 0 1 2-7.4z", SOOT),
    stroke("M15 27.5h26", "#fff", 2, { opacity: 0.6 }),
  );
}

/** Shown on carvings that can be made now. */
export function plus(): string {
  const arms = "M28 14v28M14 28h28";
  return drawing(
    56,
    56,
    fill(oval(28, 28, 28), radial("#ffb64a@.3@.55 #ffb64a@1@0")),
    stroke(arms, "#5a2a08", 13),
    stroke(arms, linear("#fff6cf #ffc65a #e08a22"), 8),
  );
}

/** The symbol of the super mine. */
export function crown(): string {
  // The peaks are at (8, 20), (32, 12) and (56, 20). The balls are centred 2 above them and must
  // move with them.
  const body = "M8 20l12 12 12-20 12 20 12-12-5 32H13z";
  return drawing(
    64,
    64,
    softShadow(body),
    rimmed(body, GOLD, GOLD_RIM, 5),
    stroke("M14 44h36", "#8f5010", 3, { strokeLinecap: "butt" }),
    stroke(oval(8, 18, 4.5) + oval(32, 10, 5) + oval(56, 18, 4.5), GOLD_RIM, 2, { fill: "#fff2b8" }),
  );
}

/** Shown on buttons that play a rewarded video first. */
export function video(): string {
  return drawing(
    44,
    44,
    stroke(box(3, 8, 38, 28, 8), "#fff3d0", 3, { fill: "#3a1c0a" }),
    fill("M18 15.5v13l11-6.5z", "#fff3d0"),
  );
}

/** The hand of the guide. Its fingertip is near the top left corner. */
export function hand(): string {
  const outline =
    "M37 14c0-9 13-9 13 0v26c3-5 12-4 12 2 4-4 11-2 11 4 4-3 10-1 10 5v18c0 16-10 24-24 24-12 0-18-5-23-14L23 58c-4-8 5-13 10-7l4 5z";
  // The turn about the middle brings the fingertip from about (43, 7) to (27, 13). Whoever places
  // the hand relies on that spot.
  return drawing(
    96,
    96,
    group(
      { transform: "rotate(-24 48 48)" },
      shadow(outline, "#000", { blur: 3, x: 2, y: 5, opacity: 0.5 }),
      stroke(outline, "#5a2f12", 4, { fill: linear("#fff7e6 #ffe0b0") }),
      stroke("M50 43v11M62 46v9M73 50v7", "#d9a56c", 3),
    ),
  );
}

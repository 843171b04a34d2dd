import { ShaderProgram } from "#engine/draw";
import { jade } from "./jade-shader";
import { light } from "./light-shader";

/**
 * Draws a stone and its shadow in one call. Points range from -1 to 1 over the stone's frame, y down, in its rotation.
 */
export const STONE_PROGRAM = new ShaderProgram(`
uniform sampler2D uForm;    // slope of the polished body, distance to the outline
uniform sampler2D uRelief;  // slope and tone of the rough skin
uniform sampler2D uGrain;   // slope and tone of its grain
uniform sampler2D uClouds;  // deep clouds, near wisps, fine unrest
uniform sampler2D uWindows; // over the interior: open, the same blurred wide, clear of dust, how large the window is
uniform vec3 uSkins[10];    // two skins: four colours from hollow to crest, then the stain
uniform vec4 uSkin;         // roughness, gloss, gloss of the second skin, whether there is one
uniform vec4 uOffset;       // of the skin's pattern, of the clouds
uniform vec2 uSizes;        // of the frame and of the interior
uniform vec2 uShake;        // in the node's units
uniform float uOpened;      // whether any skin is off
uniform float uPeeled;      // 0 to 1: the rest of the skin comes off, from the upper left
uniform float uLoose;       // how strongly the remaining skin glints
uniform float uLift;        // 0 lies, 1 is carried
uniform float uSweep;       // where a light crosses it

${light}

const vec3 GREEN_LIGHT = vec3(.1, .8, .3);

vec2 slope(vec2 c) { c = c * 2. - 1.; return c / sqrt(max(.03, 1. - dot(c, c))); }
float alongSweep(vec2 p) { return dot(toScreen(p), vec2(.707)); }
float peeled(vec2 p) { return sat((uPeeled * 3. - 1.1 - alongSweep(p)) * 1.4); }
vec4 windows(vec2 p) { return textureLod(uWindows, p * .5 * uSizes.x / uSizes.y + .5, 0.); }

// Distance of a point from the outline, negative outside; decoded from the blue channel of uForm.
float depth(float blue) { float v = blue * 2. - 1.; return .08 * v / max(.02, 1. - abs(v)); }
float depthAt(vec2 p) { vec2 q = clamp(p, -.99, .99); return depth(textureLod(uForm, q * .5 + .5, 0.).b) - length(p - q); }

vec3 skin(int first, float tone) {
  tone = sat(tone) * 3.;
  int i = int(min(tone, 2.));
  return mix(uSkins[first + i], uSkins[first + i + 1], tone - float(i));
}
${jade}

// One long soft shadow, one short dark one where the stone stands; a carried stone has only the long one, farther away.
vec4 shadow(vec2 p) {
  float far = depthAt(p - toStone(vec2(.12, .17) * (1. + .6 * uLift))), close = depthAt(p - toStone(vec2(.02, .045)));
  float dark = 1. - (1. - .62 * smoothstep(-.13, .13, far)) * (1. - .65 * (1. - uLift) * smoothstep(-.05, .05, close));
  vec3 colour = vec3(.07, .027, .012) * dark;
  if (uPeeled > 0.) {
    // Light that passes through green jade tints the shadow.
    vec2 from = (p - toStone(vec2(.12, .17))) * .8;
    colour += vec3(0., .1, .045) * contentsAround(from).a * peeled(from) * smoothstep(-.04, .13, far) * smoothstep(.07, -.04, close);
  }
  return vec4(colour, dark);
}

void main() {
  vec2 p = (vPlace - uShake) * 2. / uSizes.x;
  vec2 pixel = vec2(length(dFdx(p)), length(dFdy(p)));
  vec3 form = texture(uForm, p * .5 + .5).rgb;
  float inside = depth(form.b) - max(0., max(abs(p.x), abs(p.y)) - 1.), cover = sat(inside / pixel.x + .5);
  vec4 under = cover < 1. ? shadow(p) : vec4(0.);
  // Returns early only three pixels outside the outline: nearer pixels are needed for the derivatives of their
  // neighbours.
  if (inside < -3. * pixel.x) { finalColor = under * vAlpha; return; }

  vec3 relief = texture(uRelief, p * .5 + .5).rgb, unrest = texture(uClouds, p * .5 + uOffset.yx).rgb;
  vec2 sand = p * (1.2 - .2 * smoothstep(0., .3, inside)) + uOffset.xy; // denser where the surface turns away
  vec3 grain = texture(uGrain, sand, -.7).rgb, dust = texture(uGrain, sand * 2.7 + .3, -.5).rgb;
  vec2 bend = slope(form.rg), grainSlope = (slope(grain.rg) * 1.25 + slope(dust.rg) * .6) * uSkin.x;
  float tone = .47 + (relief.b - .5) * 1.15 + (grain.b - .5) * 1.1 + (dust.b - .5) * .4;

  // The open window. Hollows of the skin break first, ridges last; a ledge of freshly broken skin surrounds it.
  float open = -1., ledge = 0., narrow = 0., shade = 1.;
  vec4 window = vec4(0.);
  vec2 down = vec2(0.);
  if (uOpened > 0.) {
    float gone = peeled(p);
    vec2 flakes = vec2(texture(uClouds, p * .23 + uOffset.xy).b, texture(uClouds, p.yx * .23 - uOffset.xy).b) - .5;
    window = max(windows(p + flakes * .06), vec4(gone, gone, gone * gone * gone, gone));
    float ragged = -(tone - .5) * .7 + (unrest.b - .5) * mix(.4, .7, sat(.0035 / pixel.x));
    open = mix(window.r, window.g, .72) - .5 + ragged;
    open = max(min(open, window.g * 10. - .8), min(window.r, window.g) * 5. - 4.4);
    // A slit is narrower than the crumbs of a ragged edge, so it is shown as it is.
    narrow = 1. - smoothstep(.55, .75, window.a);
    open = mix(open, (window.r - .24) * 1.8 + ragged * .4, narrow);
    ledge = smoothstep(-.42, -.15, open) * smoothstep(.02, .14, window.g);
    down = vec2(dot(dFdx(p), toStone(vec2(1., 0.))), dot(dFdy(p), toStone(vec2(0., 1.)))); // which way the pixels run
    down = sign(down) * (vec2(dFdx(window.g), dFdy(window.g)) * .13 + clamp(vec2(dFdx(open), dFdy(open)), -.12, .12) * .035 * sat(.0025 / pixel.x));
    down = clamp(down / pixel, -1.4, 1.4) * ledge;
    vec2 toLight = p + flakes * .03 + toStone(KEY.xy) * .06;
    vec4 above = max(windows(toLight), peeled(toLight));
    shade = max(smoothstep(.3, .95, mix(above.r, above.g, .7)), .45 * narrow);
  }
  float bare = smoothstep(-.03, .05, open), fresh = ledge * .8;

  vec3 N = normalize(vec3(toScreen(slope(relief.rg) * mix(1., .6, ledge) + grainSlope * (1. + ledge)) + down, 1.));
  float hollow = clamp(.52 + tone, .35, 1.15) * mix(.42, 1., smoothstep(0., .13, inside)), shine = sat(dot(N, HALF));
  float second = uSkin.w * smoothstep(.46, .56, unrest.r + (tone - .5) * .25);
  float stained = smoothstep(.5, .85, unrest.r * .6 + relief.b * .5) * .6;
  vec3 colour = mix(skin(0, tone), skin(5, tone), second);
  colour = mix(colour, mix(uSkins[4], uSkins[9], second) * (.4 + 1.2 * tone), stained);
  colour = mix(colour, mix(vec3(.62, .46, .26), uSkins[3], .45) * (.4 + .9 * tone), fresh);
  vec3 c = colour * lit(N, sat(dot(N, KEY)) * hollow, hollow);
  c += mix(uSkin.y, uSkin.z, second) * (pow(shine, 40.) * .9 + pow(shine, 8.) * .12) * (1. - fresh) * vec3(1., .93, .8);
  c += pow(1. - N.z, 3.) * sat(N.x * .7 - N.y * .5) * vec3(.13, .09, .05);

  // Green jade lights the skin around its window, and glows where it has just been uncovered. Elsewhere there is
  // dust.
  float green = window.g > 0. ? smoothstep(.1, .8, contentsAround(p).g) : 0., justBared = sat(window.r - window.b);
  c += GREEN_LIGHT * green * smoothstep(0., .45, window.g) * (.08 + .5 * tone * tone);

  // Skin that is nearly off is crossed by a warm light again and again.
  if (uLoose > 0.) {
    float wave = pow(.5 + .5 * sin(uTime * 3.6 - alongSweep(p) * 3.), 8.) * uLoose;
    c += wave * (c * 1.6 + vec3(1., .56, .16) * (.05 + 1.6 * pow(sat(tone * 1.15), 4.)));
  }

  // A slit is sawn, not scraped: it has a pale rim, and light lies on the far side of its polished floor.
  if (narrow > 0. && window.g > .01) {
    float wider = 0.;
    for (int i = 0; i < 8; i++) wider = max(wider, windows(p + .022 * vec2(cos(float(i) * .785), sin(float(i) * .785))).r);
    c = mix(c, vec3(.95, .85, .66) * (.25 + 1.1 * sat(dot(N, KEY))), .85 * narrow * smoothstep(.2, .6, wider) * (1. - bare));
  }

  if (bare > 0.) {
    vec3 within = jade(p, bend, max(window.g, narrow), shade, inside, grain.b, pixel.x);
    within += (within * 1.6 + GREEN_LIGHT * .45 * justBared) * justBared * green;
    float powder = sat(justBared * (.75 + (tone - .5) * 2.4)) * (1. - .75 * green);
    within = mix(within, vec3(.5, .45, .35) * (.3 + sat(dot(N, KEY))), powder * powder);
    if (narrow > 0.) {
      float far = sat(window.r - windows(p - toStone(KEY.xy) * .032).r), near = sat(window.r - windows(p + toStone(KEY.xy) * .032).r);
      within *= mix(1., 1.25 - 1.05 * near, narrow);
      within += narrow * far * far * (within * .9 + .07);
    }
    c = mix(c, within * mix(.4, 1., smoothstep(0., .2, open)), bare);
  }
  finalColor = (vec4(film(c), 1.) * cover + under * (1. - cover)) * vAlpha;
}`);

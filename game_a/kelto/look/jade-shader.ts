/**
 * GLSL for the jade in an open window. Points are in the stone shader's space; `pixel` is the size of a screen pixel.
 */
export const jade = `
uniform sampler2D uContents; // red: how fine the jade is (0 rock, .5 nuo, 1 boli), green: colour, alpha: cracks
uniform sampler2D uAround;   // the same, blurred; alpha: the glow of the colour, blurred wider
uniform vec3 uGreens[5];     // from dark to light
uniform float uTime;
uniform float uCarved;       // 1 inside a carving, which brings its own gleam and edge

// The mip level is computed by hand: at the edge of a window the GPU's derivatives are wrong.
vec3 cloud(vec2 at, float scale, float pixel) { return textureLod(uClouds, at * scale, log2(512. * scale * pixel)).rgb; }
vec4 contents(vec2 p) { return textureLod(uContents, p * .5 + .5, 0.); }
vec4 contentsAround(vec2 p) { return textureLod(uAround, p * .5 + .5, 0.); }

vec3 greens(float t) {
  t = sat(t) * 4.;
  int i = int(min(t, 3.));
  return mix(uGreens[i], uGreens[i + 1], t - float(i));
}

// One small star in every cell of a grid, each with its own blinking phase.
float spark(vec2 p) {
  vec2 cell = floor(p * 7.);
  vec2 dice = fract(sin(vec2(dot(cell, vec2(127.1, 311.7)), dot(cell, vec2(269.5, 183.3)))) * 43758.5);
  vec2 d = abs(toScreen((p * 7. - cell - .25 - .5 * dice) / 7.));
  float star = min(1.6, .000012 / (d.x * d.y + .3 * dot(d, d) + .000004)) * (1. - smoothstep(.01, .05, d.x + d.y));
  return star * pow(sat(sin(uTime * (.9 + dice.x) + dice.y * 40.)), 16.);
}

// The jade's own colour, before lighting. grade: 0 rock, .5 nuo, 1 boli; green: amount of colour here.
vec3 flesh(vec3 far, vec3 near, vec3 fine, float grade, float green, float sugar) {
  float nuo = smoothstep(.06, .44, grade), boli = smoothstep(.56, .9, grade);
  float wisp = max(near.g, fine.g * .65 * smoothstep(.35, .7, near.r));
  float thread = pow(sat(1. - abs(far.g + near.r * .5 - .52) * 7.), 3.) * smoothstep(.4, .75, fine.r * .5 + near.r * .5);
  float depth = sat(.5 + (far.r - .5) * 1.15 + (near.r - .5) * .55 + (fine.r - .5) * .22);

  // Rock is dull chalk, nuo cloudy milk, boli a clear depth.
  vec3 rock = mix(vec3(.26, .27, .24), vec3(.58, .6, .53), depth) * (.75 + .5 * sugar);
  vec3 milk = mix(vec3(.26, .36, .33), vec3(.74, .93, .87), depth);
  vec3 glass = mix(vec3(.1, .25, .22), vec3(.46, .8, .72), depth * depth);
  vec3 pale = mix(mix(rock, milk, nuo), glass, boli);

  // Green, too, is only deep and pure in boli. In nuo it is milky, in rock dull.
  vec3 pure = greens(.2 + depth * .46 + (near.r - .5) * .34);
  vec3 chalky = mix(vec3(dot(pure, vec3(.3, .6, .1))), pure, .62) * vec3(.8, .84, .66) * (.5 + .7 * sugar) + vec3(.05, .075, .045);
  vec3 milky = mix(pure, vec3(.24, .52, .33), .38);
  vec3 colour = mix(mix(chalky, milky, nuo), pure, boli);
  // Blends the colour into the body, so that its fringe becomes light green and not grey.
  vec3 body = pale * pow(colour / pale, pow(vec3(green), vec3(1.7, 1.15, 1.05)));
  body = mix(body, vec3(.72, .93, .76), max(wisp * wisp, thread * .45) * mix(.8, .6, green) * (.45 + .55 * nuo));
  float fleck = smoothstep(.72, .84, near.b) * smoothstep(.4, .7, far.r) * nuo;
  return body * (1. + (fine.b - .5) * mix(.6, .16, nuo) + (near.b - .5) * .35 * (1. - nuo)) + fleck * vec3(.06, .16, .09);
}

// A crack is a dark line that gapes and closes. Rust has seeped in along a deep one, and its plane catches the light.
// near: how much crack lies around; less at its ends, where it closes.
vec3 cracked(vec3 body, vec2 p, float near, float pixel) {
  vec3 fray = cloud(p, 1.1, pixel) - .5;
  p += vec2(fray.b, cloud(p.yx, 1.3, pixel).b - .5) * .034;
  vec2 toLight = toStone(KEY.xy);
  float core = contents(p).a, deep = smoothstep(.4, .7, core);
  float gape = core * min(1., .55 + 1.3 * near) + fray.r * .7 + fray.b * .4;
  float hair = smoothstep(.17, .36, core + fray.b * .16), chasm = smoothstep(.66, .82, gape) * deep;
  float rust = smoothstep(.03, .4, near * (1. + fray.r * 2. + fray.b * 1.6));
  float plane = max(contents(p + toLight * .022).a, contents(p + toLight * .044).a * .6) * sat(.7 + fray.b * 3.);
  body *= mix(vec3(1.), vec3(.62, .42, .2), rust) * mix(vec3(1.), vec3(.5, .42, .3), deep);
  body *= (1. - hair * hair * mix(.76, .84, deep)) * (1. - chasm * .96);
  return body + smoothstep(.02, .6, plane - core * 1.5) * vec3(.2, .22, .17);
}

// bend: slope of the polished surface; inward: 0 to 1 from the window's edge; shade: 0 under the crust's lip.
vec3 jade(vec2 p, vec2 bend, float inward, float shade, float inside, float sugar, float pixel) {
  vec3 surface = normalize(vec3(toScreen(bend), 1.));
  bend /= 1. + .35 * length(bend);
  // Deep clouds shift with the surface, near ones don't.
  vec3 near = cloud(p - bend * .03 + uOffset.zw, .5, pixel), far = cloud(p - bend * .12 + uOffset.wz, .3, pixel);
  vec3 fine = cloud(p - bend * .05 + near.rb * .05, 1.2, pixel);

  vec2 adrift = p + (vec2(near.r, far.r) - .5) * .055 + (vec2(fine.r, near.g) - .4) * .02;
  vec4 around = contentsAround(adrift);
  float sick = smoothstep(.02, .25, around.b); // jade around a crack has lost its water
  float grade = sat(around.r * (.8 + .5 * near.r)) * (1. - .5 * sick), clear = .06 + .2 * smoothstep(.06, .44, grade) + .74 * smoothstep(.56, .9, grade);
  // The colour spreads into the white body: wide and cloudy around each piece, dense on the piece itself.
  float bleed = mix(around.g, around.a, .75), shore = bleed * (1. - bleed);
  float colour = bleed + ((near.r - .5) * 1.5 + (far.r - .5) * 1.2 + (fine.r - .5) * .5) * shore;
  float green = mix(smoothstep(.02, .75, colour), smoothstep(.3, .9, contents(adrift).g), .2 * smoothstep(.3, .8, around.g));

  vec3 body = flesh(far, near, fine, grade, min(1., green), sugar);
  body = mix(body, vec3(.36, .4, .12), (1. - smoothstep(.6, .97, inward)) * (.2 + .15 * green)); // under the crust
  body = mix(body, dot(body, vec3(.35, .5, .15)) * vec3(.8, .72, .55), sick * .5);
  float crack = contents(p).a;
  if (around.b > 0.) body = cracked(body, p, contentsAround(p).b, pixel);

  float water = green * (.2 + .8 * clear); // only green in fine jade glows

  // Fakes subsurface scattering: light enters at the upper left and glows at the lower right, more so in clear jade.
  // Each colour piece is lit in the same way.
  vec3 N = normalize(vec3(toScreen(bend * .62 + p * .45), 1.));
  vec4 lens = contentsAround(adrift + toStone(KEY.xy) * .16) - around;
  float through = pow(sat(.42 - 1.05 * dot(N.xy, KEY.xy)), 2.) * (.3 + .8 * clear + .55 * water);
  vec3 light = vec3(.2 + mix(.95, .56, max(clear, water)) * sat(dot(N, KEY))) * mix(.34, 1., shade);
  light += through * mix(vec3(1.15, 1.2, 1.), vec3(1.5, 1.62, 1.15), water);
  light += smoothstep(.3, .9, around.a) * (.1 + 1.05 * clear) * shade * vec3(.9, 1.1, .8) * (1. + .18 * sin(uTime * 1.3));
  light *= clamp(1. + 1.1 * lens.a * water + .8 * lens.r * clear, .8, 1.6) * mix(.36, 1., max(uCarved, smoothstep(-.03, .2, inside)));
  float rim = smoothstep(0., .035, inside) * (1. - smoothstep(.035, .13, inside)); // where it is thin, light gets through
  light += rim * sat(-dot(surface.xy, KEY.xy) * 1.6) * (.35 + .9 * clear + .9 * water) * shade * vec3(1.2, 1.15, .8);
  light = mix(light, .8 * sqrt(light), uCarved); // a carving is thin: less light gathers in it

  // On the white body a gleam needs more light to be seen.
  vec2 tilt = toScreen(bend * .36 + p * .62 + (near.r - .5) * .02);
  float polish = (.55 + .45 * max(clear, water)) * (1. - smoothstep(.04, .3, crack) * .7);
  // The polish varies from stone to stone, which breaks up the reflection of the window.
  float even = smoothstep(.36, .62, cloud(p.yx * .7 + uOffset.xy, .45, pixel).r);
  tilt += (fract(uOffset.zx * 7.3) - .5) * .3;
  float shine = (gleam(tilt) * (1. + 3. * body.r) * even * mix(.3, 1., shade) + pow(1. - N.z, 2.5) * .22) * polish;
  shine += pow(1. - surface.z, 4.) * sat(dot(surface.xy, KEY.xy)) * .5 * shade * polish;
  shine *= 1. - uCarved;
  shine += spark(p) * (green * clear + smoothstep(.6, 1., grade) * .4) * shade * (1. - sick);
  float passed = (alongSweep(p) - uSweep) * 4., sweep = exp(-passed * passed);
  return body * light * (1. + sweep * (.5 + 2.2 * green)) + (shine + sweep * .14 * polish) * vec3(1., 1., .94);
}`;

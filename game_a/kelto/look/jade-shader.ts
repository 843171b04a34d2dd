/** What an open window shows. Places are those of the stone's shader; `pixel` is the size of a screen pixel there. */
export const jade = `
uniform sampler2D uContents; // red: how fine the jade is (0 rock, .5 nuo, 1 boli), green: colour, blue and alpha: cracks
uniform sampler2D uAround;   // the same, blurred
uniform vec3 uGreens[5];     // from dark to light
uniform float uTime;

// The mip level is chosen by hand: next to a window's edge the chip cannot tell it.
vec3 cloud(vec2 at, float scale, float pixel) { return textureLod(uClouds, at * scale, log2(512. * scale * pixel)).rgb; }
vec4 contents(vec2 p) { return textureLod(uContents, p * .5 + .5, 0.); }
vec3 contentsAround(vec2 p) { return textureLod(uAround, p * .5 + .5, 0.).rgb; }

vec3 greens(float t) {
  t = sat(t) * 4.;
  int i = int(min(t, 3.));
  return mix(uGreens[i], uGreens[i + 1], t - float(i));
}

// One small star in every cell of a grid; each blinks in its own time.
float spark(vec2 p) {
  vec2 cell = floor(p * 7.);
  vec2 dice = fract(sin(vec2(dot(cell, vec2(127.1, 311.7)), dot(cell, vec2(269.5, 183.3)))) * 43758.5);
  vec2 d = abs(toScreen((p * 7. - cell - .25 - .5 * dice) / 7.));
  float star = min(1.6, .000012 / (d.x * d.y + .3 * dot(d, d) + .000004)) * (1. - smoothstep(.01, .05, d.x + d.y));
  return star * pow(sat(sin(uTime * (.9 + dice.x) + dice.y * 40.)), 16.);
}

// bend: slope of the polished surface; inward: 0 to 1 from the window's edge; grain: slope and tone of the rock.
vec3 jade(vec2 p, vec2 bend, float inward, float shade, float inside, vec3 grain, float pixel) {
  // Deep clouds shift with the surface, near ones don't.
  vec3 near = cloud(p - bend * .03 + uOffset.zw, .62, pixel), far = cloud(p - bend * .16 + uOffset.wz, .4, pixel);
  vec3 fine = cloud(p - bend * .05 + near.rb * .08, 1.5, pixel);
  float wisp = max(near.g, fine.g * .7 * smoothstep(.35, .7, near.r)), haze = mix(near.r, fine.r, .3);

  vec2 adrift = p + (near.rb - .5) * vec2(.07, .035) + (far.gr - .5) * .05 - bend * .012;
  vec3 here = contents(adrift).rgb, around = contentsAround(adrift);
  float unrest = (haze + near.b - 1.) * .22;
  float sick = smoothstep(.015, .2, around.b); // jade around a crack has lost its water
  float seed = (mix(here.r, around.r, .75) + unrest * around.r) * (1. - .5 * sick);
  float nuo = smoothstep(.05, .46, seed), boli = smoothstep(.56, .94, seed), clear = .45 * nuo + .55 * boli;
  float green = smoothstep(.12, .78, mix(here.g, around.g, .7) + unrest), gather = smoothstep(.45, 1., around.g);

  // Rock is dull and grainy, nuo milky, boli a clear depth. None of them is green: green is what pays.
  vec3 rock = mix(vec3(.35, .34, .30), vec3(.60, .59, .54), sat(grain.z * 1.8 - .45)) * (.75 + .4 * far.r);
  vec3 milk = mix(vec3(.19, .29, .20), vec3(.64, .74, .59), sat(far.r * 1.15 - .12 + wisp * .6));
  vec3 glass = mix(vec3(.055, .105, .075), vec3(.36, .54, .41), far.r * far.r * 1.5) + wisp * vec3(.2, .25, .2);
  vec3 body = mix(mix(rock, milk, nuo), glass, boli);

  vec3 colour = greens(.47 + (far.r - .5) * 1.2 + (haze - .5) * .5 + (1. - green) * .2);
  colour = mix(colour, vec3(.42, .83, .5), haze * haze * .35);
  colour = mix(colour, vec3(.78, .97, .82), wisp * .62 * (.3 + .7 * nuo));
  colour *= mix(.55 + .7 * grain.z, 1., .25 + .75 * nuo) * (1. + (near.b - .5) * .3 + (fine.r - .5) * .5);
  colour += smoothstep(.72, .86, near.b) * clear * vec3(.10, .22, .13);
  body = mix(body, body * vec3(.45, 1., .55), (1. - green) * around.g * clear);
  body = mix(body, colour, green);

  // Under the crust the jade is yellowish.
  body = mix(body, vec3(.36, .4, .12), (1. - smoothstep(.6, .97, inward)) * (.16 + .24 * clear));

  // A crack is a dark line in a bruised band; the band is as wide as the price takes it.
  vec2 crack = contents(p).ba;
  float lip = crack.x - contents(p + toStone(KEY.xy) * .012).b;
  float deep = smoothstep(.45, .75, crack.x), hurt = smoothstep(.04, .3, crack.x);
  float line = mix(smoothstep(.14, .3, crack.y) * .6, smoothstep(.42, .75, crack.y + (near.b - .5) * .3), deep);
  body = mix(body, mix(vec3(.52, .56, .45), vec3(.16, .1, .05), deep), hurt * mix(.32, .6, deep));
  body = mix(body, vec3(.016, .02, .012), line * .85);
  body = mix(body, dot(body, vec3(.35, .5, .15)) * vec3(.85, .78, .62), sick * .6);

  // Light that went in at the upper left glows where it leaves, at the lower right: the clearer, the more.
  // Each piece is a lens of its own in the same way.
  vec2 face = bend * .44 + p * .42 + (far.rg - .5) * .05, rough = bend * .3 + grain.xy * .3 * (1. - nuo) * (1. - green);
  vec3 N = normalize(vec3(toScreen(face + rough), 1.)), mirror = normalize(vec3(toScreen(face) * .72, 1.));
  vec3 lens = contentsAround(adrift + toStone(KEY.xy) * .13) - around;
  float through = pow(sat(.35 - 1.1 * dot(N.xy, KEY.xy)), 2.) * (.1 + clear * .9 + green * .35) * (1. - line);
  vec3 light = (mix(.1, .22, clear) + sat(dot(N, KEY)) * .82) * mix(.32, 1., shade) * mix(SUN * .7, vec3(1.), max(clear, green));
  light += through * mix(vec3(1.45, 1.5, 1.3), vec3(1.5, 1.62, 1.1), green);
  light += gather * green * (.12 + .5 * clear) * shade * vec3(.85, 1.1, .75);
  light *= clamp(1. + 1.5 * lens.g * green + 1.6 * lens.r * clear, .66, 2.4) * mix(.3, 1., smoothstep(-.03, .2, inside));

  float polish = (.05 + .4 * nuo + .55 * boli + .2 * green) * (1. - hurt * .7);
  float shine = pane(mirror) * mix(.3, 1., shade) * polish + pow(1. - mirror.z, 2.5) * .25 * polish;
  shine += max(0., lip) * .12 * shade * sat(dot(N, KEY));
  shine += spark(p) * (green * (.35 + .65 * clear) + boli * .4) * shade * (1. - hurt);
  float passed = (alongSweep(p) - uSweep) * 5., sweep = exp(-passed * passed);
  return body * light * (1. + sweep * (.4 + 1.6 * green)) + (shine + sweep * (.05 + .35 * polish)) * vec3(1., 1., .94);
}`;

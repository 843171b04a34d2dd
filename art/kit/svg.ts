/** SVG text. Lists are joined, and false or undefined entries are omitted. */
export type Markup = string | false | undefined | readonly Markup[];

/** A gradient, a filter or a clip path. It is added to the drawing automatically wherever it is used. */
export interface Definition {
  id: string;
  markup: string;
}

export type Ink = string | Definition;

export interface Paint {
  fill?: Ink;
  fillRule?: "evenodd";
  stroke?: Ink;
  strokeWidth?: number;
  strokeLinecap?: "round" | "butt";
  strokeLinejoin?: "round" | "miter";
  strokeDasharray?: string;
  /** "stroke" draws the outline behind the filling. */
  paintOrder?: "stroke";
  opacity?: number;
  filter?: Definition;
  clipPath?: Definition;
  transform?: string;
  blend?: "multiply" | "screen" | "soft-light" | "overlay";
}

export function joined(markup: Markup): string {
  return typeof markup === "object" ? markup.map(joined).join("") : markup || "";
}

export function svg(width: number, height: number, ...body: Markup[]): string {
  return overhung(0, width, height, body);
}

/** A drawing that extends beyond its box by `overhang` on each side. Its recipe must specify the same number. */
export function overhung(overhang: number, width: number, height: number, ...body: Markup[]): string {
  const [wide, high] = [width + 2 * overhang, height + 2 * overhang];
  const size = `width="${wide}" height="${high}" viewBox="${-overhang} ${-overhang} ${wide} ${high}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${joined(body)}</svg>`;
}

/** The id is derived from the content, so that ids are unique. */
export function define(tag: string, attributes: string, ...body: Markup[]): Definition {
  const rest = `${attributes}>${joined(body)}</${tag}>`;
  let hash = 0x811c9dc5;
  for (let i = 0; i < rest.length; i++) hash = Math.imul(hash ^ rest.charCodeAt(i), 0x01000193);
  const id = `${tag}-${(hash >>> 0).toString(36)}`;
  return { id, markup: `<defs><${tag} id="${id}" ${rest}</defs>` };
}

export function element(tag: string, attributes: string, paint: Paint, ...body: Markup[]): string {
  const given = Object.entries(paint).filter(([, value]) => value !== undefined);
  const definitions = given.map(([, value]) => typeof value === "object" && value.markup);
  const painted = given.map(([name, value]) => {
    if (name === "blend") return `style="mix-blend-mode:${value}"`;
    const dashed = name.replace(/[A-Z]/g, (capital) => `-${capital.toLowerCase()}`);
    return `${dashed}="${typeof value === "object" ? `url(#${value.id})` : value}"`;
  });
  return `${joined(definitions)}<${tag} ${attributes} ${painted.join(" ")}>${joined(body)}</${tag}>`;
}

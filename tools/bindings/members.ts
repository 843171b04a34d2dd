import type { Element } from "#engine/layout";
import { type ComponentOptions, pagesOf } from "#engine/ui";

export type Member = { name: string; index: number } & (
  | { kind: "controller"; pages: readonly string[] }
  | { kind: "child"; element: Element }
  | { kind: "transition" }
);

/** Children that widgets use internally. */
const OWN_PARTS: Record<string, string[]> = {
  label: ["title", "icon"],
  button: ["title", "icon"],
  progressBar: ["title", "bar", "bar_v", "grip"],
  slider: ["title", "bar", "bar_v", "grip"],
};

/**
 * The members of a layout's binding class, in their order. Elements without a name, or with a name like "_…", are left
 * out.
 */
export function membersOf(layout: Element): Member[] {
  const { controllers = {}, transitions = {} } = layout.options as ComponentOptions;
  const isBound = ({ name }: Member) => /^[^_]/.test(name) && !OWN_PARTS[layout.kind]?.includes(name);
  const children = layout.children.toSorted((a, b) => (a.options.z ?? 0) - (b.options.z ?? 0));
  const members: Member[] = [
    ...Object.entries(controllers).flatMap(([name, plan], index): Member[] =>
      name.startsWith("_") ? [] : [{ kind: "controller", name, index, pages: pagesOf(plan) }],
    ),
    ...children
      .map((element, index): Member => ({ kind: "child", name: element.name, index, element }))
      .filter(isBound),
    ...Object.keys(transitions).flatMap((name, index): Member[] =>
      name.startsWith("_") ? [] : [{ kind: "transition", name, index }],
    ),
  ];
  for (const [at, { name }] of members.entries()) {
    if (!/^\w+$/.test(name)) throw new Error(`"${name}" in "${layout.name}" can't be a member's name`);
    if (members.findIndex((other) => other.name === name) < at) throw new Error(`"${layout.name}" has "${name}" twice`);
  }
  return members;
}

import type { Element } from "#engine/layout";
import { baseClassOf, type ComponentOptions, type PackageItem, type PackagePlan, usedBy } from "#engine/ui";
import { type Member, membersOf } from "./members";

export const HEAD = "// Written by `npm run bindings` from the layouts: change those, not this.";
const GETTERS = { controller: "getControllerAt", child: "getChildAt", transition: "getTransitionAt" };

const fileOf = ({ name }: PackagePlan) => name.replace(/\B[A-Z]/g, "-$&").toLowerCase();
const isBound = ({ kind, layout }: PackageItem) =>
  kind === "component" && (layout.options as ComponentOptions).bound !== false;

/** The generated files of a game by name, not formatted yet. */
export function bindingSources(plans: readonly PackagePlan[]): Record<string, string> {
  const twin = plans
    .flatMap(({ items }) => items)
    .find(({ url }, at, all) => all.findIndex((other) => other.url === url) < at);
  if (twin) throw new Error(`Two items are ${twin.url}`);
  const faces = plans.map((plan) => `export * as ${plan.name} from "./${fileOf(plan)}";`);
  return {
    ...Object.fromEntries(plans.map((plan) => [`${fileOf(plan)}.ts`, new PackageSource(plan, plans).text])),
    "binders.ts": `${HEAD}

      /** By package name: registers the package's binding classes. */
      export const _packageBinders = new Map<string, () => void>();`,
    "index.ts": [HEAD, "", `export { _packageBinders } from "./binders";`, ...faces].join("\n"),
  };
}

class PackageSource {
  readonly text: string;

  readonly #values = new Set(["registerUiClass", "UiPackage", "uiHooks"]);
  readonly #types = new Set<string>();
  readonly #neighbours = new Set<PackagePlan>();

  constructor(
    private readonly plan: PackagePlan,
    private readonly all: readonly PackagePlan[],
  ) {
    const { name } = plan;
    const items = plan.items.filter(isBound);
    const classes = items.map((item) => this.#classOf(item));
    const types = [...this.#types].filter((type) => !this.#values.has(type)).map((type) => `type ${type}`);
    this.text = `${HEAD}

      import { ${[...this.#values, ...types].join(", ")} } from "#engine/ui";
      import { _packageBinders } from "./binders";
      ${[...this.#neighbours].map((other) => `import type * as ${other.name} from "./${fileOf(other)}";`).join("\n")}

      ${classes.join("\n\n")}

      export class ${name}Binder {
        static bindAll(): void {
          ${items.map((item) => `registerUiClass(UI_${item.name}.URL, UI_${item.name});`).join("\n")}
        }
      }

      _packageBinders.set("${name}", ${name}Binder.bindAll);`;
  }

  #classOf({ name, url, layout }: PackageItem): string {
    const base = baseClassOf(layout).name;
    const members = membersOf(layout);
    this.#values.add(base);
    const binding = members.map(({ kind, name, index }) => `this.m_${name} = this.${GETTERS[kind]}(${index});`);
    return `export class UI_${name} extends ${base} {
      static readonly URL = "${url}";
      declare static show: () => void;
      declare static hide: (dispose?: boolean) => void;
      declare static inst: UI_${name} | undefined;

      ${members.map((member) => `m_${member.name}!: ${this.#typeOf(member)};`).join("\n")}

      static createInstance(): UI_${name} {
        return UiPackage.create("${this.plan.name}", "${name}") as UI_${name};
      }

      override onConstruct(): void {
        ${[...binding, "uiHooks.translateUI?.(this);"].join("\n")}
      }
    }`;
  }

  #typeOf(member: Member): string {
    if (member.kind === "child") return this.#classNameOf(usedBy(member.element) ?? member.element);
    if (member.kind === "transition") return this.#imported("Transition");
    return `${this.#imported("Controller")}<${member.pages.map((page) => JSON.stringify(page)).join(" | ")}>`;
  }

  #classNameOf(layout: Element): string {
    const home = this.all.find(({ items }) => items.some((item) => item.layout === layout && isBound(item)));
    if (!home) return this.#imported(baseClassOf(layout).name);
    if (home === this.plan) return `UI_${layout.name}`;
    this.#neighbours.add(home);
    return `${home.name}.UI_${layout.name}`;
  }

  #imported(type: string): string {
    this.#types.add(type);
    return type;
  }
}

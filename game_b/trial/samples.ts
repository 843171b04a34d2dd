/** What a feature's `samples.ts` exports: by the path of a page, the data that its opener would give it. */
export type Samples = Record<string, () => unknown>;

const files = import.meta.glob<Samples>("../scripts/ui/**/samples.ts", { import: "default" });

export async function sampleFor(path: string): Promise<unknown> {
  const samples = await Promise.all(Object.values(files).map((load) => load()));
  return samples.find((sample) => path in sample)?.[path]();
}

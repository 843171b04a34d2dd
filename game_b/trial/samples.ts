/** The exports of a feature's `samples.ts`: for a page's path, the data that it is usually opened with. */
export type Samples = Record<string, () => unknown>;

const files = import.meta.glob<Samples>("../scripts/ui/**/samples.ts", { import: "default" });

export async function sampleFor(path: string): Promise<unknown> {
  const samples = await Promise.all(Object.values(files).map((load) => load()));
  return samples.find((sample) => path in sample)?.[path]();
}

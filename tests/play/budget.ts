import type { FrameCost } from "#tools/driver";

/** The maximum cost of a frame for a typical phone. */
const BUDGET: FrameCost = { draws: 150, triangles: 200_000, passes: 3, megabytes: 100, scriptMs: 8, decoded: 200 };
const COUNTS = ["draws", "triangles", "passes", "megabytes", "decoded"] as const;

/** Times depend on the machine, so only counts can fail a test. */
export function overBudget(cost: FrameCost, density = 2): string[] {
  // On the small screen of quick runs, a shadow map counts four times as much, so passes aren't checked there.
  const judged = COUNTS.filter((key) => key !== "passes" || density >= 2);
  const blown = judged.filter((key) => cost[key] > BUDGET[key] + 0.005);
  return blown.map((key) => `${Number(cost[key].toFixed(2))} ${key}, where ${BUDGET[key]} are the budget`);
}

export function describeCost(cost: FrameCost, timed: boolean): string {
  const figure = (key: keyof FrameCost, digits: number, unit: string) =>
    `${cost[key].toFixed(digits).padStart(key === "triangles" ? 6 : 4)} ${unit}${cost[key] > BUDGET[key] + 0.005 ? " (OVER)" : ""}`;
  const counts = [
    figure("draws", 0, "draws"),
    figure("triangles", 0, "triangles"),
    figure("passes", 1, "passes"),
    figure("megabytes", 1, "MB"),
  ];
  return [...counts, ...(timed ? [figure("scriptMs", 1, "ms slowed")] : [])].join("  ");
}

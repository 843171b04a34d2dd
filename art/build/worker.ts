/*
 * Carries out tasks in a child process, one message at a time as the parent sends them. A message
 * names a task and its arguments, and the reply is an empty object or an error text. Results
 * travel as files, not in the reply.
 */
import { cutFont } from "../letters/cut-font";
import { bakePicture, preparePicture } from "../pictures/prepare";
import { writeSheet } from "../pictures/sheet";
import type { FileRecipe } from "../recipe";
import { writeJson, writeWhole } from "./disk";
import { type RecipePlace, recipeAt } from "./recipes";

/** The catalog entry is stored next to the file and written first, so that it exists whenever the file does. */
async function makeFile(place: RecipePlace, file: string): Promise<void> {
  const { bytes, entry } = await (await recipeAt<FileRecipe>(place)).make();
  if (entry) writeJson(`${file}.json`, entry);
  writeWhole(file, bytes);
}

const tasks = { preparePicture, bakePicture, writeSheet, makeFile, cutFont };

export type Tasks = typeof tasks;
export type Answer = { error?: string };

async function answer(task: keyof Tasks, args: unknown[]): Promise<Answer> {
  try {
    await Reflect.apply(tasks[task], undefined, args);
    return {};
  } catch (error) {
    // For an error, the message and the nearest stack frames are enough; the parent prints this
    // text.
    return { error: error instanceof Error ? `${error.stack}`.split("\n").slice(0, 4).join("\n") : `${error}` };
  }
}

process.on("message", async ({ task, args }: { task: keyof Tasks; args: unknown[] }) => {
  process.send!(await answer(task, args));
});
// Also ends the worker if the parent dies.
process.on("disconnect", () => process.exit());

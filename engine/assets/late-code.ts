import { clock } from "../time";
import { download } from "./download";
import { restartPage } from "./line";

const MINUTE_MS = 60_000;

const arrivals = new Map<string, Promise<unknown>>();

/**
 * Executes an `import()`. The build puts this function around each of them, and passes the URLs of the module and of all
 * that it imports.
 *
 * Most browsers never repeat the download of a module that has failed once. So the files are downloaded like all others,
 * and the import finds them in the browser's cache.
 */
export function importLate<Module>(load: () => Promise<Module>, files: string[], importer: string): Promise<Module> {
  const code = files.filter((file) => file.endsWith(".js")).map((file) => new URL(file, importer).href);
  return clock.waitFor(Promise.all(code.map(arrive)).then(() => load().catch(startAgain)));
}

/**
 * If the cache didn't keep the files and the import has failed, only a new page can repeat it. It is tried once a minute
 * for each file.
 */
async function startAgain(error: unknown): Promise<never> {
  const isLost = error instanceof TypeError && /module/i.test(error.message);
  if (isLost && Date.now() - Number(sessionStorage.getItem(error.message)) > MINUTE_MS) {
    sessionStorage.setItem(error.message, `${Date.now()}`);
    await restartPage();
  }
  throw error;
}

function arrive(url: string): Promise<unknown> {
  if (arrivals.size === 0) for (const loaded of loadedWithPage()) arrivals.set(loaded, Promise.resolve());
  const arrival =
    arrivals.get(url) ??
    download(url).catch((error) => {
      arrivals.delete(url);
      throw error;
    });
  arrivals.set(url, arrival);
  return arrival;
}

function loadedWithPage(): string[] {
  const scripts = document.querySelectorAll<HTMLScriptElement>("script[src]");
  const links = document.querySelectorAll<HTMLLinkElement>("link[rel=modulepreload]");
  return [...scripts].map(({ src }) => src).concat([...links].map(({ href }) => href));
}

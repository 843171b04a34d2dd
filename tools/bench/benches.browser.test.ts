import { expect, test, vi } from "vitest";
import type { Side } from "./side";

/** The addresses of all implementations, like "./jade/bare.ts". */
const SIDES = import.meta.glob<string>("./*/{bare,engine}.ts", { query: "?url", import: "default", eager: true });
const FRAMES = 3;

// Without a GPU, the shaders of a 3D scene take long.
vi.setConfig({ testTimeout: 180_000 });

interface SidePage extends Window {
  errors: unknown[];
  opened: Promise<ReturnType<Side>>;
}

/** Opens a side in a page of its own, as a benchmark does, since engine and renderers exist once per page. */
function openPage(url: string): Promise<HTMLIFrameElement> {
  const srcdoc = `<!doctype html><base href="${location.origin}"><body style="margin: 0"><div></div><script>
    var errors = [];
    const note = (...lines) => void errors.push(lines.join(" "));
    console.error = note;
    addEventListener("error", ({ message }) => note(message));
    addEventListener("unhandledrejection", ({ reason }) => note(reason));
    var opened = import("${url}").then((module) => module.default(document.querySelector("div")));
  </script>`;
  return new Promise((done) => {
    const frame = Object.assign(document.createElement("iframe"), { srcdoc, width: 375, height: 667 });
    frame.onload = () => done(frame);
    document.body.append(frame);
  });
}

test.each(Object.entries(SIDES))("%s opens and draws without errors", async (_, url) => {
  const frame = await openPage(url);
  const page = frame.contentWindow as SidePage;
  const draw = await page.opened;
  for (let at = 0; at < FRAMES; at++) draw(at);
  expect(page.errors).toEqual([]);
  frame.remove();
});

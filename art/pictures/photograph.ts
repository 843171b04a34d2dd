import { fileURLToPath } from "node:url";
import { build } from "esbuild";
import { openBrowser } from "../../tools/chromium";
import type { Pixels } from "../recipe";

/** Runs in the browser, where the default export of the module is available. */
const DEVELOP = `async (args) => {
  let picture = await subject.default(...args);
  const { width, height } = picture;
  if (!picture.data) {
    const pen = new OffscreenCanvas(width, height).getContext("2d");
    pen.drawImage(picture, 0, 0);
    picture = pen.getImageData(0, 0, width, height);
  }
  let bytes = "";
  for (let i = 0; i < picture.data.length; i += 8192) bytes += String.fromCharCode(...picture.data.subarray(i, i + 8192));
  return { width, height, base64: btoa(bytes) };
}`;

export async function photograph(module: URL, args: unknown[]): Promise<Pixels> {
  const { outputFiles } = await build({
    entryPoints: [fileURLToPath(module)],
    bundle: true,
    write: false,
    globalName: "subject",
    define: { "import.meta.env": "{}" },
    logLevel: "silent",
  });
  const browser = await openBrowser();
  try {
    const page = await browser.newPage();
    const errors: string[] = [];
    page.on("pageerror", (error) => errors.push(error.message));
    page.on("console", (line) => line.type() === "error" && errors.push(line.text()));
    await page.addScriptTag({ content: outputFiles[0].text });
    if (errors.length > 0) throw new Error(errors[0]);
    const { width, height, base64 } = await page.evaluate<{ width: number; height: number; base64: string }>(
      `(${DEVELOP})(${JSON.stringify(args)})`,
    );
    if (errors.length > 0) throw new Error(errors[0]);
    return { width, height, data: Buffer.from(base64, "base64") };
  } finally {
    await browser.close();
  }
}

import { readFile } from "node:fs/promises";
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, join, sep } from "node:path";
import { promisify } from "node:util";
import { gzip } from "node:zlib";

export interface Site {
  /** Ends with a slash. */
  address: string;
  close(): void;
}

const TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript",
  ".css": "text/css",
  ".json": "application/json",
  ".svg": "image/svg+xml",
  ".png": "image/png",
  ".webp": "image/webp",
  ".mp3": "audio/mpeg",
  ".ogg": "audio/ogg",
  ".woff2": "font/woff2",
};

/** These files are compressed, as on most servers. */
const TEXTS = new Set([".html", ".js", ".css", ".json", ".svg"]);

// `performance.now()` is only precise enough in pages with cross-origin isolation.
const ISOLATED = { "cross-origin-opener-policy": "same-origin", "cross-origin-embedder-policy": "require-corp" };

/** Code whose name contains a hash of its content. As with most servers, the browser downloads it only once. */
const LASTING = /\/assets\/[^/]+-[\w-]{8}\.js$/;

/** A simple static server. Port 0 chooses a free one. */
export async function serve(folder: string, port = 0): Promise<Site> {
  const server = createServer((request, response) => sendFile(folder, request, response));
  await new Promise<void>((listening, failed) => server.on("error", failed).listen(port, "127.0.0.1", listening));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    close: () => server.close().closeAllConnections(),
  };
}

export async function sendFile(folder: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
  try {
    const path = decodeURIComponent(request.url!.split("?")[0]).replace(/\/$/, "/index.html");
    const file = join(folder, path);
    if (!file.startsWith(folder + sep)) throw new Error("outside the folder");
    await sendBytes(await readFile(file), extname(file), request, response);
  } catch {
    // Browsers always request the icon, and would log an error.
    response.writeHead(request.url === "/favicon.ico" ? 204 : 404).end();
  }
}

/** The content type is determined by the extension. */
export async function sendBytes(
  bytes: Buffer,
  extension: string,
  request: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const headers = {
    "content-type": TYPES[extension] ?? "application/octet-stream",
    "cache-control": LASTING.test(request.url!) ? "max-age=31536000, immutable" : "no-cache",
    ...ISOLATED,
  };
  if (!TEXTS.has(extension) || !/\bgzip\b/.test(`${request.headers["accept-encoding"]}`))
    response.writeHead(200, headers).end(bytes);
  else
    response
      .writeHead(200, { ...headers, "content-encoding": "gzip" })
      .end(await compressed(request.url!.split("?")[0], bytes));
}

/** Cached, since play-throughs request the same files repeatedly. */
const packed = new Map<string, { bytes: Buffer; result: Buffer }>();

async function compressed(url: string, bytes: Buffer): Promise<Buffer> {
  const known = packed.get(url);
  if (known?.bytes.equals(bytes)) return known.result;
  const result = await promisify(gzip)(bytes);
  packed.set(url, { bytes, result });
  return result;
}

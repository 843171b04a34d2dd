/**
 * Runs in a page that nobody looks at, before its own code: each image has its size but no content. Decoding images and
 * filling textures would take half the time of a short play.
 */
class EmptyImage {
  constructor(
    public width: number,
    public height: number,
  ) {}

  close(): void {
    this.width = this.height = 0;
  }
}

const decode = globalThis.createImageBitmap;
const { texImage2D, texSubImage2D } = WebGL2RenderingContext.prototype;

async function emptyImage(source: ImageBitmapSource, ...rest: []): Promise<unknown> {
  const size = source instanceof Blob && sizeOfWebp(new DataView(await source.slice(0, 30).arrayBuffer()));
  return size ? new EmptyImage(...size) : decode(source, ...rest);
}

/** Of the three kinds of WebP, each tells it in a way of its own. */
function sizeOfWebp(head: DataView): [number, number] | null {
  if (head.byteLength < 30 || head.getUint32(8) !== 0x57454250) return null;
  const kind = String.fromCharCode(head.getUint8(15));
  const bits = head.getUint32(21, true);
  if (kind === "L") return [(bits & 0x3fff) + 1, ((bits >> 14) & 0x3fff) + 1];
  if (kind === "X") return [(head.getUint32(24, true) & 0xffffff) + 1, (head.getUint32(26, true) >>> 8) + 1];
  return [head.getUint16(26, true) & 0x3fff, head.getUint16(28, true) & 0x3fff];
}

type Values = [target: number, level: number, internal: number, format: number, type: number, source: unknown];

Object.assign(globalThis, { createImageBitmap: emptyImage });
Object.assign(WebGL2RenderingContext.prototype, {
  texImage2D(this: WebGL2RenderingContext, ...values: Values) {
    const [target, level, internal, format, type, source] = values;
    if (!(source instanceof EmptyImage)) return Reflect.apply(texImage2D, this, values);
    Reflect.apply(texImage2D, this, [target, level, internal, 1, 1, 0, format, type, null]);
  },
  texSubImage2D(this: WebGL2RenderingContext, ...values: unknown[]) {
    if (!(values.at(-1) instanceof EmptyImage)) Reflect.apply(texSubImage2D, this, values);
  },
});

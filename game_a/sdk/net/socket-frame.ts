/** One binary message of the socket, the same in both directions. */
export interface SocketFrame {
  isRpc: boolean;
  /** A reply has the same number as its request. */
  seq: number;
  msgId: number;
  body: Uint8Array;
}

const HEADER = 9;

export function writeFrame({ isRpc, seq, msgId, body }: SocketFrame): Uint8Array<ArrayBuffer> {
  const bytes = new Uint8Array(HEADER + body.length);
  const header = new DataView(bytes.buffer);
  header.setUint8(0, Number(isRpc));
  header.setUint32(1, seq);
  header.setUint32(5, msgId);
  bytes.set(body, HEADER);
  return bytes;
}

/** Null if there are too few bytes for a header. */
export function readFrame(bytes: Uint8Array): SocketFrame | null {
  if (bytes.length < HEADER) return null;
  const header = new DataView(bytes.buffer, bytes.byteOffset);
  return { isRpc: bytes[0] > 0, seq: header.getUint32(1), msgId: header.getUint32(5), body: bytes.slice(HEADER) };
}

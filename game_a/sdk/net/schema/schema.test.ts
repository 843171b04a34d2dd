import { expect, test } from "vitest";
import { writeFrame } from "../socket-frame";
import { proto } from ".";

const hexOf = (bytes: Uint8Array) => Buffer.from(bytes).toString("hex");
const bytesOf = (hex: string) => Buffer.from(hex.replaceAll(" ", ""), "hex");

test("frames and bodies are the bytes that any server would write", () => {
  const heartbeat = {
    isRpc: false,
    seq: 5,
    msgId: proto.getMessageId("vq/C2S_Heart")!,
    body: proto.C2S_Heart.encode({}),
  };
  expect(hexOf(writeFrame(heartbeat))).toBe("000000000500000066");
  expect(hexOf(proto.S2C_Heart.encode({ timestamp: 150 }))).toBe("089601");
  expect(hexOf(proto.S2C_Heart.encode({ timestamp: -2 }))).toBe("08feffffffffffffffff01");
  expect(hexOf(proto.C2S_QueryData.encode({ query_data: [{ type: 1, unique_id: "玉" }, {}] }))).toBe(
    "0a0708011203e78e890a00",
  );
});

test("unknown fields are skipped, and missing ones take their defaults", () => {
  const unknown = "1d 01020304  21 0102030405060708  2a 02 6869  30 8001";
  expect(proto.S2C_Login.decode(bytesOf(`${unknown} 12 07 10 01 20 80 80 80 01`))).toEqual({
    login_result: 0,
    login_info: { openId: "", isAccept: true, totalDays: 0, lastLoginTime: 2 ** 21 },
  });
});

test.each(["08", "12 05 0a", "0a 00", "0b", "08 ffffffffffffffffffffff"])("%s is no message", (hex) => {
  expect(() => proto.S2C_Login.decode(bytesOf(hex))).toThrow();
});

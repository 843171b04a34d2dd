import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { Node, Scene, scenes } from "#engine/node";
import { host, storage } from "#engine/page";
import { clock, loop } from "#engine/time";
import { compliance, consent } from "./compliance";
import { RealName } from "./real-name";
import { SETTINGS } from "./settings";
import { SplashHelper } from "./splash-helper";

const [ADULT, MINOR] = ["19990228", "20150228"];
const [WELCOME, FAILED, TOO_YOUNG] = ["认证成功！", "认证失败！", "您未满18周岁,禁止进入游戏！"];
const verdict = (result: unknown, birthday?: string) => JSON.stringify({ code: "200", data: { result, birthday } });

const service = { status: 200, text: "", date: "" };
const asked: { url?: string; appcode?: string; form: URLSearchParams }[] = [];
const toasts: string[] = [];
const started = vi.fn();
let panel: RealName;

const server = createServer(async (request, response) => {
  let body = "";
  for await (const part of request) body += part;
  if (request.method === "GET") {
    response.sendDate = false;
    response.writeHead(200, service.date ? { Date: service.date } : {}).end();
    return;
  }
  asked.push({ url: request.url, appcode: request.headers.authorization, form: new URLSearchParams(body) });
  response.writeHead(service.status).end(service.text);
});

/** Waits until all pending promises are resolved. */
async function settle(): Promise<void> {
  for (let turn = 0; turn < 20; turn++) {
    await new Promise((done) => setTimeout(done, 5));
    await loop.step(0.1);
  }
}

beforeAll(async () => {
  for (const level of ["log", "error"] as const) vi.spyOn(console, level).mockImplementation(() => {});
  vi.spyOn(SplashHelper, "ShowToast").mockImplementation(async (text) => void toasts.push(text));
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  Object.assign(SETTINGS, { idService: address, timeServer: address, appcode: "secret" });
  compliance.on("StartGame", started);
});

beforeEach(async () => {
  Object.assign(service, { status: 200, text: "", date: "Mon, 27 Feb 2017 08:00:00 GMT" });
  host.id = "IOS";
  scenes.run(new Scene());
  const [inputName, inputNumber] = [{ text: "王&小明" }, { text: "11010519990228002X" }];
  const commitBtn = { node: new Node() };
  panel = scenes.current.addChild(new Node()).addComponent(RealName, { inputName, inputNumber, commitBtn } as object);
  await loop.step(0.1);
});

afterEach(() => {
  for (const list of [asked, toasts]) list.length = 0;
  started.mockClear();
  storage.remove("birthday");
  consent.unstoredBirthday = null;
});

afterAll(() => server.close());

test.each([
  ["an adult", verdict(0, ADULT), "Sat, 01 Jan 2028 08:00:00 GMT", [WELCOME], true],
  ["one who comes of age today", verdict("0", ADULT), "Tue, 28 Feb 2017 08:00:00 GMT", [WELCOME], true],
  ["one who does tomorrow", verdict(0, ADULT), "Mon, 27 Feb 2017 08:00:00 GMT", [WELCOME, TOO_YOUNG], false],
  ["a child", verdict(0, MINOR), "Sat, 01 Jan 2028 08:00:00 GMT", [WELCOME, TOO_YOUNG], false],
  ["another's number", verdict(1), "", ["身份证号与姓名信息不匹配！"], false],
  ["an unknown number", verdict(2), "", ["查无记录"], false],
  ["a refusal", '{"code":400}', "", [FAILED], false],
  ["nonsense", "<html>", "", [FAILED], false],
  ["null", "null", "", [FAILED], false],
  ["a birthday that is no date", verdict(0, "20151340"), "", [FAILED], false],
])("the service tells of %s", async (_, text, date, words, isAdmitted) => {
  Object.assign(service, { text, date });
  for (const press of [1, 2]) panel.commitBtn.node.emit("click", press);
  await settle();
  expect([toasts, started.mock.calls.length, panel.node.active]).toEqual([words, Number(isAdmitted), !isAdmitted]);
  expect(asked).toHaveLength(1);
  expect(asked[0]).toMatchObject({ url: "/idcard/validate", appcode: "APPCODE secret" });
  expect(Object.fromEntries(asked[0].form)).toEqual({ idCardNo: "11010519990228002X", name: "王&小明" });
});

test.each([
  ['{"msg":"余额不足"}', "余额不足"],
  ["Bad gateway", FAILED],
])("a server that fails with %s", async (text, words) => {
  Object.assign(service, { status: 502, text });
  await panel.OnCommit();
  expect([toasts, storage.get("birthday")]).toEqual([[words], null]);
});

test("without a date nobody is judged, and the next press asks for it again; then no second check is possible", async () => {
  Object.assign(service, { text: verdict(0, MINOR), date: "" });
  await Promise.all([panel.OnCommit(), settle()]);
  expect([toasts.splice(0), started.mock.calls.length]).toEqual([[WELCOME, FAILED], 0]);
  service.date = "Sat, 01 Jan 2028 08:00:00 GMT";
  await panel.OnCommit();
  await panel.OnCommit();
  expect([toasts, asked.length]).toEqual([[TOO_YOUNG, "不能重复认证！"], 1]);
});

test("a browser looks at the number alone, and a damaged birthday doesn't lock the player out", async () => {
  host.id = "MOBILE_BROWSER";
  clock.wallTime = Date.UTC(2028, 0, 1);
  storage.set("birthday", "unknown");
  await panel.CheckAge();
  for (const text of ["1101051999022800", "110105abcdefgh002X", "11010519990228002X"]) {
    panel.inputNumber.text = text;
    await panel.OnCommit();
  }
  expect(toasts).toEqual([TOO_YOUNG, "输入错误，请重新输入", FAILED, WELCOME]);
  expect([storage.get("birthday"), started.mock.calls.length, asked.length]).toEqual([ADULT, 1, 0]);
});

test("a device that can't store the verdict still lets an adult in, and the service is asked once", async () => {
  vi.spyOn(storage, "set").mockReturnValueOnce(false);
  Object.assign(service, { text: verdict(0, ADULT), date: "" });
  await Promise.all([panel.OnCommit(), settle()]);
  service.date = "Sat, 01 Jan 2028 08:00:00 GMT";
  await panel.OnCommit();
  expect([started.mock.calls.length, asked.length]).toEqual([1, 1]);
});

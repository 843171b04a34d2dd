import { expect, playThrough } from "#tests/play";

const host = { global: "tt" };
/** On this host the tables come from the publisher's server. It doesn't exist here, so those of the build are used. */
const expectedErrors = [/pebko_cs\//];

playThrough("game_b", "on a host the game starts after its login", { host, expectedErrors }, async (game) => {
  await game.until("PlotPage");
  const calls = (await game.hostCalls()).map(([operation]) => operation);
  expect(calls).toEqual(expect.arrayContaining(["getUpdateManager", "login", "setKeepScreenOn"]));
});

const refusing = { host: { ...host, failures: { login: { errMsg: "offline" } } }, expectedErrors };

playThrough("game_b", "where the login fails the player is told, and can try again", refusing, async (game) => {
  await game.until("LoadingView/retry");
  await game.shot("refused");
  await game.tap("LoadingView/retry");
  await game.until("LoadingView/retry");
  expect((await game.hostCalls()).filter(([operation]) => operation === "login")).toHaveLength(2);
});

import { expect, test, vi } from "vitest";

test.each([
  ["https://ids.test", "https://ids.test"],
  ["http://ids.test/check", "https://ids.test/check"],
  [" HTTP://ids.test", "https://ids.test"],
  ["//ids.test", "https://ids.test"],
  ["ids.test", "https://ids.test"],
  ["", ""],
])("names and ID numbers go to %j as %j", async (entered, used) => {
  vi.resetModules();
  vi.stubEnv("WITH_DRIVER", "");
  vi.stubEnv("VITE_ID_SERVICE", entered);
  expect((await import("./settings")).SETTINGS.idService).toBe(used);
});

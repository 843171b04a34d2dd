import { expect, test } from "vitest";
import { getBrowserName, isMobile } from "./browser";
import { calcDimensions, devices } from "./devices";

test.each([
  ["设计分辨率", 1920, 1080, 607, 1080],
  ["iPad Pro", 1920, 1080, 810, 1080],
  ["设计分辨率", 400, 900, 400, 711],
  ["全屏", 400, 900, 400, 900],
  ["iPhone 15", 0, 0, 0, 0],
  ["iPhone 15", 500, 0, 0, 0],
])("%s in %i x %i", (name, width, height, ...frame) => {
  const size = calcDimensions(devices.find((device) => device.name === name)!, { width, height });
  expect([size.width, size.height]).toEqual(frame);
});

test.each([
  ["Windows Chrome/130 Safari/537 Edg/130", "Edge", false],
  ["Macintosh Safari/605", "Safari", false],
  ["Windows Chrome/130 MicroMessenger/7", "WeChat", true],
  ["Windows Chrome/130 QQBrowser/9 MicroMessenger/7", "QQ Browser", false],
  ["Linux; ANDROID 14; Chrome/130 BaiduBrowser", "Baidu Browser", true],
  ["iPad", "Browser", true],
])("%s", (userAgent, name, mobile) => {
  expect([getBrowserName(userAgent), isMobile(userAgent)]).toEqual([name, mobile]);
});

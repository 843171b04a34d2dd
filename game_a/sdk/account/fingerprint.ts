import { createCanvas, page } from "#engine/page";

/** A text that identifies this device as well as possible. Properties that the browser doesn't reveal are left out. */
export function deviceFingerprint(): string {
  const { cores, memory, timeZoneOffset, language, screenWidth, screenHeight, colorDepth } = page.deviceFacts;
  const graphics = attempt(() => page.graphicsName, "WebGL 指纹获取失败");
  const parts = [
    attempt(trialDrawing, "Canvas 指纹获取失败"),
    page.userAgent,
    cores && `cores:${cores}`,
    memory && `memory:${memory}`,
    `tz:${timeZoneOffset}`,
    language && `lang:${language}`,
    screenWidth && `screen:${screenWidth}x${screenHeight}x${colorDepth}`,
    graphics && `gpu:${graphics}`,
  ];
  return parts.filter(Boolean).join("|");
}

function trialDrawing(): string {
  const pen = createCanvas(300, 150);
  pen.textBaseline = "top";
  pen.font = "14px Arial";
  pen.fillStyle = "#f60";
  pen.fillRect(0, 0, 100, 30);
  pen.fillStyle = "#069";
  pen.fillText("proxy-detector", 2, 15);
  return pen.canvas.toDataURL("image/png");
}

function attempt(read: () => string | undefined, warning: string): string | undefined {
  try {
    return read();
  } catch {
    console.warn(warning);
  }
}

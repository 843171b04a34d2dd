export interface Size {
  width: number;
  height: number;
}

/** Only its aspect ratio is used. */
export interface Device extends Size {
  name: string;
}

export const DESIGN: Device = { name: "设计分辨率", width: 750, height: 1334 };
export const WHOLE_WINDOW: Device = { name: "全屏", width: 0, height: 0 };

export const devices: Device[] = [
  DESIGN,
  WHOLE_WINDOW,
  { name: "iPhone SE", width: 375, height: 667 },
  { name: "iPhone 12/13", width: 390, height: 844 },
  { name: "iPhone 15", width: 393, height: 852 },
  { name: "iPhone 14 Pro Max", width: 430, height: 932 },
  { name: "Samsung S24 Ultra", width: 412, height: 915 },
  { name: "Xiaomi 14", width: 393, height: 852 },
  { name: "Huawei Mate 60 Pro", width: 392, height: 852 },
  { name: "OPPO Find X7", width: 412, height: 919 },
  { name: "iPad mini 6", width: 744, height: 1133 },
  { name: "iPad Pro", width: 1024, height: 1366 },
];

/** The largest size with the device's aspect ratio that fits into the window. */
export function calcDimensions(device: Device, { width, height }: Size): Size {
  if (device === WHOLE_WINDOW) return { width, height };
  const ratio = device.width / device.height;
  if (width / height >= ratio) return { width: Math.round(height * ratio), height };
  return { width, height: Math.round(width / ratio) };
}

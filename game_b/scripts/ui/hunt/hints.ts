export const HINTS = { charge: "长按蓄力扔出绳索", pull: "快速点击屏幕将进度条涨满" } as const;

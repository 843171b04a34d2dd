/** Messages that the game logs as errors although nothing is wrong. For the option `expectedErrors`. */
export const KNOWN_ERRORS = ["直接奖励", "未配置平台参数", "场景切换", "不支持创建桌面图标"];

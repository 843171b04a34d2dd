// Short samples, in the device's own letters. THE OPERATOR REPLACES BOTH before the game is published. @unseen
import type { LegalText } from "../../shell/splash";

const SAMPLE = "（本文为示例，发布前由运营方替换为正式文本。）";

/** Three blocks of about two thousand characters each. */
export const privacyPolicy: LegalText = (game) => [
  `欢迎使用《${game}》！\n本政策说明《${game}》如何处理您的个人信息。\n${SAMPLE}\n\n一、我们收集的信息\n游戏进度保存在您的设备上。进行实名认证时，您填写的姓名和身份证号仅用于核验年龄。`,
  "二、信息的使用\n我们仅为提供游戏服务、履行法定义务而使用上述信息，不会向无关的第三方提供。",
  "三、您的权利\n您可以随时停止使用本游戏，并可联系运营方查询、更正或删除您的个人信息。",
];

/** Four blocks. */
export const userAgreement: LegalText = (game) => [
  `欢迎使用《${game}》！\n您在使用《${game}》之前，应当阅读并同意本协议。\n${SAMPLE}\n\n一、服务内容\n本游戏为您提供休闲娱乐服务，具体内容以实际提供为准。`,
  "二、使用规则\n请合法、文明地使用本游戏，不得利用技术手段破坏游戏的正常运行。",
  "三、虚拟物品\n游戏中的金币等虚拟物品仅限在本游戏内使用，不能兑换为法定货币。",
  "四、其他\n如对本协议有任何疑问，请联系运营方。",
];

/*
 * Holds the spoken lines of five scenes as short tuples, which the chapter table expands into full
 * rows. Position carries meaning: a scene's place in the exported list becomes its id, and a
 * line's place in its scene becomes its order and the second number of its Dub key, so the first
 * line of the third scene gets c3_1. Inserting, removing or moving a line renumbers the lines
 * after it, and whatever is stored under their Dub keys has to move along.
 */
import type { Mood } from "../../scripts/core/moods";

/** Where a line is shown: in a bubble in the scene, or in the dialogue window. */
const bubble = 1;
/**
 * Both numbers go into the Type column of the chapter rows unchanged. As literal constants they
 * also let the compiler reject a line of any other type.
 */
const board = 2;

/** Figures that only appear in the opening of the market: the two cousins arguing, and later only him. */
const WITH_SISTER = 7001;
/**
 * Speaks as 钱多珠. The constant is named after the person she stands with, so she is WITH_BROTHER
 * and he is WITH_SISTER.
 */
const WITH_BROTHER = 7002;
/**
 * The name 钱多宝 would find his first row, 3003, so his other figures can only be reached by id.
 */
const ALONE = 7003;

/** Moods are only visible in the dialogue window. */
type Line = [type: typeof bubble | typeof board, speaker: string | number, text: string, mood?: Mood];

/**
 * Becomes chapter 1. It has 15 lines, so their orders run from 1 to 14 and end with 0.
 */
const DRIVEN_OUT: Line[] = [
  [bubble, "大舅妈", "你爸连人带玉跑了，你还敢上桌？呸！……没说你，瓜子瘪的。"],
  [bubble, "大舅", "我是讲道理的人。道理就是：门在那边。"],
  [bubble, "苗青禾", "您这道理有点干，我给添碗汤。——哎呀，手滑！"],
  [bubble, "大舅", "我的新裤子！端盘子的，你也——出去！"],
  [bubble, "林远", "大舅，踢我可以，别踢着端汤的。"],
  [bubble, "林远", "我爸不会跑。他过个马路，都要等三个绿灯。"],
  [bubble, "大舅妈", "跑路的时候，他可一个灯都没等！呸，又一颗瘪的。"],
  [bubble, "大舅", "欠条我替你写了，字也替你签了，不用谢！"],
  [bubble, "钱多宝", "表弟，你的床我拆了。我的鞋，也得有个家。"],
  [bubble, "钱多宝", "往后见着我，绕着走。我的影子也挺贵。"],
  [bubble, "林远", "表哥，你影子上粘着块口香糖。"],
  [bubble, "小舅", "外、外甥，大哥叫我拿棍子送送你。我就意思意思……"],
  [bubble, "林远", "小舅，你手抖什么？"],
  [bubble, "小舅", "我……我没吃晚饭！看棍！"],
  [bubble, "林远", "我走了，不回头。哪天这扇门自己开了，我再回来吃饭。"],
];

const MARKET_OPENS: Line[] = [
  [board, "唐八斗", "吉时到！琳琅玉市，重新开张！老板，请说两句！", "glad"],
  [board, "林远", "街坊们好。本店卖真玉，实话白送。"],
  [board, "苗青禾", "就两句？我给你写了三页呢！", "startled"],
  [board, "唐八斗", "第三句由客人说！诸位，哪位头一个进门？", "glad"],
  [board, "陈婆婆", "我！我先坐会儿，膝盖不等人。"],
  [board, "行商老郝", "好说好说！头一天，头一单，算我的！", "glad"],
  [board, "唐八斗", "慢着！门口那块红布掀开了——哟，门板大一块玉！", "startled"],
  [board, "林远", "玉不敢说。瓜，是好瓜。", "glad"],
  [bubble, "唐八斗", "诸位让一让！有人抬着宝贝来道喜——哎哟，真是冬瓜味！"],
  [board, "苗青禾", "林远，抬瓜的那两位，你认识。", "startled"],
  [board, "林远", "一个是我表哥。另一个怎么是表姐？", "startled"],
  [board, "苗青禾", "看她的脸，也是刚知道自己抬的是什么。", "glad"],
  [board, "林远", "先别急，听他们吵完。"],
  [bubble, WITH_BROTHER, "钱多宝！你说这是祖传美玉，怎么还掉色？"],
  [bubble, WITH_SISTER, "姐，你小点声！绿漆还没干，当然掉！"],
  [bubble, WITH_BROTHER, "你拿我的名字卖冬瓜？！我替咱妈教教你！"],
  [board, "林远", "这一巴掌，冬瓜都熟了。", "startled"],
  [board, "苗青禾", "表姐往咱们这边来了。可表哥背后，还站着一位。"],
  [board, "林远", "胡大吉。我说呢，冬瓜自己不会刷漆。"],
];

const SHOP_IS_BACK: Line[] = [
  [bubble, "胡大吉", "恭喜恭喜！不过这条街的规矩，是我定的。"],
  [bubble, "林远", "胡老板，您定的规矩，您自己守吗？"],
  [board, "胡大吉", "少废话！第一条：开玉市要五样信物，你有吗？", "cross"],
  [board, "林远", "铜钥匙、玉市印、旧门牌、开市锣、金算盘。您亲手输给我的。"],
  [board, "胡大吉", "……第、第二条！要有保人！写在请柬上的不算！", "startled"],
  [board, "陈婆婆", "我保！我八十二了，没赖过一碗粥钱。", "glad"],
  [board, "阿强", "我也保！我力气大，字写得也大！", "glad"],
  [board, "阿布", "咚咚！这是我的签名！", "glad"],
  [board, "胡大吉", "你们捆一块儿，也买不起我这顶帽子！", "cross"],
  [board, "苗青禾", "帽子里的价签还没剪，三十九块九。", "glad"],
  [board, "胡大吉", "你、你看错了！那是帽子的生日！", "startled"],
  [board, "林远", "胡老板，假玉是你出的货，我表哥只是喊得响。", "cross"],
  [board, "胡大吉", "有证据吗？谁看见了？谁敢说？", "cross"],
  [board, "苗青禾", "林远，你听，门外有高跟鞋的声音。"],
  [board, "林远", "是三娘。她说过，今天来还一笔旧账。", "glad"],
  [bubble, "白三娘", "我看见了。我也敢说。"],
  [bubble, "胡大吉", "白、白三娘！店都还你了，你还来干什么！"],
  [bubble, ALONE, "三娘，我只负责喊，不负责真……"],
  [bubble, "白三娘", "喊了半条街的假话，脸皮够厚。我来量量，有几层。"],
  [bubble, "白三娘", "八层。回家用凉毛巾敷，明天来扫地，工钱照算。"],
  [bubble, "白三娘", "胡大吉，这一下，替当年那个喊“再来一把”的我打的。"],
  [bubble, "白三娘", "老板，地扫干净了。开门，做生意。"],
  [bubble, "胡大吉", "我的帽子……三十九块九呢……"],
  [board, "苗青禾", "你看，门口排队的人拐了三个弯，像咱们石巷。", "glad"],
  [board, "林远", "爸，铺子回来了。您慢慢走，我等得起。", "sad"],
];

/**
 * Becomes chapter 4. Its last line breaks off, and the next scene picks up from there, so the two
 * must stay neighbours in the exported list.
 */
const UNDER_THE_STAGE: Line[] = [
  [bubble, "二舅", "外甥别怕！天大的事，先吃面！面我端来了！"],
  [bubble, "二舅", "老三，你也吃一碗？吃饱了好说实话。"],
  [bubble, "林远", "三舅，台子是我的了。您下来，我要掀地板。"],
  [bubble, "三舅", "外甥，地板下面凉。三舅都是为你好。"],
  [bubble, "二舅", "老三，那晚的车，是你排的吧？"],
  [bubble, "二舅", "姐夫欠债的话，是你传的吧？"],
  [bubble, "二舅", "我面馆的醋，也是你换成酱油的吧！"],
  [bubble, "三舅", "醋是大哥换的！……车，我只想叫它抛锚的。"],
  [bubble, "林远", "六块石头，六个字：账在戏台底下。"],
  [bubble, "三舅", "六块？你竟然一块一块，全找着了？"],
  [bubble, "二舅", "他慢嘛！慢的人，什么都捡得着！"],
  [bubble, "三舅", "好，好，好。账本我自己请出来。最后一出，你们坐好。"],
  [bubble, "三舅", "都别动！这是打野猪的麻醉枪，一针，睡三天！"],
  [bubble, "林远", "三舅，您拿反了。"],
  [bubble, "二舅", "真拿反了！哈哈哈！"],
  [bubble, "二舅", "老三，你小时候拿筷子，也是反的。"],
  [bubble, "二舅", "放下吧，回来吃面。我给你留着一碗呢。"],
  [bubble, "三舅", "二哥……别说面！一说面我就唱不下去！"],
  [bubble, "林远", "三舅，您骗我的每一句，前头都有一声“外甥”。"],
  [bubble, "林远", "那一声，有没有真过？"],
  [bubble, "三舅", "……有过。第一声，是真的。"],
  [bubble, "三舅", "可惜戏比人长！看针！"],
  [bubble, "三舅", "二哥你扑什么！我瞄的是灯！"],
  [bubble, "二舅", "外甥！账本我抱住了！面……别坨了——"],
];

/**
 * Becomes chapter 5. The doctor's sentence is split over three rows on purpose: each row is shown
 * as its own bubble, and the joke needs the last words to come separately.
 */
const LAST_BUTTON: Line[] = [
  [bubble, "林远", "二舅！二舅你醒醒！"],
  [bubble, "二舅", "外甥……二舅有句话……藏了二十年……"],
  [bubble, "二舅", "那碗炸酱面……其实……没有炸……"],
  [bubble, "林远", "二舅！！宋大夫，快！快啊！"],
  [bubble, "宋大夫", "别……急……"],
  [bubble, "宋大夫", "他……只……是……"],
  [bubble, "宋大夫", "……睡……着……了……"],
  [bubble, "林远", "您下回，能不能先说最后三个字！"],
];

/** The last line of each scene has the order 0, which ends the scene. */
export const VOICED_SCENES = [DRIVEN_OUT, MARKET_OPENS, SHOP_IS_BACK, UNDER_THE_STAGE, LAST_BUTTON];

/*
 * Holds the spoken lines of merchants, beggars, blacksmiths and bodyguards, one Pools object for
 * each trade. PoolsOf finds the object by identity, Choose takes one of its arrays by the type of
 * the moment, and Line draws from that array, avoiding the line last drawn from it. {玩家} is filled
 * in afterwards by BehaviorMgr from a context without sect, family or activity, so tokens for
 * those would stay in the text as written.
 */
namespace Canglan.Game.Npc;

/// What they say.
partial class FunctionalNpcTalkProvider
{
    /// <summary>
    /// Shared by rich and travelling merchants, so the words have to suit a shopkeeper as well as
    /// somebody on the road.
    /// </summary>
    static readonly Pools merchant = new()
    {
        GreetingGood = ["贵客临门，{玩家}要货只管开口。", "与{玩家}做生意，讲究诚信。", "多谢{玩家}照顾生意。"],
        GreetingNormal = ["买卖讲究公平，{玩家}随意看看。", "行走江湖做买卖，不敢怠慢。", "有货在身，有需便说。"],
        GreetingBad = ["做生意也要规矩，{玩家}别想占便宜。", "你若来闹事，别怪我不客气。", "买卖归买卖，{玩家}别乱来。"],
        RobLose = ["财物给你，放我一条生路。", "生意人不争斗，货你拿去。", "求财而已，别伤人。"],
        RobWin = ["敢动商人的货，找死。", "护镖在此，你还敢伸手？", "这条路不是你能走的。"],
        ChallengeStart = ["生意归生意，既要挑战便来。", "要争地位，就用实力说话。", "挑战便是，规矩我懂。"],
        ChallengeWin = ["技不如人，江湖规矩我认。", "你赢了，这名头归你。", "承让了。"],
        ChallengeLose = ["想夺地位？先回去练。", "江湖地位不是白来的。", "还差些火候。"],
        RenqingLow = ["人情不足，生意难讲。", "规矩如此，人情不够便罢。", "人情未到，恕难相助。"],
        Mission = ["我只做买卖，不接差事。", "商路奔波，没空接任务。", "你找别人吧，我只谈生意。"],
    };

    /// <summary>
    /// What was said last is remembered by its text. 你赢了。 stands here and among the bodyguard's
    /// lines for the same moment, so once a beggar has said it, a bodyguard asked next chooses from
    /// his other two.
    /// </summary>
    static readonly Pools beggar = new()
    {
        GreetingGood = ["多谢{玩家}施舍，愿你一路平安。", "好人有好报，{玩家}行善积德。", "承你恩惠，感激在心。"],
        GreetingNormal = ["行行好，给口饭吃。", "穷途末路，还望{玩家}施舍。", "一文也好，半口也罢。"],
        GreetingBad = ["有钱人都一个样，{玩家}别来烦我。", "哼，冷眼旁观也不奇怪。", "我命苦，世道更苦。"],
        RobLose = ["我穷得只剩命了。", "连乞儿都抢，真是可笑。", "你赢了，我还能给什么？"],
        RobWin = ["你连乞儿都不放过？", "这点破命你也要？", "我虽穷，也不好欺。"],
        ChallengeStart = ["你要挑战江湖地位？与我何干，但既然要打，就来吧。", "我不过乞儿，你若执意，便来。", "想打就打，别多话。"],
        ChallengeWin = ["我败了，也无地位可言。", "输便输，乞儿不争名。", "你赢了。"],
        ChallengeLose = ["连乞儿都赢不了？", "你还需多练。", "江湖不是你想的那样。"],
        RenqingLow = ["我都囊中羞涩，哪来人情。", "连我都难保温饱，谈何人情。", "我自顾不暇，帮不了你。"],
        Mission = ["我连饭都吃不起，哪有差事。", "穷人自顾不暇，别找我。", "我无能为力。"],
    };

    /// <summary>
    /// With three lines in an array, two are left to choose from after one has been said. An array
    /// with a single line would repeat it every time.
    /// </summary>
    static readonly Pools blacksmith = new()
    {
        GreetingGood = ["若要趁手兵器，{玩家}尽管说。", "多谢{玩家}关照，铁火不息。", "我这炉火只为好客而旺。"],
        GreetingNormal = ["打铁忙着，{玩家}有话直说。", "手艺在此，愿意就看。", "锻铁声声，不便多言。"],
        GreetingBad = ["别挡着我炉火，{玩家}退开。", "碍我打铁，后果自负。", "我忙得很，别来烦。"],
        RobLose = ["我认输，别砸了炉子。", "铁锤虽硬，人也有输的时候。", "你赢了，别再动手。"],
        RobWin = ["想抢我炉里的东西？做梦。", "铁锤下去，你就知道。", "敢打劫打铁人？自讨苦吃。"],
        ChallengeStart = ["锤下论英雄。", "要挑战便来，别扰我炉火。", "动手吧。"],
        ChallengeWin = ["你赢了，我服。", "技不如人，认输。", "承让。"],
        ChallengeLose = ["火候不到，再练。", "你还差得远。", "这点本事也敢挑战？"],
        RenqingLow = ["手头紧，人情也难开口。", "规矩在此，人情不足。", "这事帮不了你。"],
        Mission = ["有事说事，别让我离炉。", "我手里有活，分身乏术。", "这事你另找他人。"],
    };

    /// <summary>
    /// These lines speak of a master without naming him, as no token for one is known to
    /// TalkContext.
    /// </summary>
    static readonly Pools bodyguard = new()
    {
        GreetingGood = ["有我在侧，{玩家}放心便是。", "护主为责，{玩家}不必担心。", "路上若有事，我自会出手。"],
        GreetingNormal = ["职责在身，闲人勿近。", "护主为先，少言为宜。", "靠近可以，规矩要守。"],
        GreetingBad = ["再靠近一步，别怪我动手。", "你若无礼，我不会客气。", "护主在身，你最好退开。"],
        RobLose = ["护主不周，愿赔一切。", "我输了，别伤我主。", "请放过我主。"],
        RobWin = ["想动我护的人，先过我这关。", "护主之责，不容你放肆。", "滚开！"],
        ChallengeStart = ["护主在身，你想挑战便来。", "既要比试，那就开始。", "动手吧。"],
        ChallengeWin = ["技不如人，我认。", "承让了。", "你赢了。"],
        ChallengeLose = ["不自量力。", "还差得远。", "回去再练。"],
        RenqingLow = ["职责在身，不谈人情。", "我只护主，别谈人情。", "规矩如此，恕难通融。"],
        Mission = ["护主为先，别谈差事。", "我只管护卫，不接任务。", "职责在身，无法离开。"],
    };

    /// <summary>
    /// The arrays are required, so a new trade doesn't compile until it has words for all these
    /// moments. It also needs its case in PoolsOf, or its people speak from the talk table. An
    /// empty array would compile, but Draw then gives null and TryGetTalk reports false.
    /// </summary>
    sealed class Pools
    {
        /// <summary>
        /// Chosen by how the speaker stands to the player. They also serve any type that Choose has
        /// no case for, so they should make sense outside a greeting too.
        /// </summary>
        public required string[] GreetingGood, GreetingNormal, GreetingBad;

        /// They have lost to a robber, or beaten one.
        public required string[] RobLose, RobWin;

        /// Somebody challenges their rank; who wins or loses is the challenger.
        public required string[] ChallengeStart, ChallengeWin, ChallengeLose;
        /// <summary>
        /// RenqingLow answers 索取_人情不足 alone. Mission answers any other type with 任务 in it that has
        /// no case of its own, whatever the errand, so its lines can't go into details.
        /// </summary>
        public required string[] RenqingLow, Mission;
    }
}

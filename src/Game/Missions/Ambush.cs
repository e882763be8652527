/*
 * Decides after a step whether robbers stop an escort, and runs their scene. Strikes does the
 * checks, counts the attack on the mission and hands Play to the director. Play gathers the
 * robbers, lets one speak and asks the player to fight or yield. Yielding or losing leads to
 * HandOver, which gives up the mission; a won fight leaves it as it was.
 */
namespace Canglan.Game.Missions;

/// <summary>Robbers who want the valuables that the player escorts. They come at most five times for each load.</summary>
public sealed class Ambush(ProtectMissionData escort)
{
    const int Chance = 5, Most = 5;

    static readonly string[] names = ["黑衣人", "山大王", "蒙面客"];

    static readonly string[] jieBiaoContent =
    [
        "此路是我开,此树是我栽培,还不赶快把你的货物给我留下", "我今天不想动手,我只要货物,给我我就放你走", "有人派我来劫镖,你给是不给",
        "识相的赶紧把镖车留下，饶你们一命！", "哈哈，今日这趟镖车归我了，识趣的速速退下！", "你们这些镖师，敢与我等为敌，真是找死！",
        "把镖车留下，饶你们不死！", "今日我兄弟几个正缺盘缠，借你们的镖车一用！", "此地乃我等地盘，留下镖车，速速退去！",
        "你们这些镖师，胆敢护镖过此，真是活得不耐烦了！", "交出镖车，饶你们不死，否则休怪我等无情！",
        "哈哈，今日这趟镖车是我等的了，识相的速速退下！",
    ];

    /// <summary>After each step of a walk: whether robbers stop the player. Their scene has begun then.</summary>
    public static bool Strikes()
    {
        var escort = GameData.I.currentMissions.OfType<ProtectMissionData>().FirstOrDefault();
        // The pattern fails without an escort as well as after five attacks. Nor may a scene begin
        // while talk isn't ready or another scene is playing.
        if (escort is not { enemyCount: < Most } || !TalkMgr.IsReady || Session.I.Director.Playing != null) return false;
        if (!Helper.GetChance(Chance)) return false;
        // Counted before the scene, which quotes the number: the first attack says 第1次. It counts
        // however the scene ends.
        escort.enemyCount++;
        Session.I.Director.Play("劫镖", new Ambush(escort).Play);
        return true;
    }

    async Task Play()
    {
        var robbers = Gather();
        // Gather returns at least one robber, so there is a last one to speak.
        await TalkMgr.I.Say(robbers[^1], $"{jieBiaoContent.Line()}(第{escort.enemyCount}次劫镖)", isLeft: false);
        if (!await WarningWindow.Ask("是否放弃货物\r\n放弃货物将导致任务失败", "开打", "交出"))
            await HandOver("好吧,货就交给你了,告辞");
        else if (!await new Encounter(robbers, CombatType.Adventure, PlayerManager.Instance.GetCurrentPlaceType).Play())
            await HandOver("(实在打不过,只得交出货物......)");
    }

    List<Character> Gather()
    {
        var strength = LevelByAdventure.Instance.GetRange(escort.currentTitle);
        // Next(101) draws 0 to 100: 0 to 14 bring three robbers, 15 to 29 two, and 30 to 100 one.
        var count = Host.Current.Random.Next(101) switch { < 15 => 3, < 30 => 2, _ => 1 };
        return [.. Enumerable.Range(0, count).Select(_ =>
        {
            // Strength is drawn anew for each robber from the range of the mission's title.
            var robber = CharacterMgr.Instance.GetCharacter(strength.Draw());
            robber.cNamhe = names.Random();
            return robber;
        })];
    }

    async Task HandOver(string words)
    {
        // The mission is given up before the player's words are shown.
        escort.GiveUp();
        await TalkMgr.I.Say(GameData.Player, words, isLeft: true);
    }
}

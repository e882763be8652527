/*
 * Works out the odds of freeing a prisoner, lets the player try the lock and settles what follows.
 * Rescue drives it: it shows the chance from CalculateRescueChance, cut by day, and asks before
 * anything is staked. A failed lock only adds to badFrame, while an open one leads to Free, where
 * the world has the last word on whether the prisoner gets out.
 */
namespace Canglan.Game.Interaction;

/// <summary>Breaking somebody out of a town's prison. It costs no days, but whoever fails is wanted for it.</summary>
public static class PrisonRescue
{
    const int MaxRescueChance = 40, Gratitude = 10, Penalty = 3;
    const float ByDay = 0.7f;

    static readonly string[] PrisonRescueTalks =
        ["多谢你出手相救，此恩他日必报。", "这份恩情我记下了，日后若有差遣，尽管开口。", "若非你相助，我恐怕难见天日。"];

    public static void ShowPrisonGuardDialog() => TalkMgr.I.Show(
        SpriteMgr.GetSprite("狱卒"), "狱卒", "囚房重地，不可随意喧哗", isLeft: false, interaction: true);

    /// <summary>In percent, by night: a skilled hand counts most, then who of the two is the better person.</summary>
    public static int CalculateRescueChance(Character prisoner)
    {
        var player = GameData.Player;
        // The root makes early levels count most: level 0 gives 1, level 36 gives 0.6 * 39 + 1 =
        // 24.4, level 100 gives 40. Between equals that makes 24 by night and 17 by day.
        var skill = MathF.Sqrt(Math.Clamp(player.GetJiYiLevel(JiYiData.SHOUYI) / 100f, 0, 1)) * (MaxRescueChance - 1) + 1;
        var ratio = MathF.Pow((float)Math.Max(player.AllAtt, 1) / Math.Max(prisoner.AllAtt, 1), 0.6f);
        return Math.Clamp((int)MathF.Round(skill * Math.Clamp(ratio, 0.75f, 1.25f)), 1, MaxRescueChance);
    }

    public static int ApplyDaytimeRescuePenalty(int chance) => Math.Max(1, (int)MathF.Round(chance * ByDay));

    public static async Task Rescue(CharacterBehavior prisoner)
    {
        var (chance, note) = (CalculateRescueChance(prisoner.character), "");
        if (!DayMgr.Instance.isNight) (chance, note) = (ApplyDaytimeRescuePenalty(chance), "\r\n白天行事，成功率降低30%");
        if (!await FuntionWindows.Ask("解救此人", $"解救成功率{chance}%{note}\r\n是否确认解救{prisoner.GetName()}？")) return;
        // A null from the lock matches neither test below, so it costs nothing. Whoever is no
        // longer in prison skips the lock and is left to Free.
        var isOpen = prisoner.IsInPrison() ? await LockPickWindow.Pick(chance, MaxRescueChance) : true;
        if (isOpen == false)
        {
            GameData.I.characterEvent.badFrame += Penalty;
            MessageUI.Tell($"解救失败，通缉+{Penalty}");
        }
        else if (isOpen == true) await Free(prisoner);
    }

    static async Task Free(CharacterBehavior prisoner)
    {
        // Has to come first: gratitude, memory and mission progress are only for a prisoner who
        // really got out.
        if (!GameData.World.TryRescueNpcFromPrison(prisoner))
        {
            MessageUI.Tell("此人已不在牢中");
            return;
        }
        prisoner.character.OnRelationChange(Gratitude);
        prisoner.character.AddNpcMemory(NpcMemorySourceType.Player, (int)PlayerMemoryActionType.PrisonRescue);
        PrisonWindow.I.RefreshIfOpen();
        await TalkMgr.I.Say(prisoner.character, PrisonRescueTalks.Line(), isLeft: false);
        ConverstionWindow.I.Close();
        CharacterPrisonRescueMission.CompleteRescue(prisoner.character);
    }
}

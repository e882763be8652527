/*
 * Holds the state of one fair, which TownActivitySystem makes, opens by setting the phase and
 * finally removes.
 */
namespace Canglan.Game.World;

/// <summary>The fair of a town or village.</summary>
[MessagePackObject(true)]
public sealed class TownActivityData : WorldActivityData
{
    public string cityId = "", cityName = "";
    public TownActivityPhase phase;
    public bool isVillage;

    /// <summary>
    /// Worked out from the phase, so it isn't saved with it.
    /// </summary>
    [IgnoreMember] public override bool IsOpen => phase == TownActivityPhase.Active;
    [IgnoreMember] public string startMsg => $"来自{cityName}的消息：{activityName}已经开始，热闹非凡。";

    public override string GetSignSubTitle() => cityName;

    public override void EnsureIdentity()
    {
        base.EnsureIdentity();
        // Set after the base call, so that this type stands whatever the base does.
        advType = TYPE_TOWN_ACTIVITY;
    }

    public override string BuildDetail() =>
        encounterDetail != "" ? encounterDetail : $"{cityName}正在举行{activityName}，人头攒动、热闹非凡。";
}

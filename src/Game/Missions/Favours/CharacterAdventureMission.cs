/*
 * Sends the player against a den drawn from a ladder of titles. TryGenerate copies the den's id
 * and strength into the errand, and the interface members then expose the id and the stored
 * adventure. On completion, experience and an achievement count are added to what the base class
 * pays.
 */
namespace Canglan.Game.Missions;

/// <summary>A den near the giver has to go.</summary>
[MessagePackObject(true)]
public sealed class CharacterAdventureMission : CharacterMission, IAdventureMission
{
    public string adventureID = "";
    public AdventureData? data;

    /// The strength of whoever was there when it was asked for.
    public int diffcult;

    [IgnoreMember] public override string TalkKey => "历练";

    string IAdventureMission.AdventureID => adventureID;
    /// <summary>
    /// Handed out by ref, so a holder of the interface can replace the saved adventure itself, or
    /// set it to null.
    /// </summary>
    ref AdventureData? IAdventureMission.Adventure => ref data;

    protected override string LastWords => "解决了!";

    /// <summary>Whoever asks could nearly manage it alone.</summary>
    public static CharacterAdventureMission TryGenerate(CharacterBehavior giver)
    {
        var ladder = LevelByAdventure.Instance;
        // One step below the giver's own title: a giver at index 4 gets a den from index 3.
        var den = ladder.GetAdventures(ladder.GetTitle(ladder.GetIndex(giver.character.title) - 1)).Random();
        var errand = Ask(giver, new CharacterAdventureMission { adventureID = den.advenTureID, diffcult = den.streath },
            den.adventureName, den.adventureDes);
        (errand.range, errand.exsitTime) = (Helper.Between(5, 39), 12);
        return errand;
    }

    /// <summary>
    /// The asset's present strength comes first; the saved one serves when the id is no longer
    /// known.
    /// </summary>
    public override string GetSubdes() => $"任务难度{AdventureAssetMgr.Instance.Get(adventureID)?.streath ?? diffcult}";
    public override string GetDes() => "帮此人清理一处心头大患";

    public override void MissionComplet()
    {
        base.MissionComplet();
        GameData.Player.OnGianJiYiExp(JiYiData.XUESHI, LearnedFrom(diffcult));
        AchivementData.I.mission++;
    }
}

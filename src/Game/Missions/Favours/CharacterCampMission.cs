namespace Canglan.Game.Missions;

/// <summary>The giver's house has an enemy, into whose camp the player is to sneak. At its goal all is done.</summary>
[MessagePackObject(true)]
public abstract class CharacterCampMission : CharacterMission, IBoundInteractionMission
{
    public string campDiscoverSncCode = "";
    public CampMissionType campMissionType = CampMissionType.Infiltrate;

    [IgnoreMember] public string BoundInteractionSncCode
    {
        get => campDiscoverSncCode;
        set => campDiscoverSncCode = value;
    }

    [IgnoreMember] public abstract string PlaceTag { get; }

    protected abstract string EnemyName { get; }

    /// <summary>The guards are as strong as bearers of this title.</summary>
    protected abstract string EnemyTitle { get; }

    /// <summary>What the maze is called, and what the player says at its goal.</summary>
    protected abstract string MazeName { get; }
    protected abstract string CompleteTalk { get; }

    public override Sprite? GetIcon() => SpriteMgr.GetSprite("mapsign_潜入") ?? base.GetIcon();

    public override string GetSubdes() =>
        $"潜入营寨 {ColorMgr.Package(EnemyName, CharacterTypeMgr.Instance.GetColor(EnemyTitle == "" ? EnemyName : EnemyTitle))}";

    public InteractionData? RestorePlace(InteractionData? found)
    {
        var camp = found as CampQiYuData ?? new() { advType = InteractionData.TYPE_QIYU };
        camp.roundLeft = Math.Max(1, exsitTime);
        (camp.missionName, camp.missionDes) = (missionName, GetDes());
        (camp.completeTalk, camp.campMissionType) = (CompleteTalk, campMissionType);
        camp.runtimeDiscoverData ??= DiscoverData.ForCamp(MazeName, GetDes(), campMissionType, EnemyTitle);
        return camp;
    }
}

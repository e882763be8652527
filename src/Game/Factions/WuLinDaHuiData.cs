namespace Canglan.Game.Factions;

/// <summary>
/// A tournament near a town. The player can fight in it once; then it has no sign any more, but it keeps its grade taken until its
/// months are over.
/// </summary>
[MessagePackObject(true)]
public sealed class WuLinDaHuiData : InteractionData
{
    /// The town that holds it.
    public string cityID = "";
    public WuLinDaHuiType wuLinDaHuiData;

    /// Ids of those who fight in it just now.
    public List<string> eventCharacters = [];
    public bool isHeld;

    [IgnoreMember] public override bool IsOver => isHeld;
    [IgnoreMember] public override Action? OnClickEnter => () => Session.I.Director.Play("a tournament", Hold);

    [IgnoreMember] public WuLinDaHuiConfig Config => WuLinDaHuiConfig.GetOrDefault(wuLinDaHuiData);
    [IgnoreMember] public Loc EventLoction => GameData.GetCity(cityID).loc;

    public override Sprite? GetSprite() => SpriteMgr.GetSprite("世界图标_大事件图标");
    public override string GetName() => Config.DisplayName;
    public override string GetDes() => $"隔上三五年才举办一回的{GetName()},来自江湖的各路英雄都来参加此次大会,"
        + "其中不乏有其弟子或师父。各大门派也都纷纷前来观摩。";
    public override string GetDes_Second() => " ";

    public bool CanBuildParticipants(out string reason)
    {
        reason = "";
        return Config.AllowLegacyFallbackParticipants || DaHuiFighters.Find(Config, out reason) != null;
    }

    /// <summary>The player first, then the others, who are called to the town and kept there. None when too few can come.</summary>
    public List<Character>? GetCharacters()
    {
        if (DaHuiFighters.Find(Config, out var reason) is not { } fighters)
        {
            Host.Current.Log.Warning($"[WuLinDaHuiData] 参赛人数不足，无法生成大会选手：{reason}");
            return null;
        }
        foreach (var fighter in fighters)
        {
            eventCharacters.Add(fighter.character.characterId);
            fighter.MoveTo(EventLoction);
            fighter.hasEvent = true;
        }
        return [GameData.Player, .. fighters.Select(fighter => fighter.character)];
    }

    /// <summary>It is over for the player: everybody is free to go, and its sign is gone.</summary>
    public override void OnComplet()
    {
        foreach (var id in eventCharacters)
            if (CharacterMgr.Instance.GetCharacterById(id) is { } fighter) fighter.hasEvent = false;
        eventCharacters.Clear();
        isHeld = true;
        AdventureSignManager.Instance.CollectAdventureSign(this);
    }

    async Task Hold()
    {
        if (isHeld) return;
        if (GetCharacters() is not { Count: > 1 } fighters)
        {
            await WarningWindow.Read("大会参赛人数不足，本次比武取消");
            return;
        }
        try { await WuLinDaHuiWindow.I.Init(fighters, this); }
        finally
        {
            if (Flow.Current is not { Cancelled: true }) OnComplet();   // else the player has left the life as it was saved
        }
    }
}

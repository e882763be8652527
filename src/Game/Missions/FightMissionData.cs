namespace Canglan.Game.Missions;

/// <summary>Somebody with a price on his head. He waits where he is until the player beats him.</summary>
[MessagePackObject(true)]
public sealed class FightMissionData : MissionData
{
    public string targetName = "";

    public override Sprite? GetIcon() => SpriteMgr.GetSprite("世界图标_追杀");
    public override string GetSubdes() => $"目标 {ColouredTitle}";
    public override string GetDes() => $"某人花了重金委托你干掉[{targetName}],寻找,并干掉他就能完成奖励,请一定要小心谨慎";

    /// <summary>Something else may have settled there while the notice hung on the board.</summary>
    public override void OnAcectp()
    {
        if (GameData.World.TryGetInteractionAt(targetLoc) != null)
            targetLoc = MissionPlaces.PickGround(baseLoc, range) ?? targetLoc;
        base.OnAcectp();
    }

    public override bool OnCheckMission()
    {
        if (GameData.I.currentPos != targetLoc) return false;
        Speak(missionName, Meet);
        return true;
    }

    async Task Meet()
    {
        if (GameData.I.currentPos != targetLoc) return;     // the player has gone on meanwhile
        var player = GameData.Player;
        await TalkMgr.I.Say(player, "似乎这就是目标了,现在是否出手呢", isLeft: true);
        if (!await WarningWindow.Ask("似乎已经找到了委托目标\r\n是否现在出击", "出手缉拿", "稍做准备")) return;
        await TalkMgr.I.Say(player, $"{targetName}!\r\n还不束手就擒", isLeft: true);
        if (await Fight()) MissionComplet();
        else await TalkMgr.I.Say(player, "(待我稍做准备,再将他缉拿......)", isLeft: true);
    }

    Task<bool> Fight()
    {
        var strength = LevelByAdventure.Instance.GetRange(currentTitle).Draw();
        var enemy = CharacterMgr.Instance.GetCharacter(strength);
        enemy.cNamhe = targetName;
        var loot = CharacterMgr.Instance.GenerateAdventureReward(enemy, strength, 1);
        var place = PlayerManager.Instance.GetCurrentPlaceType;
        return new Encounter([enemy], CombatType.Adventure, place) { Loot = () => loot }.Play();
    }
}

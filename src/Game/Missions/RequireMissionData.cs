/*
 * Asks for an amount of one item and has no place on the map: its whereabouts are just those of
 * baseLoc. OnAcectp has PlayerManager check for the goods, and MissionComplet adds learning by the
 * item's grade to the usual pay. Texts fall back to neutral words when itemID finds no item.
 */
namespace Canglan.Game.Missions;

/// <summary>Goods that a town needs. It is fulfilled as soon as the player carries them.</summary>
[MessagePackObject(true)]
public sealed class RequireMissionData : MissionData
{
    public string itemID = "";
    public int requireAmount;

    [IgnoreMember] public ItemJsonData? ItemSo => ItemAssetMgr.Instance.GetItem(itemID);

    [IgnoreMember] string ItemName =>
        ItemSo is { } item ? ColorMgr.Package(item.itemName, ColorMgr.GetRarityColor(item.GetRarity())) : "未知物资";

    public override string GetSubdes() => $"需求 {ItemName}x{requireAmount}";

    public override string GetDes()
    {
        var place = MissionWhereabouts.Of(baseLoc) ?? "未知";
        return ItemSo is { } item
            ? $"此地某些豪门公子急需{ItemName}，需求{requireAmount}份，地点 {place}，完成后必有重谢（{Source(item)}，每回合结束检查玩家背包）"
            : $"此地某些豪门公子急需物资，需求{requireAmount}份，地点 {place}（每回合结束检查玩家背包）";
    }

    public override string GetWhereabouts() => $"位置 {MissionWhereabouts.Of(baseLoc) ?? "未知"}";

    public override void OnAcectp()
    {
        // Accepting comes first, so the mission is set up before the check, which spares goods
        // already carried the wait for the turn's end.
        base.OnAcectp();
        PlayerManager.Instance.CheckRequireMission();
    }

    public override void MissionComplet()
    {
        const int LearnedByGrade = 13;
        base.MissionComplet();
        // Comes on top of the 1.5 from CompleteBaseMission; a grade of value 3 adds 39.
        GameData.Player.OnGianJiYiExp(JiYiData.XUESHI, LearnedByGrade * (int)ItemAssetMgr.Instance.GetRarity(itemID));
    }

    protected override void Thank() => Speak("县大人", async () =>
    {
        var face = SpriteMgr.GetSprite("县令") ?? SpriteMgr.GetSprite("衙役");
        await TalkMgr.I.Say(face, "县大人", "此物正合本县所需，多谢侠士鼎力。", isLeft: false);
        await TalkMgr.I.Say(GameData.Player, "(小事一桩，望县里百姓能得安稳。)", isLeft: true);
    });

    static string Source(ItemJsonData item) => item.gainWay == "" ? "可在江湖中探索获得" : item.gainWay;
}

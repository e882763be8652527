namespace Canglan.Game.World;

/// <summary>A treasure of a lost sect has turned up. It stays until somebody finds it.</summary>
[MessagePackObject(true)]
public sealed class SectTreasureQiYuData : QiYuData
{
    /// <summary>The kind of prize that its maze ends with.</summary>
    public const string FinalRewardKey = "门派至宝";

    public const string Nearby = "附近";

    /// The id of the nearest town, and the side of it on which the place lies.
    public string nearCityId = "", nearCityDirection = "";
    public EquiomentData? treasureEquipment;

    /// <summary>Where it is said to be.</summary>
    [IgnoreMember] public string PlaceText => (nearCityId == "" ? "某地" : Localization.GetStr(nearCityId))
        + (nearCityDirection is "" or Nearby ? "" : $"（{nearCityDirection}方位）");

    Rarity Grade => treasureEquipment == null ? Rarity.Yipin : (Rarity)treasureEquipment.rarity;

    public override void OnRoundPass() => roundLeft = Math.Max(1, roundLeft);
    public override string GetName() => "门派至宝";

    public override string GetDes() => $"江湖传闻：在{PlaceText}处，似有门派至宝现世。";
    public override string GetDes_Second() => $"蕴藏 {Localization.GetStr($"{Grade}")}";
    public override string GetTimeLeftText() => "不会消失";
}

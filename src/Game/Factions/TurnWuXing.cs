namespace Canglan.Game.Factions;

/// <summary>A share of what arts give members of one element becomes another. What they wear comes later.</summary>
public sealed class TurnWuXing : SectCellData
{
    public float rate;
    public WuXingXiangXing from, to;

    public override void AttributeFix(CharacterStatu statu)
    {
        var moved = (int)MathF.Round(rate * Math.Max(0, statu.addtional.Get(from)));
        statu.addtional.Add(from, -moved);
        statu.addtional.Add(to, moved);
    }

    public override string GetDes() =>
        $"将{rate.ToPercent()}%角色功法带来的{Localization.GetStr(from.ToString())}相性转换为{Localization.GetStr(to.ToString())}相性";
}

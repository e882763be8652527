namespace Canglan.Game.Items;

/// <summary>A manual on its leaf: its art, and whether the player has the aptitude for it.</summary>
public sealed class MijiLeaf : GongFaLeaf
{
    const string CopyTip = "此抄本非原传，气机有偏，修习需耗更多资质。";

    readonly Text zizhi = new("", TextStyle.Button), gainWay = new("", TextStyle.Note);

    public MijiLeaf() => AddAboveFoot(new Row { Along = Align.Stretch }.With(zizhi, gainWay));

    public void Show(MiJiItem manual)
    {
        var (art, player) = (manual.gongFaData, GameData.Player);
        Show(art, ThingFace.Of(manual), $"{Localization.GetStr($"{art.rarity}")}·{art.gongfaType}",
            note: manual.isCopy ? $"\n{CopyTip}" : "");
        zizhi.Content = $"资质 {art.ziZhiCost}(当前 {player.ziZhi}/{player.maxZiZhi})";
        gainWay.Content = manual.gainWay;
    }
}

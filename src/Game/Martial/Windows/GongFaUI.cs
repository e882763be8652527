/*
 * Presents one learned art as a cell with its level and marks. The marks are set once, in the
 * constructor, while Update keeps the choice in step with the detail window.
 */
namespace Canglan.Game.Martial;

/// <summary>A learned art in the list. A click shows all about it.</summary>
public sealed class GongFaUI : ThingCell
{
    const string Numerals = "一二三四五六七八九";

    public GongFaUI(GongFaData art) : base(ThingFace.Of(art), GetLetter(art.Level), () => WoGongListView.I.OnUIClick(art))
    {
        current = art;
        if (art is WuGongData { equip: true }) Mark("佩");
        if (art.IsDne) Mark("成");
        if (art.hasSect) Mark("门");
        if (art.sourceType == GongFaSourceType.Family) Mark("家");
    }

    public GongFaData current { get; }

    /// <summary>
    /// Level 3 takes Numerals[2] and gives 三成; 0 and anything above 10 give 基础.
    /// </summary>
    public static string GetLetter(int level) => level switch
    {
        >= 1 and <= 9 => $"{Numerals[level - 1]}成",
        10 => "大成",
        _ => "基础",
    };

    protected override void Update() => IsChosen = WoGongDetial.I.OpenSelf && WoGongDetial.I.current == current;
}

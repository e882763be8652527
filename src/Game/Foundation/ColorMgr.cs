namespace Canglan.Game.Foundation;

/// <summary>The colours that mean something in the game. They are chosen in ColorMgr.json, to be read as text on paper.</summary>
public sealed class ColorMgr
{
    public SKColor YiPin, ErPin, SanPin, SiPin, WuPin, LiuPin, QiPin;

    /// Damage to the inside and to the body.
    public SKColor neishang, waishang;

    /// The board of a main mission, and whatever is a gain.
    public SKColor mainMissionColor;

    /// The bright ground of a maze's cells.
    public SKColor light_panel;
    public SKColor goldColor;

    /// The elements of attacks.
    public SKColor ranshao, hanbing, leidian, tudi, daqi, wu;

    public static ColorMgr Instance => Host.Current.The(() => Host.Current.Content.Read<ColorMgr>("ColorMgr"));

    /// <summary>The text in its colour, for texts with tags.</summary>
    public static string Package(string content, SKColor color) => $"<color=#{Code(color)}>{content}</color>";

    public static SKColor GetRarityColor(Rarity rarity) => rarity switch
    {
        Rarity.LiuPin => Instance.LiuPin,
        Rarity.WuPin => Instance.WuPin,
        Rarity.SiPin => Instance.SiPin,
        Rarity.SanPin => Instance.SanPin,
        Rarity.ErPin => Instance.ErPin,
        Rarity.Yipin => Instance.YiPin,
        _ => Instance.QiPin,
    };

    /// <summary>The colour's six digits, without a sign before them.</summary>
    public static string GetColorCode(Rarity rarity) => Code(GetRarityColor(rarity));

    /// <summary>The ground of the small seals that say what matters about a thing.</summary>
    public static SKColor OfMark(string word) => word switch
    {
        "赃" or "佩" or "追" => Palette.Cinnabar,
        "门" => Palette.Azurite,
        "家" => Palette.Ochre,
        "成" or "伴" => Palette.Malachite,
        "任" => Palette.Gold,
        _ => Palette.ThickInk,
    };

    public static SKColor GetDamageModeColor(DamageMode mode) => mode == DamageMode.Nei ? Instance.neishang : Instance.waishang;

    public static SKColor GetAttColor(EleAtt elementAttack) => elementAttack switch
    {
        EleAtt.RanShao => Instance.ranshao,
        EleAtt.HanBing => Instance.hanbing,
        EleAtt.LeiDian => Instance.leidian,
        EleAtt.DaDi => Instance.tudi,
        EleAtt.KongQi => Instance.daqi,
        _ => Instance.wu,
    };

    public static string GetAttColorCode(EleAtt elementAttack) => Code(GetAttColor(elementAttack));

    static string Code(SKColor color) => $"{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
}

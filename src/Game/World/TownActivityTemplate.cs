namespace Canglan.Game.World;

/// <summary>One kind of fair, from 城镇活动.xml or 村庄活动.xml.</summary>
public sealed class TownActivityTemplate : ActivityTemplate
{
    /// <summary>The fair of a place for which none was written.</summary>
    public new static TownActivityTemplate Default(string cityName) => new()
    {
        name = "盛大庙会",
        prepareMsg = $"{cityName}即将在{{城镇}}筹备一场盛大庙会，街巷布置张灯结彩。",
        startMsg = $"{cityName}的庙会今日开幕，摊贩云集、百戏登台。",
        detail = "各类摊贩、游艺与比武吸引四方侠客，适合结交与发现奇物。",
    };
}

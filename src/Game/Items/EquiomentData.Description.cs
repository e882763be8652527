using System.Text;

namespace Canglan.Game.Items;

/// <summary>
/// What a piece's window tells. Comparing two pieces finds its numbers by how these lines are built, so change both together.
/// </summary>
partial class EquiomentData
{
    protected const string HeadingColor = TextColor.Blue, ValueColor = TextColor.Slate, InactiveColor = TextColor.Grey, NewLine = "\r\n";

    /// <summary>The description with its colours, many lines long.</summary>
    public abstract string GetDes();

    /// <summary>The description for somebody with whom more of the forged attributes are in force.</summary>
    public string GetDes(int extraForgeLevel) => extraForgeLevel < 1 ? GetDes()
        : GetDes().Replace(InsfiDesWithLevel(qiangHuaLevel), InsfiDesWithLevel(qiangHuaLevel + extraForgeLevel));

    /// <summary>The forged attributes, the first so many of them shown as in force.</summary>
    public string InsfiDesWithLevel(int effectiveLevel)
    {
        var text = new StringBuilder(Heading("锻造"));
        for (var i = 0; i < intensifyAtts.Count; i++)
        {
            var (color, step) = (i < effectiveLevel ? ValueColor : InactiveColor, Localization.GetStr($"大写数字_{i}"));
            var attribute = Localization.GetStr(intensifyAtts[i].data);
            text.Append($"{NewLine}<color={color}>[{step}]阶{attribute} +{intensifyAtts[i].amount}</color>");
        }
        return text.ToString();
    }

    /// <summary>What all kinds but mounts share: second attributes, effects, forging and engraving.</summary>
    protected string GearDes()
    {
        var text = new StringBuilder();
        foreach (var attribute in secoundAtt) text.Append(Line(attribute.data, $"+{attribute.amount}"));
        if (allEffect.Count > 0) text.Append(Heading("效果")).Append(NewLine);
        foreach (var name in allEffect) text.Append(EquipEffectMgr.Instance.GetEffect(name)?.GetDes(this)).Append(NewLine);
        return text.Append(InsfiDesWithLevel(qiangHuaLevel)).Append(AddtionalDes()).ToString();
    }

    protected static string Heading(string words) => $"<b><color={HeadingColor}>{words}</color></b>";

    protected static string Value(object value) => $"<color={ValueColor}>{value}</color>";

    protected static string Line(string attribute, string value) =>
        $"[{Localization.GetStr(attribute)}] {Value(value)}{NewLine}";

    protected static string Lines(List<AttAmount> attributes) =>
        string.Concat(attributes.Select(bonus => Line($"{bonus.att}", $"+{bonus.addAmount}")));

    string AddtionalDes() => createrName.IsEmpty() ? ""
        : $"{NewLine}{Heading($"[铭刻-{Markup.Plain(createrName)}]")}{Localization.GetStr($"{attAmount.att}")} "
            + Value($"+{attAmount.addAmount}");
}

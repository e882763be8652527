/*
 * Ties the names used in lessons to controls on the screen. Press and Explain take the finder for
 * a name from the table and give that to the guide, and most finders search a window through Part.
 */
namespace Canglan.Game.Missions;

/// What lessons call by name.
partial class Lessons
{
    /// <summary>
    /// The values are functions, so a window is searched when its finder is called, not when the
    /// table is built.
    /// </summary>
    static readonly Dictionary<string, Func<Control?>> places = new()
    {
        ["人物信息"] = () => Part(MainUI.Instance, "角色"),
        ["人物血量"] = () => Part(MainUI.Instance, "气血"),
        ["武学按钮"] = () => Part(MainUI.Instance, "武学"),
        ["本地人物"] = () => Part(MainUI.Instance, "本地人物"),
        ["副本"] = () => Part(MainUI.Instance, "遭遇"),
        ["开始副本"] = () => InteractionViewUI.I.enterBtn,
        ["人物血量_人像"] = () => Part(Person, "气血"),
        ["人物资质"] = () => Part(Person, "资质"),
        ["人物历练"] = () => Part(Person, "历练"),
        ["人物武学"] = () => Part(Person, "武学"),
        ["属性面板"] = () => CharacterStatuUI.I,
        ["技艺"] = () => Part(Person, "技艺"),
        ["武功"] = () => Part(Person, "武功"),
        ["装备"] = () => Part(Person, "装备"),
    };

    /// <summary>
    /// A name that isn't in the table throws, while a part that isn't found is null.
    /// </summary>
    static Task<bool> Press(string place, string tip) => Guide.Press(places[place], tip);

    static Task<bool> Explain(string place, string tip) => Guide.Explain(places[place], tip);

    /// <summary>The first part with that name, or whose words begin so.</summary>
    static Control? Part(Node whole, string words) => whole.Subtree().OfType<Control>().FirstOrDefault(part =>
        part.IsActive && (part.Name == words || part.Label.StartsWith(words, StringComparison.Ordinal)));
}

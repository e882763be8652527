/*
 * Lists the bonuses of one category of classics as lines of coloured text. Show compares the
 * player's points in that category with the threshold of each bonus and rewrites the whole text on
 * every call.
 */
namespace Canglan.Game.Martial;

/// <summary>What the classics of a category give, and from how many points on.</summary>
public sealed class DianJiDetial : WindowInstance<DianJiDetial>
{
    readonly Sheet sheet = new(" ") { Right = 0, Top = 0, Width = 570, Padding = (50, 44) };
    readonly Text text = new("", TextStyle.Lead with { LineHeight = 2.2f });

    public DianJiDetial()
    {
        exitButton = new CloseButton();
        Add(new Panel { Width = 1250, Height = 920 }.With(sheet.With(new Rule(), text, exitButton)));
    }

    public void Show(string category)
    {
        Open();
        var name = Localization.GetStr(category);
        var points = GameData.Player.GetBookAmount(category);
        sheet.Title = name;
        // An unknown category, or one whose allDatas is empty, fails the pattern and gets the
        // fallback sentence.
        text.Content = DianJiSoMgr.Instance.dic.GetValueOrDefault(category) is { allDatas: { Count: > 0 } bonuses }
            ? string.Join("\n", bonuses.Select(bonus =>
            {
                // Reaching the threshold exactly is enough: with unLock at 10, 10 points colour
                // the line and 9 leave it grey.
                var color = points >= bonus.unLock ? $"#{ColorMgr.GetColorCode(Rarity.SiPin)}" : TextColor.Grey;
                return $"<color={color}>[{name}{bonus.unLock}]+{bonus.Des}</color>";
            }))
            : "暂无典籍效果说明";
    }
}

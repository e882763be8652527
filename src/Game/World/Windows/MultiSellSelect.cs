/*
 * Lets the player choose grades and kinds, and hands both choices to the sell action given to the
 * constructor. The window itself sells nothing and knows no goods. Its buttons live as long as it
 * does, so Show clears them before each opening.
 */
namespace Canglan.Game.World;

/// <summary>Puts everything of the chosen grades and kinds into the basket at once.</summary>
public sealed class MultiSellSelect : WindowUI
{
    /// <summary>
    /// The family is the label and also the value that reaches the sell action: a changed name here
    /// has to be known there too.
    /// </summary>
    static readonly (string Family, string Picture)[] families =
    [
        ("物品", "wood-pine"), ("装备", "sabre-steel"), ("秘籍", "book-sword"), ("菜肴", "dish-rice"), ("药品", "med-bottle"),
    ];

    /// <summary>
    /// One button for each value of Rarity, so a new grade gets its own without a change here.
    /// </summary>
    readonly ChooseBtn<Rarity>[] chooseBtns = [.. Enum.GetValues<Rarity>().Select(grade =>
        new ChooseBtn<Rarity>(grade, 112, new Text(Localization.GetStr($"{grade}"), TextStyle.Button with { IsBold = true })
        {
            Color = ColorMgr.GetRarityColor(grade),
        }))];

    readonly ChooseBtn<string>[] chooseTypeBtns = [.. families.Select(kind => new ChooseBtn<string>(kind.Family, 162,
        new Picture("icons/" + kind.Picture) { Width = 52, Height = 52 }, new Text(kind.Family, TextStyle.Button)))];

    public MultiSellSelect(Action<IReadOnlyCollection<Rarity>, IReadOnlyCollection<string>> sell)
    {
        exitButton = new CloseButton();
        this.With(new Veil(), new Sheet("批量卖出") { Width = 980, Padding = new(44, 34, 44, 40), Gap = 18 }.With(
            new Text("哪些品级"), new Row { Along = Align.Stretch }.With(chooseBtns),
            new Text("哪些种类"), new Row { Along = Align.Stretch }.With(chooseTypeBtns),
            new Rule(),
            new Row { Along = Align.Stretch }.With(
                new Text("上锁的装备与秘籍不会卖出；两只篮子会先清空。", TextStyle.Note),
                new PushButton("放入卖出", OnSelect) { IsMain = true, Shortcut = Key.Space }),
            exitButton));

        void OnSelect()
        {
            // A row with nothing chosen gives an empty list, not null; what that means is left to
            // the action.
            sell(Chosen(chooseBtns), Chosen(chooseTypeBtns));
            Close();
        }
    }

    /// <summary>With nothing chosen.</summary>
    public void Show()
    {
        foreach (var button in chooseBtns) button.hasSelected = false;
        foreach (var button in chooseTypeBtns) button.hasSelected = false;
        Open();
    }

    /// <summary>
    /// Makes a new array in the order of the buttons: with the first and third chosen, it holds
    /// those two values.
    /// </summary>
    static T[] Chosen<T>(ChooseBtn<T>[] buttons) =>
        [.. buttons.Where(button => button.hasSelected).Select(button => button.Value)];
}

/*
 * A button for one item that works on the maze under way. Update reads the player's stock anew, so
 * label and brightness follow it without being told. A click uses one through DiscoverMap, or
 * offers one for a coin when there is none.
 */
using Canglan.Game.Online;

namespace Canglan.Game.Exploration;

/// <summary>One of the tools for mazes, and how many the player has. Without any, a click offers one for a coin.</summary>
public sealed class DiscoverTool : Clickable
{
    readonly string itemId;
    readonly Picture icon;
    readonly Text label = new("", TextStyle.Body);

    public DiscoverTool(string itemId, Key key)
    {
        this.itemId = itemId;
        // The id must be a known item, as its description and sprite are read at once.
        var item = ItemAssetMgr.Instance.GetItem(itemId)!;
        (Width, Height, Padding, Gap, Shortcut, Tooltip) = (264, 118, (16, 10), 12, key, item.des);
        icon = new(item.GetSprite()) { Width = 84, Height = 84 };
        this.With(icon, new Column { Gap = 6, Across = Align.Start }.With(label, new KeyCap(key)));
        Clicked += OnDiscoverItemButtonClick;
    }

    public override string Label => label.Content;

    int Count => GameData.Player.GetItemCount(itemId);

    protected override void Update() => Refresh();

    public void Refresh()
    {
        label.Content = Count < 1 ? itemId : $"{itemId} x{Count}";
        // Only dimmed, not disabled: with none left, a click must still reach the offer.
        icon.Opacity = label.Opacity = Count < 1 ? 0.45f : 1;
    }

    protected override void Draw(Painter painter)
    {
        Patch.Block.DrawFramed(painter, SKRect.Create(Size), Tones.Slip, corner: 30, border: 12);
        Patch.Frame.DrawFramed(painter, SKRect.Create(Size), IsLit ? Palette.Cinnabar : Palette.PaleInk, corner: 48, border: 18);
    }

    void OnDiscoverItemButtonClick()
    {
        this.PunchScale(0.05f, 0.2);
        Host.Current.Input.AskAnew();       // a nervous hand wants only one of them
        // One is taken from the stock only after the maze has accepted it. A refusal, or no maze
        // at all, costs nothing.
        if (Count < 1) OfferOne();
        else if (DiscoverMap.Instance?.TryUseDiscoverItemById(itemId) == true) GameData.Player.MinusItem(itemId, 1);
        else MessageUI.Tell("当前无法使用该道具。");
    }

    void OfferOne()
    {
        MessageUI.Tell("数量不足");
        // The item is added in the callback given to TryUse, so confirming alone brings nothing.
        // It isn't used yet either; that takes another click.
        WarningWindow.Confirm($"{itemId}不足,是否消耗侠客令x1获得1个{itemId}？", () => Session.I.Flows.Start(() =>
            XiaKeCoinManager.Instance.TryUse(1, () =>
            {
                GameData.Player.AddItem(itemId, 1);
                MessageUI.Tell($"机缘巧合获得1x{itemId}");
            })), "使用");
    }
}

/*
 * Lets the player set an amount by typing, sliding or stepping, and drops it after a confirmation.
 * Every way of setting it ends in Choose, which clamps the number and writes it back to all
 * controls, so they agree. Show must come first, since the limit depends on the item it stores.
 */
namespace Canglan.Game.Items;

/// <summary>How many of a stack the player wants to be rid of. It rises out of the button that asks for it.</summary>
public sealed class DropItem : Sheet
{
    readonly TextInput currentCount = new(maxLength: 9) { Width = 104, Style = TextStyle.Lead with { IsBold = true } };
    readonly Text limit = new("", TextStyle.Button.In(Palette.HeavyInk));
    readonly Slider slider = new() { Grow = 1 };
    readonly PushButton drop;
    readonly Action onDropped;
    string currentID = "";

    public DropItem(Action onDropped)
    {
        this.onDropped = onDropped;
        (IgnoresLayout, Left, Right, Bottom, Gap, Padding) = (true, 40, 40, 132, 20, (40, 30));
        // Text that is no number, such as an emptied field, counts as 0.
        currentCount.Changed += text => Choose(int.TryParse(text, out var typed) ? typed : 0);
        // The cast cuts off the fraction: half of 7 gives 3.
        slider.Changed += share => Choose((int)(Limit * share));
        this.With(
            new Text("丢弃", TextStyle.Heading),
            new Row { Gap = 18 }.With(
                new RoundButton("−", () => Choose(count - 1)),
                currentCount,
                new RoundButton("+", () => Choose(count + 1)),
                limit),
            new Row { Padding = (16, 0) }.With(slider),
            new Row { Along = Align.End }.With(drop = new("扔掉", OnEnter)));
    }

    public int count { get; private set; }

    int Limit => GameData.Player.GetItemCount(currentID);

    public void Show(ItemJsonData item)
    {
        currentID = item.itemID;
        limit.Content = $"/ {Limit}";
        Choose(0);
        SetActive(true);
        this.Enter();
    }

    void Choose(int wanted)
    {
        count = Math.Clamp(wanted, 0, Limit);
        currentCount.Content = $"{count}";
        // The divisor is at least 1, so an empty stack gives 0 and no division by zero.
        slider.Value = (float)count / Math.Max(1, Limit);
        drop.Enabled = count > 0;
    }

    void OnEnter()
    {
        // Copied now, because the confirmation runs later, when the fields may already belong to
        // another item.
        var (id, amount) = (currentID, count);
        SetActive(false);
        WarningWindow.Confirm("确认丢弃吗", () =>
        {
            GameData.Player.MinusItem(id, amount);
            onDropped();
        }, "丢弃");
    }
}

/*
 * Shows one chest as a picture chosen by its difficulty level, captioned with that level and its
 * item count, and hands the chest to the given callback when clicked.
 */
namespace Canglan.Game.Law;

/// <summary>A chest of the storage room: the richer it looks, the harder its lock.</summary>
public sealed class StorageChestItemUI : Clickable
{
    readonly Text name;

    public StorageChestItemUI(StorageChestData chest, Action<StorageChestData> onClick) : base(() => onClick(chest))
    {
        (Width, Height, Along) = (186, 178, Align.Centre);
        // Level and count are read once, here; a later change to the chest doesn't reach the
        // caption.
        var level = chest.GetDifficultyLevel();
        Add(new Column { Across = Align.Centre }.With(
            new Picture(SpriteMgr.GetSprite($"case_lv{level}")) { Width = 128, Height = 128 },
            name = new($"难度{level}级·{chest.GetTotalItemCount()}件")));
    }

    public override string Label => name.Label;

    protected override void Draw(Painter painter)
    {
        if (IsLit) Patch.Frame.DrawFramed(painter, Around(4, 4), Palette.BurntInk, corner: 48, border: 18);
    }
}

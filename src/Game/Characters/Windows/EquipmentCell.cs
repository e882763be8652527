/*
 * Ties one place on the body, fixed by its id at construction, to a slot and a name line below it.
 * Show looks up what is worn under that id and keeps it. A later click hands the kept piece and
 * the id to the detail window, so Show must run again after the equipment changes.
 */
namespace Canglan.Game.Characters;

/// <summary>A slot of the body, and what is worn in it.</summary>
public sealed class EquipmentCell : Column
{
    readonly string targetID, hint;
    readonly Slot slot;
    readonly Text equipmentName = new("", TextStyle.Note) { Along = Align.Centre, MaxLines = 1 };
    EquiomentData? current;

    /// <param name="hint">What belongs into it.</param>
    public EquipmentCell(string targetID, string hint)
    {
        (this.targetID, this.hint) = (targetID, hint);
        (Width, Height, Gap, Across) = (150, 134, 6, Align.Centre);
        slot = new(side: 94, click: ShowDetail);
        this.With(slot, equipmentName);
    }

    public void Show(Character character)
    {
        current = CharacterWear.Worn(character, targetID);
        // With nothing worn, face is null: icon and name are emptied, the hint appears and the
        // slot is disabled.
        var face = current == null ? null : ThingFace.Of(current);
        (slot.Icon, slot.Grade, slot.Mark) = (face?.Icon, face?.Grade, face is { IsStolen: true } ? "赃" : "");
        (slot.Name, slot.Hint, slot.Enabled) = (face?.Name ?? "", current == null ? hint : "", current != null);
        (equipmentName.Content, equipmentName.Color) = (face?.Name ?? "", face?.Grade);
    }

    void ShowDetail()
    {
        if (current != null) EquipmentDetial.I.EquipmentCellShow(current, targetID);
    }
}

namespace Canglan.Game.Characters;

/// <summary>All about one piece of equipment, beside what the player wears in its place.</summary>
public sealed class EquipmentDetial : WindowInstance<EquipmentDetial>
{
    /// Each time a piece is put on.
    public readonly TriggerAction<EquiomentData> onEquipTrigger = new();

    /// <summary>A piece that isn't worn. Buttons are only offered for the player's own.</summary>
    /// <param name="funtion">It can be put on.</param>
    /// <param name="delete">It can be locked and thrown away.</param>
    public void Show(EquiomentData e, bool funtion = false, bool delete = false, Action? onLockAction = null) =>
        throw new NotImplementedException();

    /// <summary>A piece in the worn slot of that id, such as "wp" or "j1".</summary>
    public void EquipmentCellShow(EquiomentData e, string target) => throw new NotImplementedException();

    /// <summary>One more button, until the next piece is shown.</summary>
    public void SetExternalAction(string label, Action action) => throw new NotImplementedException();
}

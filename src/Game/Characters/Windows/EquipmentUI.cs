namespace Canglan.Game.Characters;

/// <summary>A carried piece of equipment in a list. A click shows all about it.</summary>
public sealed class EquipmentUI : ThingCell
{
    readonly Seal lockGo;

    /// <param name="funtion">It can be put on from here.</param>
    /// <param name="delete">It can be locked and thrown away from here.</param>
    public EquipmentUI(EquiomentData data, bool funtion, bool delete) : base(ThingFace.Of(data), data.type)
    {
        current = data;
        lockGo = Mark("锁");
        Clicked += () => EquipmentDetial.I.Show(data, funtion, delete);
    }

    public EquiomentData current { get; }

    protected override void Update()
    {
        lockGo.SetActive(current.isLocked);
        IsChosen = EquipmentDetial.I.OpenSelf && EquipmentDetial.I.current == current;
    }
}

namespace Canglan.Game.Interaction;

/// <summary>Where the player meets somebody: the street or the open land, half lost in mist, and the person before it.</summary>
public sealed class MeetingPlace : Backdrop
{
    readonly Sprite prison = Host.Current.Resources.Sprite("scenes/prison")!;
    readonly Mist mist = new() { Width = 900, Height = 560, Top = 400 };
    readonly Picture icon = new((Sprite?)null) { Width = 640, Height = 800, Top = 40 };
    bool isNight, isPrison;

    /// <summary>The portrait stands in the middle of what is left between these two sides.</summary>
    public MeetingPlace(float left, float right) : base("wilderness", mist: 0.5f) =>
        Add(new Panel { Left = left, Right = right, Height = 1080, IsGhost = true }.With(mist, icon));

    public void Show(CharacterBehavior person)
    {
        icon.Sprite = CharacterPortraitResolver.ResolvePortrait(person.character);
        isPrison = person.IsInPrison();
        LookAround();
    }

    /// <summary>Night may fall during a long talk.</summary>
    protected override void Update()
    {
        if (isNight != DayMgr.Instance.isNight) LookAround();
    }

    void LookAround()
    {
        isNight = DayMgr.Instance.isNight;
        mist.Opacity = isNight || isPrison ? 0.5f : 1;
        Picture = isPrison ? prison : Around(PlayerManager.Instance.currentCell) ?? Picture;
    }

    public static Sprite? Around(CellData cell) => cell.IsInTown
        ? CityWindow.Street(cell.des)
        : SpriteMgr.GetSprite("combat_" + cell.type switch { "" => "默认", CellData.Mountain => "山地1", _ => cell.type });
}

namespace Canglan.Game.Items;

/// <summary>A manual in a list. A click shows all about it; the player can learn, lock and throw away their own.</summary>
public sealed class MijiUI : ThingCell
{
    const float ElementSide = 28;

    readonly Seal lockGo;

    public MijiUI(MiJiItem manual) : base(ThingFace.Of(manual), manual.gongFaData.gongfaType)
    {
        current = manual;
        Note(new Picture(SpriteMgr.GetSprite($"{manual.gongFaData.wuXing}")) { Width = ElementSide, Height = ElementSide });
        if (manual.gongFaData.hasSect) Mark("门");
        lockGo = Mark("锁");
        Clicked += () => MiJiDetial.I.Show(manual, CharacterInfoViewUI.isPlayerInfo);
    }

    public MiJiItem current { get; }

    protected override void Update()
    {
        lockGo.SetActive(current.isLocked);
        IsChosen = MiJiDetial.I.OpenSelf && MiJiDetial.I.current == current;
    }
}

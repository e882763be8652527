namespace Canglan.Game.Martial;

/// <summary>The arts that the person on the sheet has learned.</summary>
public sealed class WoGongListView : SheetPage<WoGongListView>
{
    public void Show(Character character) => throw new NotImplementedException();
}

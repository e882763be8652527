namespace Canglan.Game.Martial;

/// <summary>The craft skills of the person on the sheet.</summary>
public sealed class JiYiViewUI : SheetPage<JiYiViewUI>
{
    public void Show(Character character) => throw new NotImplementedException();
}

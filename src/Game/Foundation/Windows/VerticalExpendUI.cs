namespace Canglan.Game.Foundation;

/// <summary>A stack that is as high as what stands in it.</summary>
public class VerticalExpendUI : Column
{
    public enum ChildPos { Defalt, Left, Right, Mid }

    public float topSpacing { get => Padding.Top; set => Padding = Padding with { Top = value }; }
    public float underSpacing { get => Padding.Bottom; set => Padding = Padding with { Bottom = value }; }
    public float specing { get => Gap; set => Gap = value; }

    /// <summary>Where each child stands. By default it is as wide as the stack.</summary>
    public ChildPos childPos
    {
        get;
        set
        {
            field = value;
            Across = value switch
            {
                ChildPos.Left => Align.Start, ChildPos.Right => Align.End, ChildPos.Mid => Align.Centre, _ => Align.Stretch,
            };
        }
    }
}

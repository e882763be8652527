namespace Canglan.Game.Combat;

/// <summary>
/// Something that is seen for a moment and then used again. Hidden, it moves no more: whatever it becomes next begins anew.
/// </summary>
public abstract class Passing : Row
{
    Tween? life;

    /// <summary>Takes the place of its last movement.</summary>
    /// <param name="move">Gets the share of the time that has passed.</param>
    public void Live(double seconds, Action<float> move)
    {
        life?.Pause();
        life = this.Animate(seconds, move, Ease.Linear);
    }

    protected override void OnHidden() => life?.Pause();
}

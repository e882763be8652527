using Canglan.Stage.World;

namespace Canglan.Game.World;

/// <summary>
/// The way that the player is about to go, its goal and the days that it takes. What lies beyond the days of this month is paler.
/// </summary>
sealed class PathSign : WorldGroup
{
    const float Thickness = 11;

    readonly WorldLine
        thisMonth = new() { IsDotted = true, Thickness = Thickness },
        later = new() { IsDotted = true, Thickness = Thickness, Color = Palette.PaleInk };

    public PathSign()
    {
        (Order, IsGhost) = (MapLayer.Path, true);
        foreach (var part in new[] { later, thisMonth }) Add(part);
        Hide();
    }

    /// <summary>The goal. It lies over the signs of the map, unlike the way.</summary>
    public TargetSign sign { get; } = new();

    public Loc? Target { get; private set; }

    /// <summary>Marks the goal alone, as during a walk.</summary>
    public void ShowTarget(Loc target, string note = "")
    {
        Hide();
        Target = target;
        (sign.Cell, sign.Cost) = (target, note);
        sign.SetActive(true);
    }

    public void Show(IReadOnlyList<Loc> path, float daysAStep, float daysLeft)
    {
        var points = path.Select(WorldMap.ToPos).ToArray();
        var steps = Math.Clamp((int)MathF.Ceiling(daysLeft / daysAStep), 0, path.Count - 1);
        thisMonth.Points = points[..(steps + 1)];
        later.Points = points[steps..];
        var days = (path.Count - 1) * daysAStep;
        sign.Cost = days <= daysLeft ? $"{days:0.#}天" : $"{days:0.#}天，途中过月";
        thisMonth.SetActive(true);
        later.SetActive(true);
    }

    public void HideLine()
    {
        thisMonth.SetActive(false);
        later.SetActive(false);
        sign.Cost = "";
    }

    public void Hide()
    {
        HideLine();
        sign.SetActive(false);
        Target = null;
    }
}

/*
 * Shows the attributes in two groups, the five elements as pictures with amounts and the rest as a
 * grid of names with amounts. The constructor lays everything out once, and Refresh later changes
 * only the texts. Names, amounts and pictures are matched by position alone, so Total.Listed must
 * keep its order and begin with the five elements.
 */
namespace Canglan.Game.GameFlow;

/// <summary>The eleven attributes that the player in the making has so far.</summary>
public sealed class StartingAttView : Column
{
    static readonly TextStyle number = TextStyle.Lead with { Size = 28, LineHeight = 1.3f };
    /// <summary>
    /// Sprite names, in the same order as the first five entries of Total.Listed; swapping two
    /// would put a picture over the wrong amount.
    /// </summary>
    static readonly string[] elements = ["Jin", "Mu", "Shui", "Huo", "Tu"];

    /// <summary>
    /// One text for each entry, kept in order so that Refresh can find it by position.
    /// </summary>
    readonly Text[] amounts = [.. ap.Total.Listed().Select(_ => new Text("", number))];

    public StartingAttView(float icon, float row)
    {
        Gap = 8;
        string[] names = [.. ap.Total.Listed().Select(entry => entry.Name)];
        var phases = new Row { Along = Align.Stretch };
        for (var i = 0; i < elements.Length; i++)
        {
            var picture = new Picture(SpriteMgr.GetSprite(elements[i])) { Width = icon, Height = icon };
            phases.Add(new Column { Across = Align.Centre, TakesPointer = true, Tooltip = Localization.Explain(names[i]) }
                .With(picture, amounts[i]));
        }
        var qualities = new Grid { Columns = 2, Cell = new(170, row), Gap = new(48, 0) };
        // Names and amounts are paired before the first five are skipped, which keeps them
        // aligned. Of eleven entries six remain, three rows in two columns.
        foreach (var (name, amount) in names.Zip(amounts).Skip(elements.Length))
            qualities.Add(new Row { TakesPointer = true, Tooltip = Localization.Explain(name) }
                .With(new Text(name, TextStyle.Button) { Grow = 1 }, amount));
        this.With(new Text("资质", TextStyle.Heading), phases, new Rule(), qualities);
    }

    /// <summary>The player in the making.</summary>
    public static AttributePreview ap => Host.Current.The(() => new AttributePreview());

    /// <summary>Shows the values of now; those that have changed stir.</summary>
    public void Refresh()
    {
        foreach (var (text, entry) in amounts.Zip(ap.Total.Listed()))
        {
            var value = entry.Amount.ToString();
            // Unchanged values are passed over so that they keep still. The texts start out blank,
            // so the first Refresh stirs them all.
            if (text.Content == value) continue;
            text.Content = value;
            text.PunchScale();
        }
    }
}

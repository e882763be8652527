/*
 * Shows the current character's experiences as a column of rows, built anew each time the page
 * opens. Each id is looked up, and one without an asset is left out. An Entry puts the name at the
 * left and the description with its gifts at the right, and paints its own background.
 */
namespace Canglan.Game.Characters;

/// <summary>What a person went through before they came into the world.</summary>
public sealed class ExperiencePage : SheetPage<ExperiencePage>
{
    readonly ScrollArea expRoot = new();

    public ExperiencePage()
    {
        expRoot.Fill();
        Add(expRoot);
    }

    protected override void WindowOpen()
    {
        base.WindowOpen();
        // Without this, a second opening would add the same rows below the old ones.
        expRoot.Clear();
        foreach (var id in CharacterInfoViewUI.I.current!.exps)
            if (ExperienceMgr.Instance.GetAssets(id) is { } experience) expRoot.Add(new Entry(experience));
    }

    sealed class Entry : Row
    {
        const float NameWidth = 160;

        readonly ExperienceAsset experience;

        public Entry(ExperienceAsset experience)
        {
            this.experience = experience;
            (Gap, Padding) = (20, (0, 16));
            this.With(
                new Text(experience.nAme, TextStyle.Heading with { Size = 28 }) { Width = NameWidth, Along = Align.Centre },
                new Column { Grow = 1 }.With(
                    new Text(experience.des),
                    new Text(string.Join("  ", experience.GiftsInWords()), TextStyle.Body.In(Palette.Azurite) with { IsBold = true })));
        }

        protected override void Draw(Painter painter)
        {
            // The wash lies behind the name column only and stays 4 clear of the top and bottom,
            // so a row 100 high gets one of 92.
            var place = SKRect.Create(0, 4, NameWidth, Size.Height - 8);
            Patch.BroadWash.Draw(painter, place, ColorMgr.GetRarityColor(experience.rarity), 0.34f);
            DrawHairline(painter, Size.Height - 1);
        }
    }
}

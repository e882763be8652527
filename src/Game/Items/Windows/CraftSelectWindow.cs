/*
 * Offers two cards, one for forging and one for cooking, each answering to a click or its number
 * key. Both end in Choose, which opens the craft's own window and closes this one.
 */
namespace Canglan.Game.Items;

/// <summary>The way to the forge and to the pot.</summary>
public sealed class CraftSelectWindow : WindowInstance<CraftSelectWindow>
{
    public CraftSelectWindow()
    {
        closeDelay = 0.1f;
        exitButton = new CloseButton { Right = -84, Top = 0, HasGround = true };
        this.With(new Veil(), new Row { Gap = 40 }.With(
            new Card("锻造", "skill-craft", Palette.Ochre, Key.D1, () => Choose(EquipeCreate.I)),
            new Card("烹制", "dish-soup", Palette.Malachite, Key.D2, () => Choose(FoodCreate.I)),
            exitButton));
    }

    void Choose(WindowUI craft)
    {
        // Closing takes closeDelay, a tenth of a second, in which a second click or key could
        // otherwise open the other craft too.
        if (IsClosing) return;
        craft.Open();
        Close();
    }

    sealed class Card : Clickable
    {
        public Card(string word, string picture, SKColor color, Key key, Action click) : base(click)
        {
            (Width, Height, Shortcut, Name) = (440, 500, key, word);
            // The ground stands outside the layout and fills the card, so the column is laid out
            // as if it were alone; being added first, it lies underneath.
            var ground = new Sheet { IgnoresLayout = true, IsGhost = true };
            ground.Fill();
            this.With(ground, new Column { Grow = 1, Gap = 14, Across = Align.Centre }.With(
                new Blot(color).With(new Picture("icons/" + picture) { Width = 230, Height = 230 }),
                new Text(word, TextStyle.Title with { Size = 72 }),
                new KeyCap(key)));
        }

        public override string Label => Name;

        protected override void DrawOver(Painter painter)
        {
            if (IsLit) Patch.Frame.DrawFramed(painter, Around(4, 4), Palette.BurntInk, corner: 48, border: 22);
        }
    }

    sealed class Blot(SKColor color) : Panel
    {
        protected override void Draw(Painter painter) => Patch.Wash.Draw(painter, Around(24, 18), color, 0.28f);
    }
}

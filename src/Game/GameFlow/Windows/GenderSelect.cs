/*
 * Offers two figures and stores the choice in StartingAttView.ap.gender, where true is the man. A
 * click on a figure calls Choose, which sets both figures together so that exactly one is chosen.
 * Each figure turns its own IsChosen into size, colour and seal.
 */
namespace Canglan.Game.GameFlow;

/// <summary>A man or a woman: the chosen one stands nearer, in colour.</summary>
public sealed class GenderSelect : Sheet
{
    readonly Figure male, female;

    public GenderSelect()
    {
        male = new("男", CharacterIcons.Instance.Faces(true)[0], () => Choose(true));
        female = new("女", CharacterIcons.Instance.Faces(false)[0], () => Choose(false));
        Padding = (10, 14);
        Add(new Row { Along = Align.Centre, Grow = 1 }.With(male, female));
        // Needs both figures, so it comes last. It also writes the preview: building this control
        // sets the gender to male.
        Choose(true);
    }

    void Choose(bool isMale)
    {
        StartingAttView.ap.gender = male.IsChosen = isMale;
        female.IsChosen = !isMale;
    }

    sealed class Figure : Clickable
    {
        const float Behind = 0.8f;

        readonly Picture portrait;
        readonly Seal sign;

        public Figure(string name, string face, Action choose) : base(choose)
        {
            (Name, Width, Height) = (name, 216, 320);
            // Wider than its figure: 236 against 216, so it stands out by 10 on either side.
            portrait = new(SpriteMgr.GetSprite(face)) { IgnoresLayout = true, Left = -10, Top = 0, Width = 236, Height = 290 };
            sign = new(name, 62) { IgnoresLayout = true, Bottom = 0 };
            this.With(portrait, sign);
            (Scale, IsChosen) = (Behind, false);
        }

        public bool IsChosen
        {
            get;
            // Uses the portrait and the seal, so the constructor may set it only after both are
            // made.
            set
            {
                field = value;
                portrait.IsPale = !value;
                sign.Color = value ? Palette.Cinnabar : Palette.PaleInk;
                this.ScaleTo(value ? 1 : Behind, 0.22);
            }
        }

        public override string Label => Name;

        public override string State => IsChosen ? "选" : "";

        protected override void Draw(Painter painter)
        {
            // Being chosen outweighs being lit; a figure that is neither gets no wash.
            var strength = IsChosen ? 0.24f : IsLit ? 0.1f : 0;
            if (strength > 0) Patch.Wash.Draw(painter, SKRect.Create(Size.Width, 270), Palette.Cinnabar, strength);
        }
    }
}

/*
 * Introduces a fight by facing the leaders of both sides, with the other enemies as small
 * portraits below. Show fills the window and only stores the start of the fight in begin. The
 * start button, or Space, calls Begin, which fades the stage, then runs the stored action and
 * closes the window. As the same controls serve every fight, Show first undoes what an earlier
 * Begin may have left: a pending call, a closing under way, a disabled button and a transparent
 * stage.
 */
namespace Canglan.Game.Combat;

/// <summary>Both sides face each other until the player is ready. Nothing leads round the fight that follows.</summary>
public sealed class BeforeCombatWindow : WindowInstance<BeforeCombatWindow>
{
    const double Leaving = 0.5;

    readonly FightGround ground = new() { Mist = 0.55f };
    readonly Contender left = new("我方", Palette.Azurite, facesRight: true) { Left = 230 };
    readonly Contender right = new("敌方", Palette.Cinnabar, facesRight: false) { Right = 230 };
    readonly Row companions = new() { Right = 130, Bottom = 64, Gap = 6 };
    readonly Text combatText = new("战", new(250, Palette.BurntInk, 1.1f) { IsBrushed = true, HasHalo = true }) { Top = 250 };
    readonly PushButton startBtn = new("开战") { IsMain = true, Shortcut = Key.Space, Bottom = 124, Width = 250, Height = 72 };
    readonly Panel stage = new();
    Action begin = () => { };

    public BeforeCombatWindow()
    {
        IsStory = true;
        stage.Fill();
        this.With(ground, stage.With(left, right, combatText, companions, startBtn));
        startBtn.Clicked += Begin;
    }

    /// <param name="players">The player stands first.</param>
    /// <param name="enemies">The first one leads the others.</param>
    /// <param name="place">What the picture behind the fight follows from, unless one is given.</param>
    public void Show(List<Character> players, List<Character> enemies, Action? win, Action? lose, CombatType type, string place,
        Sprite? picture = null)
    {
        picture ??= FightGround.GetCombatBackgroundSprite(place);
        // Adventure enemies enter as they were handed over. The others are refreshed here, before
        // their life is read for the bar below.
        if (type != CombatType.Adventure) enemies.ForEach(enemy => enemy.Refresh());
        // The lists are copied when this runs, not now, so a change made to them before the player
        // starts still reaches the fight.
        begin = () => CombatSystem.Instance.OnInit([.. players], [.. enemies], win, lose, type, place, picture);
        // A call still pending reads the field begin only when it fires, so it would start this
        // new fight without a click.
        CancelCalls(nameof(Begin));
        CancelClosing();
        if (LocalCharacterWindow.IsReady) LocalCharacterWindow.I.Close();
        Open();
        ground.Place = picture;
        left.Show(players[0]);
        right.Show(enemies[0]);
        companions.Clear();
        // The first enemy already stands large at the right: of three enemies, two appear here.
        foreach (var companion in enemies.Skip(1)) companions.Add(new Companion(companion));
        startBtn.Enabled = true;
        stage.Opacity = 1;
        left.Animate(0.35, share => left.Offset = new(-160 * (1 - share), 0));
        right.Animate(0.35, share => right.Offset = new(160 * (1 - share), 0));
        // Waits 0.3 seconds while the two sides slide in, then shrinks from double size as it
        // appears: at half share it has opacity 0.5 and scale 1.5.
        combatText.Animate(0.25, share => (combatText.Opacity, combatText.Scale) = (share, 2 - share), Ease.In, delay: 0.3);
    }

    /// <summary>
    /// Left empty so that Escape doesn't close the window; the way on is the start button.
    /// </summary>
    protected override void OnEscape() { }

    void Begin()
    {
        // Keeps a second press during the fade from asking for the start again.
        startBtn.Enabled = false;
        // The ground isn't part of the stage, so its picture remains while fighters and button
        // fade.
        stage.FadeTo(0, Leaving);
        CallLater(nameof(Begin), Leaving, () =>
        {
            begin();
            Close();
        });
    }

    /// <summary>Whoever leads a side, as large as life.</summary>
    sealed class Contender : Column
    {
        readonly Picture icon = new((Sprite?)null) { Width = 400, Height = 500 };
        /// <summary>
        /// Takes no part in the column's layout, so it lies over the portrait's corner instead of
        /// pushing the rows down.
        /// </summary>
        readonly Picture wuXing = new((Sprite?)null) { Width = 78, Height = 78, IgnoresLayout = true, Top = 0 };
        readonly Text name = new("", TextStyle.Title with { Size = 64, HasHalo = true })
        {
            Markup = false, Along = Align.Centre, MaxLines = 1,
        };
        readonly Text hpText = new("", TextStyle.Lead with { HasHalo = true }) { Along = Align.Centre };
        readonly LifeBar hpProgress = new() { Height = 26 };

        public Contender(string side, SKColor color, bool facesRight)
        {
            icon.IsMirrored = facesRight;
            // The sign sticks out 20 beyond the outer edge, away from the opponent, on either
            // side.
            if (facesRight) wuXing.Left = -20;
            else wuXing.Right = -20;
            (Top, Width, Gap, Across) = (120, 460, 8, Align.Centre);
            this.With(icon, new BuffSign(side, color), name, hpProgress, hpText, wuXing);
            hpProgress.Width = 420;
        }

        public void Show(Character character)
        {
            var statu = character.Statu;
            (icon.Sprite, name.Content) = (CharacterPortraitResolver.ResolvePortrait(character), character.cNamhe);
            wuXing.Sprite = SpriteMgr.GetSprite($"{character.MainWuXing}");
            hpText.Content = $"气血{statu.currentHp} /{statu.hpLimit}";
            // The cast comes before the division, which keeps the fraction: 150 of 600 fills 0.25
            // of the bar.
            hpProgress.Show((float)statu.currentHp / statu.hpLimit, 0, isNew: true);
        }
    }

    /// <summary>One of those who came with the opponents' leader.</summary>
    sealed class Companion : Column
    {
        public Companion(Character character)
        {
            (Width, Gap, Across) = (140, 6, Align.Centre);
            var wuXing = new Picture(SpriteMgr.GetSprite($"{character.MainWuXing}"))
            {
                Width = 42, Height = 42, Right = -8, Bottom = -4, IgnoresLayout = true,
            };
            this.With(
                new FaceRing(104, CharacterPortraitResolver.ResolvePortrait(character)).With(wuXing),
                new Text(character.cNamhe, TextStyle.Body with { HasHalo = true }) { Markup = false, MaxLines = 1 });
        }
    }
}

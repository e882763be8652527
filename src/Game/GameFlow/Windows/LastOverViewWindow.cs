/*
 * Ends the creation of a player: it shows what was chosen before and adds a name and a face. All
 * of it lives in the shared StartingAttView.ap, here called Hero, which this window both reads and
 * writes. WindowOpen fills everything anew, since gender and experiences may have changed since
 * the last visit. The start button follows the name through OnNameChanged, and Leave hands over to
 * the action given to the constructor.
 */
namespace Canglan.Game.GameFlow;

/// <summary>The new player at a glance, with a name and a face to choose. From here the way leads into the world.</summary>
public sealed class LastOverViewWindow : CreationWindow
{
    const int LongestName = 10;

    static readonly TextStyle nameStyle = TextStyle.Lead with { Size = 34 };

    readonly Seal gender = new("男", 64);
    readonly TextInput name = new(maxLength: LongestName) { Width = 320, Height = 62, Style = nameStyle };
    readonly StartingAttView attributes = new(icon: 80, row: 76) { Width = 420 };
    readonly Grid expericnceRoot = new() { Columns = 2, Cell = new(214, 56), Gap = new(24, 22) };
    readonly Grid attributeRoot = new() { Columns = 2, Cell = new(200, 46), Gap = new(40, 0) };
    readonly Picture currentIcon = new((Sprite?)null) { Left = 90, Top = 60, Width = 640, Height = 800 };
    readonly Text iconText = new("", TextStyle.Heading with { HasHalo = true }) { Width = 130, Along = Align.Centre };
    readonly PushButton startBtn;
    int currentIconIndex;

    public LastOverViewWindow(Action start) : base(new("wilderness", mist: 0.3f, zoom: 1.25f))
    {
        exitButton = new PushButton("返回") { Shortcut = Key.Escape };
        startBtn = new("踏入江湖", () => Leave(start), TextStyle.Lead) { Width = 290, IsMain = true, Shortcut = Key.Enter };
        name.Changed += OnNameChanged;
        // Submitting only takes the focus from the field; it doesn't start the game.
        name.Submitted += _ => Host.Current.Input.Focus(null);

        Add(new Panel { Width = 1920, Height = 1080 }.With(
            currentIcon,
            new Row { Left = 150, Top = 908, Width = 520, Gap = 30, Along = Align.Centre }.With(
                new ArrowButton(isBack: true, () => Turn(-1)) { Shortcut = Key.Left },
                iconText,
                new ArrowButton(isBack: false, () => Turn(1)) { Shortcut = Key.Right }),
            new Sheet { Left = 790, Top = 90, Width = 1040, Height = 750, Padding = (44, 38) }.With(
                new Row { Gap = 22 }.With(gender, name, new PushButton("另取一名", ReGenerateName)),
                new Row { Gap = 76, Grow = 1, Across = Align.Stretch }.With(
                    attributes,
                    new Column { Grow = 1, Gap = 16 }.With(
                        new Text("经历", TextStyle.Heading),
                        expericnceRoot,
                        new ScrollArea { Grow = 1, Padding = new(0, 14, 0, 0) }.With(attributeRoot)))),
            new Row { Left = 790, Top = 910, Width = 1040, Along = Align.Stretch }.With(exitButton, startBtn)));
    }

    /// <summary>
    /// Read anew at each use, so the window works on whatever preview is current.
    /// </summary>
    static AttributePreview Hero => StartingAttView.ap;

    static IReadOnlyList<string> Faces => CharacterIcons.Instance.Faces(Hero.gender);

    protected override void WindowOpen()
    {
        base.WindowOpen();
        gender.Text = Hero.gender ? "男" : "女";
        ReGenerateName();
        // Goes back to the first face whatever the index was: 5 - 5 leaves 0. The faces depend on
        // the gender, so an index from the last visit may not fit the present list.
        Turn(-currentIconIndex);
        attributes.Refresh();
        ShowExperiences();
        // Has to follow ReGenerateName, which has just enabled the button through OnNameChanged.
        startBtn.Enabled = false;   // the key that has led here must not lead on by itself
        // Once the fade time is over, the button is judged by the name that stands in the field by
        // then.
        CallLater(nameof(startBtn), FadeTime, () => OnNameChanged(name.Content));
    }

    void ShowExperiences()
    {
        expericnceRoot.Clear();
        foreach (var experience in Hero.exp) expericnceRoot.Add(new ExperienceTitleUI(experience));
        attributeRoot.Clear();
        // One cell for each gift of all the experiences, with its amount in words and its
        // explanation as tooltip.
        foreach (var (gift, amount) in Hero.Gifts())
            attributeRoot.Add(new Column { TakesPointer = true, Tooltip = Localization.Explain(gift) }.With(
                new Text(ExperienceAsset.Describe(gift, amount), TextStyle.Button.In(Tones.Bonus)),
                new Rule { Color = Palette.ClearInk }));
    }

    /// <summary>Goes on by so many faces; after the last comes the first.</summary>
    void Turn(int by)
    {
        // The count is added because % keeps a negative sign in C#. With 12 faces, a step back
        // from 0 gives (0 - 1 + 12) % 12 = 11, and a step on from 11 gives 24 % 12 = 0. The list
        // must not be empty, or the remainder by zero throws.
        currentIconIndex = (currentIconIndex + by + Faces.Count) % Faces.Count;
        Hero.iconId = Faces[currentIconIndex];
        currentIcon.Sprite = SpriteMgr.GetSprite(Hero.iconId);
        iconText.Content = $"{currentIconIndex + 1}/{Faces.Count}";
        currentIcon.Enter();
    }

    void ReGenerateName()
    {
        name.Content = NameMgr.Instance.GetName(Hero.gender);
        // Called directly, so that Hero.name and the button are right whether or not setting the
        // content raises Changed.
        OnNameChanged(name.Content);
    }

    /// <summary>Once: a second press would begin a second life.</summary>
    void Leave(Action start)
    {
        // Switched off before the action runs, so the button is already dead while the start is
        // under way.
        startBtn.Enabled = false;
        start();
    }

    void OnNameChanged(string text)
    {
        // A blank name is stored too, but it can't be taken into the game from here, as the button
        // is off for empty text or mere spaces.
        Hero.name = text;
        startBtn.Enabled = !string.IsNullOrWhiteSpace(text);
    }
}

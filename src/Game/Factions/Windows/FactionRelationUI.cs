/*
 * Builds a hanging scroll for a sect or a family from its relation data: upright name, head, two
 * numbers and a row of tallies for the favour. Everything is read once in the constructor, so a
 * later change needs a new scroll. Draw paints only the scroll itself, in a colour that tells
 * sects from the rest.
 */
namespace Canglan.Game.Factions;

/// <summary>The scroll of one sect or family: its name and head, how it stands to the player, and the favour that it owes.</summary>
public sealed class FactionRelationUI : Panel
{
    const float NameHeight = 300;

    static readonly SKColor menPai = new(0x6C, 0x9E, 0x7C), bhijia = new(0xC4, 0x86, 0x4C);

    readonly SKColor factionColor;

    public FactionRelationUI(IGetRelation faction)
    {
        (Width, Height) = (228, 776);
        var (name, leader) = faction switch
        {
            Sect sect => (sect.sectName, sect.currentLeaderName),
            MartialFamilyData family => (family.familyName, HeadOf(family)),
            _ => ("未知", ""),
        };
        factionColor = faction is Sect ? menPai : bhijia;
        var (data, cards) = (faction.RelationDataInfo(), new Grid { Columns = 5, Cell = new(32, 88), Gap = new(6, 10), Along = Align.Centre });
        // Each tally gets what is still left and caps its own number. A favour of 23 makes tallies
        // from 23, 13 and 3, which read 10, 10 and 3; zero or less makes none.
        for (var favour = (int)data.enqing; favour > 0; favour -= EnYiCardUI.Most) cards.Add(new EnYiCardUI(favour));
        // Shrinks long names to fit the height: three letters are held at 64, seven get 280 / 7.7,
        // about 36, and from eight on 34 is the floor. An empty name counts as one letter.
        var size = Math.Clamp((NameHeight - 20) / (1.1f * Math.Max(1, name.Length)), 34, 64);
        this.With(new Column { Left = 24, Right = 24, Top = 58, Gap = 10 }.With(
            new Panel { Height = NameHeight }.With(new UprightText(name, TextStyle.Title with { Size = size })),
            new Text(leader, TextStyle.Lead) { Height = 36, Along = Align.Centre, MaxLines = 1, Markup = false },
            new Rule(),
            Value("关系", data.relation, Liking.Color(data.relation)),
            Value("恩情", data.enqing, Palette.BurntInk),
            cards));
    }

    protected override void Draw(Painter painter) => HangingScroll.Draw(painter, Size, factionColor);

    /// <summary>
    /// Empty when no character is found for the id, so the line of the head stays blank.
    /// </summary>
    static string HeadOf(MartialFamilyData family) =>
        CharacterMgr.Instance.GetCharacterById(family.leaderCharacterId)?.character.cNamhe ?? "";

    static Row Value(string name, int value, SKColor color) => new Row { Along = Align.Stretch }.With(
        new Text(name, TextStyle.Body), new Text($"{value}", TextStyle.Lead with { IsBold = true }) { Color = color });
}

/// <summary>A bamboo tally for up to ten favours.</summary>
sealed class EnYiCardUI : Row
{
    public const int Most = 10;

    static readonly SKColor[] bamboo = [new(0xB8, 0xA1, 0x66), new(0xDC, 0xC8, 0x8E), new(0xA8, 0x90, 0x58)];

    /// <summary>
    /// The padding of 22 keeps the number below the hole, which ends at about 20 on a tally of 32
    /// by 88.
    /// </summary>
    public EnYiCardUI(int value)
    {
        (Along, Padding) = (Align.Centre, new(0, 22, 0, 0));
        Add(new Text($"{Math.Min(value, Most)}", TextStyle.Note with { Color = Palette.BurntInk, IsBold = true }));
    }

    /// <summary>
    /// Corners and hole are shares of the size, so the tally keeps its look if the grid's cells
    /// change.
    /// </summary>
    protected override void Draw(Painter painter) => painter.Kept(typeof(EnYiCardUI), SKRect.Create(Size), (canvas, size) =>
    {
        var place = SKRect.Create(size);
        using var light = SKShader.CreateLinearGradient(default, new(size.Width, 0), bamboo, SKShaderTileMode.Clamp);
        using var wood = new SKPaint { Shader = light, IsAntialias = true };
        canvas.DrawRoundRect(place, size.Width * 0.12f, size.Width * 0.12f, wood);
        using var hole = new SKPaint { Color = Palette.ThickInk, IsAntialias = true };
        canvas.DrawCircle(place.MidX, size.Height * 0.17f, size.Width * 0.16f, hole);
    });
}

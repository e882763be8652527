/*
 * Shows some numbers of the person on the character sheet in two columns and keeps them current.
 * The constructor makes the rows once and remembers each with the function that reads its value;
 * Update then writes fresh values into those same rows. The button opens CharacterStatuDetial for
 * the same person.
 */
namespace Canglan.Game.Characters;

/// <summary>A person's attributes beside what they are worth in a fight.</summary>
public sealed class CharacterStatuUI : SheetPage<CharacterStatuUI>
{
    static readonly (string Name, Func<CharacterStatu, int> Value)[]
        attributes =
        [
            ("根骨", s => s.gengu), ("气力", s => s.qili), ("聪慧", s => s.congHui), ("灵敏", s => s.lingMin), ("悟性", s => s.wuxing),
            ("魅力", s => s.meili),
        ],
        fight =
        [
            ("外功", s => s.waiAtt), ("内功", s => s.neiAtt), ("外防", s => s.waiDef), ("内防", s => s.neiDef), ("闪避", s => s.shanbi),
            ("会心", s => s.huixin),
        ];

    /// <summary>
    /// Filled by Column during construction; a row left out here would show its label but get no
    /// value from Update.
    /// </summary>
    readonly List<(ValueLine Line, Func<CharacterStatu, int> Value)> lines = [];

    public CharacterStatuUI()
    {
        this.With(
            Column(attributes, left: 0),
            Column(fight, left: 326),
            new PushButton("详情", () => CharacterStatuDetial.I.OpenBtnClick(), TextStyle.Body) { Right = 0, Bottom = 0 });
    }

    protected override void Update()
    {
        // Nobody may be on the sheet yet; the rows then keep what they have.
        if (CharacterInfoViewUI.I.current?.Statu is not { } statu) return;
        foreach (var (line, value) in lines) line.Value = $"{value(statu)}";
    }

    Column Column((string Name, Func<CharacterStatu, int> Value)[] numbers, float left)
    {
        var column = new Column { Left = left, Top = 0, Width = 262 };
        foreach (var (name, value) in numbers)
        {
            var line = new ValueLine(name) { IsUnderlined = true };
            lines.Add((line, value));
            column.Add(line);
        }
        return column;
    }
}

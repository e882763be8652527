/*
 * Builds a sheet from tables that pair each label with a function reading its value. Show calls
 * these functions once and makes the rows anew, so the figures stay as they were at that moment
 * until the next Show. OpenBtnClick does this for the person on the character sheet, which must
 * hold one by then. A further number needs only a new entry in a table.
 */
namespace Canglan.Game.Characters;

/// <summary>All of a person's numbers. What attacks stands beside what it meets, so that a duel can be read across.</summary>
public sealed class CharacterStatuDetial : WindowInstance<CharacterStatuDetial>
{
    /// <summary>
    /// The three counts after the martial score add up to all learned arts, since whatever is
    /// neither LianTi nor QingGong falls under the first of them. The move cost comes from
    /// PlayerManager and is the player's alone, so others get a dash.
    /// </summary>
    static readonly (string Name, Func<Character, string> Value)[]
        learned =
        [
            ("武学", c => $"{c.WuXue()}"),
            ("武功", c => $"{c.learnedGongFaDatas.Count(art => art.gongfaType is not (GongFaData.LianTi or GongFaData.QingGong))}"),
            ("炼体", c => $"{c.learnedGongFaDatas.Count(art => art.gongfaType == GongFaData.LianTi)}"),
            ("轻功", c => $"{c.learnedGongFaDatas.Count(art => art.gongfaType == GongFaData.QingGong)}"),
        ],
        innate =
        [
            ("气血", c => $"{c.Statu.hpLimit}"), ("根骨", c => $"{c.Statu.gengu}"), ("气力", c => $"{c.Statu.qili}"),
            ("聪慧", c => $"{c.Statu.congHui}"), ("灵敏", c => $"{c.Statu.lingMin}"), ("悟性", c => $"{c.Statu.wuxing}"),
            ("移动消耗", c => c.IsPlayer ? $"{PlayerManager.Instance.MoveCost:0.0}" : "-"),
        ];

    /// <summary>
    /// Each entry gives one row to the attack column and one to the defence column, so its two
    /// halves must be counterparts.
    /// </summary>
    static readonly (string Attack, Func<CharacterStatu, int> Strength, string Defence, Func<CharacterStatu, int> Against)[]
        blows =
        [
            ("外功", s => s.waiAtt, "外防", s => s.waiDef), ("内功", s => s.neiAtt, "内防", s => s.neiDef),
            ("会心", s => s.huixin, "拆招", s => s.chaizhao), ("命中", s => s.mingzhong, "闪避", s => s.shanbi),
            ("穿甲", s => s.chuanjia, "化解", s => s.huajie),
        ],
        elements =
        [
            ("炎阳强化", s => s.ranshao, "炎阳抵抗", s => s.ranshaoDef), ("阴寒强化", s => s.hanbing, "阴寒抵抗", s => s.hanbingDef),
            ("筋韧强化", s => s.leidian, "筋韧抵抗", s => s.leidianDef), ("击骨强化", s => s.dadi, "击骨抵抗", s => s.dadiDef),
            ("脉络强化", s => s.kongqi, "脉络抵抗", s => s.kongqiDef),
        ];

    readonly Row numbers = new() { Grow = 1, Gap = 76, Across = Align.Start };

    public CharacterStatuDetial()
    {
        exitButton = new CloseButton();
        Add(new LeafPlace(716) { new Sheet { Width = 1164, Height = 976, Padding = (52, 40) }.With(numbers, exitButton) });
    }

    /// <summary>Of whom the sheet shows.</summary>
    public void OpenBtnClick() => Show(CharacterInfoViewUI.I.current!);

    public void Show(Character c)
    {
        Open();
        // The window is used again for the next person; without this the old columns would stay
        // beside the new ones.
        numbers.Clear();
        var (known, person) = (Column("武学"), Column("根基"));
        foreach (var (name, value) in learned) known.Add(Line(name, value(c), 60));
        foreach (var (name, value) in innate) person.Add(Line(name, value(c), 60));
        var (attack, defence) = (Column("攻"), Column("守"));
        (attack.Grow, defence.Grow) = (1, 1);
        // Both columns take rows and spacers in step, which keeps counterparts level: gaps aside,
        // the sixth pair starts 5 × 66 + 30 = 360 below the first on either side.
        foreach (var group in new[] { blows, elements })
        {
            foreach (var (name, strength, counterpart, against) in group)
            {
                attack.Add(Line(name, $"{strength(c.Statu)}", 66));
                defence.Add(Line(counterpart, $"{against(c.Statu)}", 66));
            }
            attack.Add(new Control { Height = 30 });
            defence.Add(new Control { Height = 30 });
        }
        numbers.With(new Column { Width = 310, Gap = 26 }.With(known, person), attack, defence);
    }

    /// <summary>
    /// Inside, new Column() means the control type, not this method of the same name.
    /// </summary>
    static Column Column(string title) => new Column().With(new Text(title, TextStyle.Heading), new Rule());

    static ValueLine Line(string name, string value, float height) => new(name, height) { IsUnderlined = true, Value = value };
}

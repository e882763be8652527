/*
 * Draws a sample sheet of the interface controls at three screen sizes and writes each as a PNG
 * for a person to look at; no picture is compared with an expected one. TheWholeKit places a fresh
 * Ground as the page, and each section method then adds its controls at fixed logical positions
 * through Put. Hovered and Pressed force states that a single pointer could not give to several
 * controls at once. Save comes last: it lets time pass, waits for the pictures to load, draws and
 * encodes.
 */
using Canglan.Stage.Input;
using Canglan.Stage.Painting;
using SkiaSharp;

namespace Canglan.Stage.Tests;
using Canglan.Stage.Controls;
using Canglan.Stage.Text;

/// <summary>Draws every part of the interface in every state into artifacts/, for the eye.</summary>
public class KitPictures : StageTest
{
    /// <summary>
    /// Seven icons, matched by index to the seven grades in Words, so an icon's place here also
    /// chooses its grade colour.
    /// </summary>
    static readonly string[] Things =
        ["keep-bell", "herb-angelica", "hat-cloth", "gift-box", "sword-iron", "keep-half-jade", "book-palm"];

    /// <summary>
    /// Only a placeholder: TheWholeKit puts a Ground in its place before the first Put. Controls
    /// added to this panel would never come under Host.Root and would not be drawn.
    /// </summary>
    Panel page = new();

    /// <summary>
    /// All three sizes have the same proportions and give a logical screen of 1920 by 1500, at
    /// scales 1, 0.667 and 2. The fixed positions below therefore fit each of them; another
    /// proportion could cut off the lowest row.
    /// </summary>
    [Theory]
    [InlineData(1920, 1500)]
    [InlineData(1280, 1000)]
    [InlineData(3840, 3000)]
    public void TheWholeKit(int width, int height)
    {
        Host.Screen.Resize(width, height);
        page = Place(new Ground());
        Colours();
        Words();
        Buttons();
        TabsAndRows();
        Amounts();
        SealsAndSlots();
        Papers();
        Night();
        Save($"kit-{width}");
    }

    void Colours()
    {
        Put(70, 40, new Row { new Text("苍岚 · 界面谱", TextStyle.Title with { Size = 72 }), new Seal("江湖", 56) }).Gap = 20;
        Put(70, 140, new Text("颜色", TextStyle.Heading));
        SKColor[] colours =
        [
            Palette.BurntInk, Palette.ThickInk, Palette.HeavyInk, Palette.PaleInk, Palette.ClearInk,
            Palette.Paper, Palette.SizedPaper, Palette.OldPaper,
            Palette.Cinnabar, Palette.DeepCinnabar, Palette.Azurite, Palette.Malachite, Palette.Ochre, Palette.Gold,
        ];
        // Eight swatches to a row: colour 9 has column 1 and row 1, so it lands at x = 74 + 106 =
        // 180 and y = 196 + 140 = 336.
        for (var i = 0; i < colours.Length; i++)
            Put(74 + i % 8 * 106, 196 + i / 8 * 140, new Seal("", 78, colours[i]));
    }

    void Words()
    {
        Put(1010, 140, new Text("字", TextStyle.Heading));
        Put(1010, 196, new Row
        {
            new Text("题 56", TextStyle.Title), new Text("目 36", TextStyle.Heading), new Text("引 26", TextStyle.Lead),
            new Text("正文 21"), new Text("<b>强调 21</b>"), new Text("旁注 18", TextStyle.Note),
        }).Gap = 26;
        // Listed from the lowest index of Palette.Grades upwards; the palette needs at least as
        // many entries as there are names here.
        string[] names = ["七品", "六品", "五品", "四品", "三品", "二品", "一品"];
        var grades = string.Concat(names.Select((name, i) => $"<color={Palette.Grades[i]}><b>{name}</b></color>　"));
        Put(1010, 272, new Text("七个品级：" + grades, TextStyle.Button));
        var cells = Put(1010, 322, new Row { Gap = 16 });
        for (var i = 0; i < Things.Length; i++) cells.Add(Thing(Things[i], i));
    }

    void Buttons()
    {
        Put(70, 490, new Text("按钮", TextStyle.Heading));
        // The ordinary buttons come first, at y 552, then the main ones at 638, each in the same
        // four states, so that columns can be compared.
        foreach (var main in new[] { false, true })
        {
            var row = Put(80, main ? 638 : 552, new Row { Gap = 40 });
            row.Add(new PushButton("寻常") { IsMain = main, Shortcut = Key.E });
            row.Add(Hovered(new PushButton("悬停") { IsMain = main }));
            row.Add(Pressed(new PushButton("按下") { IsMain = main }));
            row.Add(new PushButton("不可用") { IsMain = main, Enabled = false });
        }
    }

    void TabsAndRows()
    {
        Put(1010, 490, new Text("页签与行", TextStyle.Heading));
        var tabs = Put(1010, 546, new TabBar("人物", "背包", "武学", "任务"));
        Hovered(tabs.Tabs[1]);
        var list = Put(1010, 614, new Column { Width = 420 });
        // The index picks the state: row 0 is plain and has no line, row 1 is hovered and row 2 is
        // chosen.
        foreach (var (name, i) in new[] { "寻常一行", "悬停一行", "选中一行" }.Select((name, i) => (name, i)))
        {
            var row = new ListRow { IsChosen = i == 2, HasLine = i > 0, Height = 54 };
            // Growing takes up the room left in the row, which pushes the number to the right
            // edge.
            row.Add(new Text(name) { Grow = 1 });
            row.Add(new Text("12") { Color = Palette.HeavyInk });
            list.Add(i == 1 ? Hovered(row) : row);
        }
        var name1 = Put(1490, 556, new TextInput("沈清和"));
        // Only this field gets the focus, so the picture shows one input with it and one without.
        Host.Input.Focus(name1);
        Put(1490, 626, new TextInput("", "寻物"));
        Put(1490, 696, new Row { new Toggle(true), new Toggle() }).Gap = 24;
        var long1 = Put(1700, 560, new ScrollArea { Width = 160, Height = 200 });
        // Sixteen lines in a height of 200 would leave 12.5 for each, too little for body text, so
        // the area has something to scroll.
        for (var i = 0; i < 16; i++) long1.Add(new Text($"第 {i + 1} 行"));
    }

    void Amounts()
    {
        Put(70, 740, new Text("量", TextStyle.Heading));
        // The shares are typed by hand to agree with the labels beside them: 312 / 400 = 0.78 and
        // 90 / 200 = 0.45. Change both together.
        var health = new Bar(Palette.Cinnabar, 0.78f) { Width = 420, Height = 28 };
        var force = new Bar(Palette.Azurite, 0.45f) { Width = 420, Height = 22 };
        Put(80, 800, new Row { new Text("气血"), health, new Text("312 / 400") }).Gap = 20;
        Put(80, 844, new Row { new Text("内力"), force, new Text("90 / 200") }).Gap = 20;
        // One bar has a positive Change and one a negative, so gain and loss can be seen side by
        // side.
        Put(80, 890, new Row
        {
            new Text("增减"), new Bar(Palette.HeavyInk, 0.7f) { Width = 200, Height = 16, Change = 0.15f },
            new Bar(Palette.HeavyInk, 0.5f) { Width = 200, Height = 16, Change = -0.12f },
        }).Gap = 20;
        Put(80, 936, new Row { new Text("音量"), new Slider(0.6f) { Width = 420 }, new Text("60") }).Gap = 20;
        Put(720, 826, new RadialFill(Palette.Cinnabar, 0.7f) { new Text("<b>七成</b>") });
    }

    void SealsAndSlots()
    {
        Put(1060, 800, new Text("印与格", TextStyle.Heading));
        var row = Put(1060, 860, new Row { Gap = 18 });
        row.Add(new Seal("知己", 56, Palette.Malachite));
        foreach (var (word, side) in new[] { ("慎", 56), ("新", 40), ("2", 30) }) row.Add(new Seal(word, side));
        row.Add(new Slot { Hint = "空" });
        // The same item at the same grade three times, plain, hovered and chosen, so that only the
        // state differs.
        row.Add(Thing("sword-iron", 4));
        row.Add(Hovered(Thing("sword-iron", 4)));
        var chosen = Thing("sword-iron", 4);
        (chosen.IsChosen, chosen.Mark, chosen.Count) = (true, "佩", "2");
        row.Add(chosen);
        // Has to take part in the layout here, or the row would not give it a place of its own
        // after the slots.
        row.Add(new CloseButton { IgnoresLayout = false });
        row.Add(Hovered(new CloseButton { IgnoresLayout = false }));
    }

    void Papers()
    {
        Put(70, 1030, new Text("纸", TextStyle.Heading));
        var sheet = Put(80, 1096, new Sheet { Width = 380, Height = 300, Gap = 0 });
        sheet.Add(new Text("撕边纸", TextStyle.Heading));
        sheet.Add(new Text("常用的面板。不加框线，只凭毛边与薄影。") { Color = Palette.HeavyInk });
        var scroll = Put(560, 1130, new ScrollSheet { Width = 560, Height = 230, Gap = 0 });
        scroll.Add(new Text("卷轴", TextStyle.Heading));
        scroll.Add(new Text("只给故事：抉择、对话、旧日行迹。") { Color = Palette.HeavyInk });
        const string Explained = "<size=24><b>提示 · 浓墨</b></size>\n悬停 0.25 息后浮出。\n<color=#B9AD98>先结论，后缘由。</color>";
        Put(1210, 1110, new Tip(Explained) { Width = 300 });
        Put(1200, 1300, new Strip($"拾得 <b><color={Palette.Grades[1]}>紫苏</color></b> ×3", "得", Palette.Malachite));
        Put(1580, 1110, new Row
        {
            new Plaque("青石城"), new Plaque("伏虎寺", Palette.Cinnabar), new KeyCap(Key.Space), new KeyCap(Key.E),
        }).Gap = 20;
        Put(1580, 1290, new Rule { Width = 280 });
        Put(80, 1420, new Row
        {
            new MenuButton("旧日行迹"), Hovered(new MenuButton("新的江湖")), new LinkButton("告示"), new RoundButton("+"),
        }).Gap = 20;
        Put(900, 1420, Hovered(new OptionButton(3, "据理辩解(口才成功率46%)") { Width = 740 }));
    }

    void Night()
    {
        // The mist and the text are children of this block, and their offsets are chosen to stay
        // within its 520 by 120.
        var sky = new Block { Width = 520, Height = 120, IsNight = true };
        Put(1360, 1370, sky);
        var mist = new Mist { Left = 10, Top = 10, Gap = 20 };
        mist.Add(new Text("第3年7月", TextStyle.Heading));
        mist.Add(new Bar(Palette.Cinnabar, 0.6f));
        sky.Add(mist);
        sky.Add(new Text("落雁城　<color=#3E6A56>七成</color>", TextStyle.Lead with { HasHalo = true }) { Left = 60, Top = 74 });
    }

    /// <summary>
    /// The grade is an index into Palette.Grades counted from 0, not the number in the grade's
    /// name: 0 is 七品 and 6 is 一品.
    /// </summary>
    Slot Thing(string icon, int grade) => new(Host.Resources.Sprite("icons/" + icon), Palette.Grades[grade]);

    /// <summary>
    /// Hands back the control in its own type, so that callers can still set Gap or add children.
    /// That is in time, because nothing is drawn before Save.
    /// </summary>
    T Put<T>(float x, float y, T control) where T : Control
    {
        (control.Left, control.Top) = (x, y);
        page.Add(control);
        return control;
    }

    /// <summary>
    /// Calls the handler directly and never takes the hover back, so the state lasts until the
    /// picture is drawn.
    /// </summary>
    static T Hovered<T>(T control) where T : Control
    {
        control.OnHover(true);
        return control;
    }

    /// <summary>
    /// The press is never released, and the hover is added because a button held down normally has
    /// the pointer over it.
    /// </summary>
    static T Pressed<T>(T control) where T : Control
    {
        control.OnPress(new(default, PointerButton.Left));
        return Hovered(control);
    }

    void Save(string name)
    {
        Host.Advance(0.2);
        var size = Host.Screen.Pixels;
        // Sized in real pixels, not logical ones, so the picture from the largest screen holds
        // twice the detail of the one at scale 1.
        using var picture = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888));
        using var canvas = new SKCanvas(picture);
        // This first drawing comes before the wait, so that pictures whose loading only begins
        // when they are drawn are counted by PicturesLoading. The second drawing covers it with
        // everything loaded.
        Host.Draw(canvas);
        Assert.True(SpinWait.SpinUntil(() => { Host.Frame(); return Host.Resources.PicturesLoading == 0; }, 5000));
        Host.Draw(canvas);
        // The folder lies beside the content folder, and File.Create replaces a picture of the
        // same name from an earlier run.
        var folder = Path.Combine(Path.GetDirectoryName(ContentFolder.Find())!, "artifacts");
        Directory.CreateDirectory(folder);
        using var file = File.Create(Path.Combine(folder, name + ".png"));
        // The pixmap shares the bitmap's memory. It is declared later and so disposed first, while
        // the bitmap is still alive.
        using var pixels = picture.PeekPixels();
        pixels.Encode(file, new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, zLibLevel: 1));
    }

    /// <summary>
    /// A flat dark ground for the night controls, filled from its own origin over its whole Size.
    /// </summary>
    sealed class Block : Panel
    {
        protected internal override void Draw(Drawing.Painter painter) =>
            painter.Fill(SKRect.Create(Size), new(0x33, 0x46, 0x5A));
    }
}

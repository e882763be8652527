/*
 * Checks the lookups that turn names into something to show: sprites by game name or file name,
 * colours by grade, and texts by key. It also measures by reflection whether the text colours have
 * enough contrast against the paper. The localization tests work on a table of their own, written
 * to the test folder before the first lookup.
 */
using Canglan.Game.Foundation;
using Canglan.Game.Items;
using Canglan.Stage.Storage;
using Canglan.Stage.Tests;
using Canglan.Stage.Theme;
using SkiaSharp;

namespace Canglan.Game.Tests.Foundation;

public class LookUpTests : GameTest
{
    [Fact]
    public void PicturesAreFoundByTheirNameInTheGameAndByTheirFile()
    {
        // A name used in the game and the bare file name lead to the same sprite; an unknown or
        // empty name gives null.
        Assert.Equal("icons/sword-wood", SpriteMgr.GetSprite("Ruan剑")!.Name);
        Assert.Equal("icons/sword-wood", SpriteMgr.GetSprite("sword-wood")!.Name);
        Assert.Equal("portraits/男_01", SpriteMgr.GetSprite("男_01")!.Name);
        Assert.Null(SpriteMgr.GetSprite("插图_nowhere"));
        Assert.Null(SpriteMgr.GetSprite(""));
    }

    [Fact]
    public void WhatAppearsTogetherLoadsTogether()
    {
        var loading = SpriteMgr.Load("男_01", "Ruan剑", "nothing", "");

        // Loading finishes with the help of frames, so the condition runs one on each try, for at
        // most five seconds. The unknown and the empty name must not keep the task from
        // completing.
        Assert.True(SpinWait.SpinUntil(() => { Host.Frame(); return loading.IsCompleted; }, 5000));
        Assert.NotNull(SpriteMgr.GetSprite("Ruan剑")!.Picture);
    }

    [Fact]
    public void ColoursHaveTheirCode()
    {
        Assert.Equal("2A4F8A", ColorMgr.GetColorCode(Rarity.SiPin));
        Assert.Equal(ColorMgr.GetColorCode(Rarity.Qipin), ColorMgr.GetColorCode((Rarity)7));
        // The code has six digits, so the alpha of 9 is dropped.
        Assert.Equal("<color=#FF0000>伤</color>", ColorMgr.Package("伤", SKColors.Red.WithAlpha(9)));
    }

    [Fact]
    public void EveryColourThatWordsMayWearCanBeReadOnPaper()
    {
        // Reflection takes in each public field, so a newly added colour is tested without a
        // change here. These are read from the instance; the TextColor fields below are static,
        // hence the null.
        foreach (var field in typeof(ColorMgr).GetFields().Where(field => field.Name != nameof(ColorMgr.light_panel)))
            Assert.True(Contrast((SKColor)field.GetValue(ColorMgr.Instance)!) >= 4.5, field.Name);
        foreach (var field in typeof(TextColor).GetFields())    // gold and pale ink among them stay light
            Assert.True(Contrast(Tones.OnPaper(SKColor.Parse((string)field.GetValue(null)!))) >= 2.95, field.Name);

        // Expects ink darker than the paper: black on pure white would give 1.05 / 0.05 = 21,
        // while ink lighter than the paper gives less than 1.
        static double Contrast(SKColor ink) => (Light(Stage.Painting.Palette.Paper) + 0.05) / (Light(ink) + 0.05);
        static double Light(SKColor c) => 0.2126 * Linear(c.Red) + 0.7152 * Linear(c.Green) + 0.0722 * Linear(c.Blue);
        static double Linear(byte part) => Math.Pow((part / 255.0 + 0.055) / 1.055, 2.4);
    }
}

public class LocalizationTests() : StageTest(ownContent: true)
{
    [Fact]
    public void TheTableIsReadEntryByEntry()
    {
        // Entries end at ^ and not at the line's end, and blanks around key and text are cut. A
        // second = ends the text, so sabre is ignored; an entry without = is skipped; and the
        // later jian replaces the earlier.
        Files.Write(Path.Combine(Folder, "content/text/local_cn.txt"), stream => stream.Write("""
            jian = 剑 ^
             dao=刀=sabre^ nothing ^
            jian=长剑^
            """u8));
        var lines = new List<string>();
        Host.Log.Written += line => lines.Add(line.Message);

        Assert.Equal("长剑", Localization.GetStr(" jian "));
        Assert.Equal("刀", Localization.GetStr("dao"));
        Assert.Equal("", Localization.GetStr("  "));
        // A missing key comes back as its own text. It is logged only the first time, since the
        // second lookup adds no line.
        Assert.Equal("nothing", Localization.GetStr("nothing"));
        Assert.Equal("nothing", Localization.GetStr("nothing"));
        Assert.Equal(["加入新键=nothing"], lines);
    }
}

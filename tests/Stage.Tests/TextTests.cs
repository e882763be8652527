/*
 * Checks how text is broken into lines and how markup is read into spans. The line tests lay out a
 * TextBlock with the host's fonts and compare its Lines. The markup test reads, strips and escapes
 * tags without any layout.
 */
using Canglan.Stage.Text;
using SkiaSharp;

namespace Canglan.Stage.Tests;

public class TextTests : StageTest
{
    [Theory]
    [InlineData("他说：“去吧。”", 4, "他说：|“去吧。”")]              // no line ends with an opening mark or starts with a closing one
    [InlineData("得银12345两", 4, "得银|12345两")]                   // numbers stay whole
    [InlineData("一二三四五六", 3, "一二三|四五六")]
    [InlineData("一二三\n四五六七", 3, "一二三|四五六|七")]
    [InlineData("一 二 三", 3, "一 二|三")]
    public void LinesBreakAsAChineseReaderExpects(string text, int characters, string lines) =>
        Assert.Equal(lines.Split('|'), Lines(text, characters));

    [Fact]
    public void TagsColourTheWordsAndEverythingElseIsShownAsItStands()
    {
        // The two tags overlap instead of nesting: colour ends after 丙 while bold goes on to 丁.
        // The unknown tag <bold> and the lone < stay in the text.
        var spans = Markup.Read($"甲<color={SKColors.Navy}>乙<b>丙</color>丁</b><bold>戊 < 己");

        Assert.Equal(["甲", "乙", "丙", "丁", "<bold>戊 < 己"], spans.Select(span => span.Words));
        Assert.Equal([null, 0xFF000080, 0xFF000080, null, null], spans.Select(span => (uint?)span.Color));
        Assert.True(spans[2].IsBold);
        // Plain protects the tags in a text, so Strip gives them back as they were.
        Assert.Equal("<b>侠</b>", Markup.Strip(Markup.Plain("<b>侠</b>")));
    }

    string[] Lines(string text, int characters)
    {
        // A Chinese character is as wide as the font size, so the width holds just that many of
        // them.
        var block = new TextBlock([new(text)], TextStyle.Body, TextStyle.Body.Size * characters, 1, Host.Fonts);
        return [.. block.Lines];
    }
}

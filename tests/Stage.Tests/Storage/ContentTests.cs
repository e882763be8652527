/*
 * Checks how a stage host finds and reads its content: texts, rows from JSON and XML, and
 * pictures. Each test first puts files under the content folder with Author, then asks
 * Host.Resources or Host.Content for them and compares values, order or error messages. The types
 * nested at the end are the records that rows are read into, so the expected field names, grades
 * and kinds in the tests depend on them. A test that provokes a reported error collects it with
 * TakeErrors.
 */
using System.Text;
using Canglan.Stage.Storage;
using SkiaSharp;

namespace Canglan.Stage.Tests.Storage;

public class ContentTests() : StageTest(ownContent: true)
{
    [Fact]
    public void ResourcesAreFoundByNameInAFixedOrder()
    {
        // Folder b is written before a, so the expected order can't come from the order of
        // writing. The name gangsters begins with gangs too but isn't inside that folder, so it
        // must stay out of the list.
        Author("talk/gangs/b/line.txt", "乙");
        Author("talk/gangs/a/line.txt", "甲");
        Author("talk/gangsters.txt", "");

        Assert.Equal(["gangs/a/line", "gangs/b/line"], Host.Resources.Below("gangs"));
        Assert.Equal("甲", Host.Resources.Text("gangs/a/line"));
        Assert.Null(Host.Resources.Text("gangs/c/line"));
        // A missing text gives null and also one reported error that names it.
        Assert.Contains("gangs/c/line", Assert.Single(TakeErrors()).Message);
    }

    [Fact]
    public void RowsBecomeRecordsOfTheirKind()
    {
        Author("items/Gear.json", """
            { "assets": [
                { "kind": "Blade", "id": "剑", "grade": 2, "edge": 0.5 },
                { "kind": "Gear", "id": "笠", "grade": "Common" } ] }
            """);

        var gear = Host.Content.Assets<Gear>("Gear", row => row.id);

        // A grade may be a number or a name: 2 is Rare, since Poor is 0 and Common 1.
        Assert.Equal(("剑", Grade.Rare, 0.5f), (gear[0].id, gear[0].grade, ((Blade)gear[0]).edge));
        Assert.Equal(Grade.Common, gear[1].grade);
        // The next call has to hand out a record that this change hasn't reached.
        gear[0].id = "changed";
        Assert.Equal("剑", Host.Content.Assets<Gear>("Gear")[0].id);
    }

    /// <summary>
    /// Each row lands on the third line of the file, after a good row with id a. The second value
    /// is a part of the message that must name the fault; where it is empty, just the file and line
    /// are checked.
    /// </summary>
    [Theory]
    [InlineData("""{ "id": "b", "weight": 3 }""", "weight")]
    [InlineData("""{ "id": "b", "grade": "Best" }""", "Best")]
    [InlineData("""{ "id": "b", "grade": 7 }""", "7")]
    [InlineData("""{ "id": 3 }""", "id")]
    [InlineData("""{ "id": "b", "id": "c" }""", "id")]
    [InlineData("""{ "kind": "Process", "id": "b" }""", "Process")]
    [InlineData("""{ "id": "a" }""", "'a' stands there twice")]
    [InlineData("""{ "id": "b", }""", "")]
    public void AFaultIsNamedWithFileAndLine(string row, string fault)
    {
        Author("items/Gear.json", $$"""
            { "assets": [
                { "id": "a" },
                {{row}} ] }
            """);

        var error = Assert.Throws<ContentException>(() => Host.Content.Assets<Gear>("Gear", gear => gear.id)).Message;

        Assert.StartsWith($"{Path.Combine("items", "Gear.json")}(3): ", error);
        Assert.Contains(fault, error);
    }

    [Fact]
    public void XmlRowsTakeAttributesAndText()
    {
        Author("talk/Words.xml", """
            <?xml version="1.0" encoding="utf-8"?>
            <Words>
              <Word id="霜" grade="2">冷</Word>
              <Word id="月" grade="3" />
            </Words>
            """);

        Assert.Contains("Words.xml(4): ", Assert.Throws<ContentException>(() => Host.Content.Rows<Word>("Words")).Message);
        Assert.Equal(["冷", ""], Host.Content.Rows<string>("Words"));
        // Rows are counted from 0 and lines from 1, so row 1 is the second Word.
        Assert.Equal(4, Host.Content.LineOf("Words", 1));

        Author("talk/Words.xml", """<Words><Word id="霜" grade="2">冷</Word></Words>""");
        var word = Assert.Single(Host.Content.Rows<Word>("Words"));
        Assert.Equal(("霜", Grade.Rare, "冷"), (word.id, word.grade, word.text));
    }

    [Fact]
    public void ASpriteAppearsWhenItsPictureIsThere()
    {
        // This context drops what is posted to it, so the picture has to arrive through Host.Frame
        // and not through a continuation posted here.
        SynchronizationContext.SetSynchronizationContext(new Elsewhere());
        using var bitmap = new SKBitmap(30, 20);
        Author("pictures/icons/red.png", file => bitmap.Encode(file, SKEncodedImageFormat.Png, 100));

        var sprite = Host.Resources.Sprite("icons/red")!;

        // The size is known at once, while the picture itself is still loading.
        Assert.Equal(new SKSizeI(30, 20), sprite.Size);
        Assert.Null(sprite.Picture);
        Assert.True(SpinWait.SpinUntil(() => { Host.Frame(); return Host.Resources.PicturesLoading == 0; }, 5000));
        Assert.Equal(30, sprite.Picture!.Width);
        Assert.Same(sprite, Host.Resources.Sprite("icons/red"));
    }

    void Author(string file, string text) => Author(file, stream => stream.Write(Encoding.UTF8.GetBytes(text)));

    /// <summary>
    /// Paths are relative to the content folder inside the test's own Folder.
    /// </summary>
    void Author(string file, Action<Stream> write) => Files.Write(Path.Combine(Folder, "content", file), write);

    /// <summary>Whatever goes on there is lost.</summary>
    sealed class Elsewhere : SynchronizationContext
    {
        public override void Post(SendOrPostCallback d, object? state) { }
    }

    public enum Grade { Poor, Common, Rare }

    [Kinds(typeof(Gear), typeof(Blade))]
    public class Gear
    {
        public string id = "";
        public Grade grade;
    }

    public sealed class Blade : Gear
    {
        public float edge;
    }

    public sealed class Word
    {
        public string id = "";
        public Grade grade;
        public string text = "";
    }
}

using SkiaSharp;

namespace Canglan.Stage.Tests;
using Canglan.Stage.Controls;
using Canglan.Stage.Text;

/// <summary>Draws every part of the interface in every state into artifacts/, for the eye.</summary>
public class KitPictures : StageTest
{
    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1280, 720)]
    public void TheWholeKit(int width, int height)
    {
        Host.Screen.Resize(width, height);
        var sheet = new Sheet("借宿") { Left = 100, Top = 100, Width = 700, Height = 500 };
        sheet.Add(new Text("住在<color=#AE3625>沈清和</color>处三日？店家说：“客官，里面请。”一共要12345两银子，外加 <b>两匹马</b>。"));
        var row = new Row { Gap = 36 };
        row.Add(new PushButton("住下") { IsMain = true, Shortcut = Input.Key.Space });
        row.Add(new PushButton("告辞"));
        row.Add(new PushButton("不可用") { Enabled = false });
        sheet.Add(row);
        var scroll = new ScrollArea { Grow = 1 };
        for (var i = 0; i < 30; i++) scroll.Add(new Text($"第 {i} 行"));
        sheet.Add(scroll);
        Place(sheet);
        Host.Frame();
        Save($"kit-{width}");
    }

    void Save(string name)
    {
        using var picture = new SKBitmap(new SKImageInfo(Host.Screen.Pixels.Width, Host.Screen.Pixels.Height, SKColorType.Bgra8888));
        using (var canvas = new SKCanvas(picture)) Host.Draw(canvas);
        var folder = Path.Combine(Path.GetDirectoryName(ContentFolder.Find())!, "artifacts");
        Directory.CreateDirectory(folder);
        using var file = File.Create(Path.Combine(folder, name + ".png"));
        picture.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}

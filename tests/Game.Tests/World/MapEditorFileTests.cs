/*
 * Saves and loads through the editor's buttons and compares what is on the land before and after.
 * The tests get content of their own, since these buttons write files.
 */
using Canglan.Game.World;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Game.Tests.World;

/// <summary>What the editor's buttons make of the files.</summary>
public class MapEditorFileTests() : EditorScene(new OwnContent())
{
    static readonly SKPoint spot = new(600, 500);

    [Fact]
    public void TheSavedLandComesBackAfterANewOne()
    {
        // Only the strength is chosen, and 5 makes the painted cell easy to find again among the
        // others.
        Player.Click("5");
        Player.ClickAt(spot);
        Save("保存");
        Player.Click("新建");
        Picture("map-editor-new");
        Assert.All(Editor.current.cellData.Cast<CellData>(), cell => Assert.Equal("", cell.type));

        // This stroke is unsaved, so loading asks first and has to be told to drop it.
        Player.ClickAt(spot);
        Player.Click("加载");
        Confirm("丢下");

        Assert.Equal(CellData.Forest, Assert.Single(Editor.current.cellData.Cast<CellData>(), cell => cell.typeStreath == 5).type);
        Assert.NotEmpty(Editor.current.cityDatas);
    }

    [Fact]
    public void OfTwoDecorationsAtOnePlaceTheFileKeepsTheFirst()
    {
        Player.Click("物件");
        Player.Click("枫_红");
        Player.ClickAt(spot);
        Player.ClickAt(new(900, 600));
        Player.ClickAt(spot);
        Player.Press(Key.Escape);
        Save("保存");
        Save("去重");
        // Sorting out doubles touches the file and not the screen: three pictures stay until the
        // file is loaded again.
        Assert.Equal(3, Placed.Count());

        Player.Click("加载");
        Player.Wait(0.5);

        Assert.Equal(2, Placed.Count());
    }

    [Fact]
    public void OnlySavedLightsComeBack()
    {
        Player.Click("光源列表");
        Player.Click("篝火");
        Player.ClickAt(spot);
        Save("保存光源");
        // The light is still in hand after saving, so this second one exists on the screen only.
        Player.ClickAt(new(900, 600));
        Player.Press(Key.Escape);

        Player.Click("加载光源");
        // Staying cancels the loading and keeps both lights; dropping them brings back the saved
        // one alone.
        Confirm("留下");
        Assert.Equal(2, Placed.Count());
        Player.Click("加载光源");
        Confirm("丢下");

        Assert.Single(Placed);
    }

    void Save(string button)
    {
        Player.Click(button);
        Confirm("确认");
    }

    void Confirm(string answer)
    {
        Player.Wait(0.5);
        Player.Click(answer);
        Player.Wait(0.5);
    }
}

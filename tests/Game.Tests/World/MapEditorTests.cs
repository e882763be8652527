/*
 * Paints, describes and decorates the land with clicks and drags, then checks the cells of
 * Editor.current and the pictures in the scene. The points are pixels of the window, so they hit
 * the expected cells only while the editor opens with the same view.
 */
using Canglan.Game.World;
using Canglan.Stage.Input;
using SkiaSharp;

namespace Canglan.Game.Tests.World;

/// <summary>The editor of the land, with the mouse. Nothing is saved here.</summary>
public class MapEditorTests : EditorScene
{
    [Fact]
    public void AStrokePaintsTheRectangleBetweenItsEnds()
    {
        Player.Click("山地");
        Player.Click("4");
        Player.Drag(new(600, 700), new(760, 560));
        Picture("map-editor-brush");

        // Strength 4 singles out the painted cells, and more than one of them shows that the drag
        // was not taken for a click.
        var painted = Editor.current.cellData.Cast<CellData>().Where(cell => cell.typeStreath == 4).ToArray();
        Assert.True(painted.Length > 1);
        Assert.All(painted, cell => Assert.Equal((CellData.Mountain, Editor.current.AreaNames[0]), (cell.type, cell.areaName)));

        Player.Click("返回");       // what isn't saved isn't lost without a word
        Player.Wait(0.5);
        Player.Click("留下");
        Player.Wait(0.5);
        Assert.True(Editor.IsAlive);
    }

    [Fact]
    public void AWayIsPaintedWithoutChangingTheLand()
    {
        Player.Click("新的路线");
        Player.Type("栈道");
        Player.ClickAt(new(600, 700));

        // MapData.I serves as the land before the stroke: type and region have to match it, and
        // only the way's name may be new.
        var cell = Assert.Single(Editor.current.cellData.Cast<CellData>(), cell => cell.pathArea == "栈道");
        Assert.Equal((MapData.I[cell.index].type, MapData.I[cell.index].areaName), (cell.type, cell.areaName));
    }

    [Fact]
    public void ACellIsDescribedInItsWindow()
    {
        Player.Click("单格");
        Player.ClickAt(new(700, 600));
        Player.Wait(0.5);
        // Clicking a text and typing replaces it, so the cell ends up with exactly the typed
        // words.
        Player.Click("空地");
        Player.Type("森林");
        Player.Click("没有名号");
        Player.Type("老林");
        // The click at 700, 600 is expected to land on cell 73:25.
        Assert.Equal(("森林", "老林"), (Editor.current[73, 25].type, Editor.current[73, 25].des));
        Picture("map-editor-cell");
    }

    [Fact]
    public void ADecorationIsPlacedTurnedAndDeleted()
    {
        Player.Click("物件");
        Host.Input.Move(new(120, 930));     // on the picture, not on its name
        Player.Wait(0.5);
        Assert.True(Host.Root.Find<SpritePreview>()!.IsActive);
        Picture("map-editor-preview");
        Player.Click("城_阳溪");
        Player.ClickAt(new(400, 400));
        // A decoration stays in hand after it is placed, so a second click sets another one;
        // Escape lets go of it.
        Player.ClickAt(new(900, 500));
        Player.Press(Key.Escape);
        Player.Click("物件");
        Assert.Equal(2, Placed.Count());

        // With nothing in hand, a click selects what stands there, and the button and the drag
        // that follow act on the selection.
        Player.ClickAt(new(900, 500));
        Player.Click("翻转");
        Player.Drag(new(900, 500), new(1000, 600));
        Picture("map-editor-objects");
        // A negative facing marks the flipped one of the two.
        var turned = Assert.Single(Placed, thing => thing.Rotation.Facing < 0);
        var moved = turned.Position;
        Player.Press(Key.Delete);
        Player.Press(Key.Delete);       // nothing is selected any more
        // The one left must be the other decoration, not the one that was moved, and the second
        // Delete must not have taken it too.
        Assert.NotEqual(moved, Assert.Single(Placed).Position);
    }

    [Fact]
    public void ALightIsHungAndDimmed()
    {
        Player.Click("切换夜晚");
        Player.Click("光源列表");
        Picture("map-editor-lights");
        Player.Click("篝火");
        Player.ClickAt(new(600, 500));
        Player.Press(Key.Escape);
        Player.ClickAt(new(600, 500));
        // The strip is found as the last DragSize in the tree, so another one added behind it
        // would be dragged instead.
        var strip = Host.Root.Subtree().OfType<DragSize>().Last().ScreenBounds();
        Player.Drag(new(strip.MidX, strip.MidY), new(strip.MidX - 300, strip.MidY));
        Picture("map-editor-light");

        Assert.Equal(0.7f, Assert.Single(Placed).Alpha, 0.001f);
    }
}

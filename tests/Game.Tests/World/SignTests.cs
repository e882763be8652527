/*
 * Checks the map's signs: how many people stand on a cell, which signs show around the view, how
 * they keep clear of each other and of buttons, and what remains when an adventure is collected.
 * Tests fill the managers behind the signs by hand, trigger a refresh, drag or frame, then look
 * for the resulting signs in the scene tree. The managers are reached through shared instances, so
 * the data must be in place before the refresh that reads it.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Npc;
using Canglan.Game.World;
using Canglan.Stage.Controls;
using Canglan.Stage.World;
using SkiaSharp;

namespace Canglan.Game.Tests.World;

public class SignTests : MapScene
{
    static WorldUiManager Signs => WorldUiManager.Instance;

    [Fact]
    public void ACellSaysHowManyStandOnItAsLongAsAnybodyDoes()
    {
        // The first count comes from the dictionary handed over here. The later refreshes go by
        // characterPos, which is why that is changed before each of them.
        Signs.ShowCharactetSigns(new Dictionary<Loc, List<CharacterBehavior>> { [Start] = [new(), new()] });
        Assert.Equal(["2"], Counts());

        CharacterMgr.Instance.characterPos[Start] = [new()];
        Signs.RefreshCharacterSignAtLoc(Start);
        Assert.Equal(["1"], Counts());

        CharacterMgr.Instance.characterPos.Clear();
        Signs.RefreshCharacterSignAtLoc(Start);
        Assert.Empty(Counts());

        string[] Counts()
        {
            // A frame has to run before the signs are read. Sorting makes the result independent
            // of their order in the tree.
            Host.Frame();
            var signs = Host.Root.Subtree().OfType<CharacterMapUISign>().Where(sign => sign.IsActive);
            return [.. signs.Select(sign => $"{sign.currentAmount}").Order()];
        }
    }

    [Fact]
    public void WhoeverIsCalledAwayIsCountedWhereTheyAreNow()
    {
        var (person, goal) = (new CharacterBehavior { character = new(), currentPos = Start }, new Loc(Start.x + 1, Start.y));
        CharacterMgr.Instance.characters.Add(person);
        CharacterMgr.Instance.RefreshCharacterInWorld();

        person.MoveTo(goal);

        // Single also fails if the sign on the cell just left is still switched on beside the new
        // one.
        var sign = Assert.Single(Host.Root.Subtree().OfType<CharacterMapUISign>(), sign => sign.ActiveSelf);
        Assert.Equal(goal, sign.Loc);
    }

    /// <summary>
    /// Groups are 20 wide and 10 high, open at the left and bottom: x = 20 still belongs to the
    /// group from 0, 20.01 to the one from 20, and the point (0, 0) to the one from -20 and -10.
    /// </summary>
    [Theory]
    [InlineData(20, 10, 0, 0)]
    [InlineData(20.01f, 10, 20, 0)]
    [InlineData(0, 0, -20, -10)]
    public void SignsLieInGroupsThatOwnTheirUpperAndRightEdges(float x, float y, int left, int bottom) =>
        Assert.Equal((left, bottom), WorldUiManager.GroupAt(new(x, y)));

    [Fact]
    public void OnlyTheSignsAroundTheViewAreThere()
    {
        var far = new Loc(120, 40);
        ShowSomebodyOn(far);
        var sign = Host.Root.Find<CharacterMapUISign>()!;
        Assert.False(sign.IsActive);

        CameraControl.Instance.dragSign.Position = WorldMap.ToPos(far);
        CameraControl.Instance.OnDrag();
        Assert.True(sign.IsActive);
    }

    [Fact]
    public void SignsMakeRoomForEachOther()
    {
        var town = MapData.I.cityDatas.First(city => city.type == CellData.Town).index;
        ShowSomebodyOn([.. Loc.GetRoundLoc(town, 3)]);
        foreach (var (x, y) in new[] { (0, 0), (1, 0), (-2, 1), (0, 2), (0, 2), (2, -1), (3, -1) })
            GameData.World.allAdventures.Add(new AdventureData
            {
                adventureID = "Level_1", currentPos = new(town.x + x, town.y + y), roundLeft = 6, diffcult = 20,
            });
        AdventureSignManager.Instance.Refresh();
        StandOn(town);
        Picture("Map-signs");

        MapSign[] signs = [.. Host.Root.Subtree().OfType<MapSign>().Where(sign => sign is { IsActive: true, IsGhost: false })];
        // Without enough signs the comparison below would prove little.
        Assert.True(signs.Length > 30);
        (WorldNode Sign, SKRect Place)[] parts =
        [
            (Walker.playerSign, Walker.playerSign.ScreenBounds()),
            .. from sign in signs from part in sign.Children.OfType<Control>() where part.ActiveSelf select (sign, part.ScreenBounds()),
        ];
        // Each part is compared only with those after it, so a pair is tested once. Parts of the
        // same sign may overlap.
        foreach (var (i, part) in parts.Index())
            Assert.DoesNotContain(parts[(i + 1)..], other => other.Sign != part.Sign && other.Place.IntersectsWith(part.Place));
    }

    [Fact]
    public void WhatLiesUnderAButtonIsNeitherSeenNorClicked()
    {
        ShowSomebodyOn(new Loc(Start.x + 2, Start.y));
        Host.Advance(1);
        var sign = Host.Root.Find<CharacterMapUISign>()!;
        var middle = new SKPoint(sign.Size.Width / 2, sign.Size.Height / 2);
        Assert.True(sign.Contains(middle));

        // The sign's own area serves as the covering one, so its middle must stop answering.
        Signs.Cover([sign]);
        Host.Advance(1);
        Assert.False(sign.Contains(middle));
    }

    [Fact]
    public void AnotherPlaceOnTheCellCanStillBeEntered()
    {
        // Both adventures claim one cell, but locByAdventure holds a single entry for it.
        // Collecting the one that isn't entered there must leave the entry alone.
        var old = new QiYuData { sncCode = "old", currentPos = Start };
        var here = new QiYuData { sncCode = "new", currentPos = Start };
        GameData.World.locByAdventure[Start] = here;

        AdventureSignManager.Instance.CollectAdventureSign(old);
        Assert.Same(here, GameData.World.locByAdventure[Start]);

        AdventureSignManager.Instance.CollectAdventureSign(here);
        Assert.Empty(GameData.World.locByAdventure);
    }

    /// <summary>
    /// The cells must differ, since ToDictionary throws on a repeated key.
    /// </summary>
    static void ShowSomebodyOn(params Loc[] cells) =>
        Signs.ShowCharactetSigns(cells.ToDictionary(loc => loc, _ => new List<CharacterBehavior> { new() }));
}

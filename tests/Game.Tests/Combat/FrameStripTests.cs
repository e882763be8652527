/*
 * Checks the painted frames of fighters: where a cropped picture lies, which frame belongs to a
 * time, and whether figures match their portraits. The strip tests paint a plain post, so that
 * positions can be worked out by hand, while the others use real figures and the portrait
 * resolver. Frames exist only after PaintAll; asked earlier, At gives null.
 */
using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Foundation;
using SkiaSharp;

namespace Canglan.Game.Tests.Combat;

public class FrameStripTests : GameTest
{
    static readonly SKRect Room = new(-20, -60, 100, 10);

    /// A post between 30 and 40 units ahead, 50 high.
    static void Post(SKCanvas canvas, float _) => canvas.DrawRect(30, -50, 10, 50, new SKPaint());

    /// <summary>
    /// The post spans 30 to 40, at scale 2 that is 60 to 80, and mirrored -80 to -60; the corner is
    /// the left end of it. Its top of -50 becomes -100. The picture is cut to the post, 20 by 100,
    /// not to the room, which would be 240 by 140.
    /// </summary>
    [Theory]
    [InlineData(false, 60)]
    [InlineData(true, -80)]
    public void AFrameLiesWhereItWasPaintedAlsoWhenMirrored(bool mirrored, int corner)
    {
        using var strip = new FrameStrip(4, 1, Room, scale: 2, mirrored, Post);

        Assert.Null(strip.At(0));   // nobody waits for it
        strip.PaintAll();
        var frame = strip.At(0)!.Value;

        Assert.Equal((corner, -100), (frame.Corner.X, frame.Corner.Y));
        Assert.Equal((20, 100), (frame.Picture.Width, frame.Picture.Height));
    }

    /// <summary>
    /// The movement lasts 2. Time 7 is past the end and stays in the frame of 1.9, whereas with
    /// repeats 2.1 wraps round to 0.1.
    /// </summary>
    [Fact]
    public void AMovementEndsInItsLastFrameUnlessItRepeats()
    {
        using var strip = new FrameStrip(4, 2, Room, 1, false, Post);
        strip.PaintAll();

        Assert.Equal(strip.At(1.9f), strip.At(7));
        Assert.Equal(strip.At(0.1f), strip.At(2.1f, repeats: true));
    }

    [Fact]
    public void ABeatenFighterEndsFlatOnTheGround()
    {
        using var fighter = new FigureFrames(Look.Of(new() { iconID = "男_01" }), FigureWeapon.Sword, 0.25f, facesLeft: true, 1);
        fighter.PaintAll();

        var standing = fighter.At(Movement.Stand, 0)!.Value.Picture;
        // Time 9 is meant to lie beyond the fall, so this is its last frame.
        var beaten = fighter.At(Movement.Fall, 9)!.Value.Picture;

        Assert.True(standing.Height > standing.Width);
        Assert.True(beaten.Width > beaten.Height * 3);
    }

    [Fact]
    public void FightersLookLikeTheirPortraits()
    {
        Look young = Look.Of(new() { iconID = "男_01" }), old = Look.Of(new() { iconID = "男_03" });

        Assert.NotEqual(young.Robe, old.Robe);
        Assert.True(old.Hair.Green > young.Hair.Green + 60);
    }

    /// <summary>
    /// Nineteen members share one icon and differ by id alone. They must spread over five
    /// portraits, with one weapon look per portrait and no two portraits alike in it.
    /// </summary>
    [Fact]
    public void MembersOfAGangDifferInFaceAndEachFightsAsOnThePortrait()
    {
        var faces = Enumerable.Range(0, 19).Select(i => new Character { iconID = "BangPai_3_Member", characterId = $"石阿满_{i}" })
            .GroupBy(CharacterPortraitResolver.ResolvePortrait).ToList();

        Assert.Equal(5, faces.Count);
        Assert.All(faces, same => Assert.Single(same.Select(person => Look.Of(person).Worn).Distinct()));
        Assert.Equal(5, faces.Select(same => Look.Of(same.First()).Worn).Distinct().Count());
        // Ties one id to one portrait. A choice by a hash that changes from run to run would fail
        // here.
        Assert.Same(SpriteMgr.GetSprite("BangPai_3_Member_3"),
            CharacterPortraitResolver.ResolvePortrait(new() { iconID = "BangPai_3_Member", characterId = "石阿满_0" }));
    }
}

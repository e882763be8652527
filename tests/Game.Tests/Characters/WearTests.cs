/*
 * Puts pieces of equipment on a player and checks which slot each one takes and what goes back to
 * the carried pieces. Wear builds a piece from its name, adds it to equiomentData and hands it to
 * CharacterWear.PutOn, so a piece is carried before it is worn. The tests then compare the named
 * slots with the carried list, which together must account for each piece.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;

namespace Canglan.Game.Tests.Characters;

public class WearTests : GameTest
{
    readonly PlayerCharacter player = new() { characterId = Character.CHRARCTER_ID };

    public WearTests() => GameData.I = new() { playerCharacter = player };

    /// What is put on one after the other, and what is then worn and carried.
    [Theory]
    [InlineData("剑1 剑2", "wp=剑2", "剑1")]
    [InlineData("帽1 胸甲1 鞋1 帽2", "head=帽2 body=胸甲1 shoe=鞋1", "帽1")]
    [InlineData("玉佩1 手镯1 物件1 玉佩2", "j1=玉佩2 j2=手镯1 j3=物件1", "玉佩1")]
    [InlineData("白马 驴", "ride=驴", "白马")]
    [InlineData("胸针", "", "胸针")]     // nothing has a place for it, and it isn't lost
    public void WhatIsPutOnTakesItsPlaceAndTheOldIsCarried(string pieces, string worn, string carried)
    {
        foreach (var name in pieces.Split(' ')) Wear(name);

        // The expected text names the slots in this order, whatever order the pieces were put on
        // in; empty slots are left out.
        string[] slots = ["wp", "head", "body", "shoe", "j1", "j2", "j3", "ride"];
        var wears = slots.Select(slot => (slot, CharacterWear.Worn(player, slot)?.nAme)).Where(one => one.nAme != null);
        Assert.Equal(worn, string.Join(' ', wears.Select(one => $"{one.slot}={one.nAme}")));
        Assert.Equal(carried, string.Join(' ', player.equiomentData.Select(piece => piece.nAme)));
    }

    [Fact]
    public void AFreedSlotIsTakenFirst()
    {
        foreach (var name in new[] { "玉佩1", "玉佩2", "玉佩3" }) Wear(name);
        CharacterWear.TakeOff(player, "j2");
        Assert.Equal("玉佩2", Assert.Single(player.equiomentData).nAme);

        Wear("玉佩4");

        // With j2 empty, the fourth piece goes there and pushes nothing out. The order of this
        // list is that of j1, j2, j3.
        Assert.Equal(["玉佩1", "玉佩4", "玉佩3"], CharacterWear.InPlaceOf(player, new JewelryData()).Select(piece => piece.nAme));
    }

    [Fact]
    public void APieceIsWornOnlyOnce()
    {
        Wear("玉佩1");
        // The piece is in j1 and no longer carried. Putting it on again must neither copy it into
        // j2 nor add it to the bag.
        CharacterWear.PutOn(player, player.j1!);

        Assert.Null(player.j2);
        Assert.Empty(player.equiomentData);
    }

    void Wear(string name)
    {
        player.AddItem(Piece(name));
        // The piece just added is the last one carried.
        CharacterWear.PutOn(player, player.equiomentData[^1]);
    }

    static EquiomentData Piece(string name)
    {
        // The number only tells pieces of a kind apart: "玉佩2" becomes "玉佩", while "白马" stays as it
        // is.
        var kind = name.TrimEnd('1', '2', '3', '4');
        // What isn't listed becomes armour. "胸针" does too, but no slot takes that subType, so it
        // stays in the bag.
        EquiomentData piece = kind switch
        {
            "剑" => new WeaponData(),
            "玉佩" or "手镯" or "物件" => new JewelryData(),
            "白马" or "驴" => new HorseData(),
            _ => new ArmorData(),
        };
        (piece.sncCode, piece.nAme, piece.subType) = (name, name, kind);
        return piece;
    }
}

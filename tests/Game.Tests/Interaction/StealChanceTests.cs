/*
 * Pins down the numbers behind stealing: the chance of success, the chance to go unnoticed, and
 * the goods a thief is shown beforehand. The constructor replaces GameData.I with a fresh game,
 * which the calculations read for the player's skill and the count of earlier thefts. StealPreview
 * keeps its choice with the person, so a new instance for the same person finds it again.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Interaction;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Npc;

namespace Canglan.Game.Tests.Interaction;

public class StealChanceTests : GameTest
{
    readonly Character victim = new() { characterId = "victim", title = "习武布衣" };

    public StealChanceTests() => GameData.I = new()
    {
        roundCount = 5, playerCharacter = { characterId = Character.CHRARCTER_ID, title = "习武布衣" },
    };

    /// <summary>
    /// With skill 100 and equal titles the chance is 35, and it sinks to 27 after one theft from
    /// this victim and 17 after three. A different title on the victim moves it too, to 25 in the
    /// fifth row.
    /// </summary>
    [Theory]
    [InlineData(1, "习武布衣", 0, 9)]
    [InlineData(100, "习武布衣", 0, 35)]
    [InlineData(100, "习武布衣", 1, 27)]
    [InlineData(100, "习武布衣", 3, 17)]
    [InlineData(100, "江湖新秀", 0, 25)]
    [InlineData(100, "无名之辈", 2, 16)]
    public void SkillRankAndRepetitionDecide(int skill, string title, int thefts, int chance)
    {
        GameData.Player.jiYiDic[JiYiData.SHOUYI] = new() { id = JiYiData.SHOUYI, level = skill };
        victim.title = title;
        // The thefts are recorded under the victim's id, which must match victim.characterId to
        // count against the chance.
        for (; thefts > 0; thefts--) GameData.I.characterEvent.RecordSteal("victim");
        Assert.Equal(chance, StealChance.Calculate(victim));
    }

    /// <summary>
    /// The success chance is passed in, not worked out again here. Three earlier thefts halve the
    /// result from 12 to 6.
    /// </summary>
    [Theory]
    [InlineData(1, 9, 0, 2)]
    [InlineData(100, 50, 3, 6)]
    [InlineData(100, 50, 0, 12)]
    public void HardlyAnybodyStaysUnnoticed(int skill, int success, int thefts, int chance)
    {
        GameData.Player.jiYiDic[JiYiData.SHOUYI] = new() { id = JiYiData.SHOUYI, level = skill };
        for (; thefts > 0; thefts--) GameData.I.characterEvent.RecordSteal("victim");
        Assert.Equal(chance, StealChance.CalculateSilentStealChance(victim, success));
    }

    [Fact]
    public void WhatAThiefSeesStaysTheSameForAYearUnlessItIsGone()
    {
        var person = new CharacterBehavior { character = victim };
        // Six pieces are more than the three on show, so an equal second preview means a
        // remembered choice.
        for (var i = 0; i < 6; i++) victim.AddItem(EquipmentFactory.GenerateEquipment(1, 60));
        var seen = new StealPreview(person).GetOrCreate();
        Assert.Equal(3, seen.Distinct().Count());
        // Round 5 becomes 16, which falls into the next calendar year, yet the preview must hold:
        // what counts is the 11 months gone by, fewer than twelve.
        GameData.I.roundCount += 11;
        Assert.Equal(seen, new StealPreview(person).GetOrCreate());

        // One item on show leaves the victim and one stored slot gets text that names no item. The
        // preview must still offer three things, all of them really owned, and keep the first as
        // it was.
        victim.equiomentData.Remove((EquiomentData)seen[1].obj!);
        person.npcInfos["偷窃预览_slot_2"] = "item|nothing|many";
        var later = new StealPreview(person).GetOrCreate();
        Assert.Equal((seen[0], 3), (later[0], later.Count));
        Assert.All(later, thing => Assert.Contains((EquiomentData)thing.obj!, victim.equiomentData));
    }
}

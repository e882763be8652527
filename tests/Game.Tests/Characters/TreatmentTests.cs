/*
 * Treats an injured body part with one medicine and checks what is left of the injury, what
 * experience it brings and that the medicine is used up. The constructor puts a new player into
 * the shared GameData.I, and xUnit builds the class anew for each case, so no injury carries over.
 * Each test then sets an injury, adds a medicine and calls Treatment.Treat, which answers whether
 * it treated anything.
 */
using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;

namespace Canglan.Game.Tests.Characters;

public class TreatmentTests : GameTest
{
    readonly PlayerCharacter player = new() { characterId = Character.CHRARCTER_ID };

    public TreatmentTests() => GameData.I = new() { playerCharacter = player };

    /// <summary>
    /// Grade and severity both count: Qipin takes 0.005 off an injury of 0.35, but 0.1 off one of
    /// 0.19.
    /// </summary>
    [Theory]
    [InlineData(0.35f, Rarity.Qipin, 0.345f, 1)]
    [InlineData(0.35f, Rarity.SiPin, 0.25f, 0.75f)]
    [InlineData(0.19f, Rarity.Qipin, 0.09f, 0.27f)]
    [InlineData(0.05f, Rarity.Qipin, 0, 0.15f)]     // healed, and forgotten
    public void AMedicineHealsInjuriesUpToItsStrength(float rate, Rarity grade, float left, float learned)
    {
        player.shangBingRate[BodyPart.Fei] = rate;
        player.AddItem("药", 1);

        Assert.True(Treatment.Treat(player, BodyPart.Fei, new() { itemID = "药", rarity = grade }));

        // A healed part may have no entry left; the default then reads as 0.
        Assert.Equal(left, player.shangBingRate.GetValueOrDefault(BodyPart.Fei), 4);
        Assert.Equal(learned, player.jiYiDic[JiYiData.YISHU].exp, 4);
        Assert.Equal(0, player.GetItemCount("药"));
    }

    [Fact]
    public void APhysicianHealsAsMuchMoreAsTheSkillPromises()
    {
        player.Skill.AddJiYiLevel(JiYiData.YISHU, 100);     // 增加150%
        player.shangBingRate[BodyPart.Fei] = 0.9f;
        player.AddItem("药", 1);
        Treatment.Treat(player, BodyPart.Fei, new() { itemID = "药", rarity = Rarity.Yipin });

        Assert.Contains("150%", JiYiData.GetDes(JiYiData.YISHU, 100));
        // Unskilled, this medicine takes 0.1 off 0.9. With 150% more that is about 0.25, and
        // 0.2496 at level 100.
        Assert.Equal(0.9f - 0.2496f, player.shangBingRate[BodyPart.Fei], 3);
    }

    [Fact]
    public void OneMedicineHealsOnce()
    {
        player.shangBingRate[BodyPart.Fei] = 0.9f;
        player.AddItem("药", 1);

        Assert.True(Treatment.Treat(player, BodyPart.Fei, new() { itemID = "药", rarity = Rarity.Yipin }));
        // The bag is empty by now, so the call must fail and leave the injury at 0.8.
        Assert.False(Treatment.Treat(player, BodyPart.Fei, new() { itemID = "药", rarity = Rarity.Yipin }));

        Assert.Equal(0.8f, player.shangBingRate[BodyPart.Fei], 4);
    }
}

/*
 * Turns a person's injury rates into weaker numbers, with one ShangBingAssets looked up for each
 * body part. CalculateShangBing changes the person's Statu in place, so a second call on the same
 * numbers takes the cost again. Speed and hpLimit shrink injury by injury, each working on what
 * the earlier ones left.
 */
namespace Canglan.Game.Characters;

/// <summary>What each part's injury does.</summary>
public sealed class ShangBingManager : MonoSingleton<ShangBingManager>
{
    public readonly OrderedDictionary<BodyPart, ShangBingAssets> dictionary =
        Host.Current.Content.AssetsById("ShangBing", (ShangBingAssets injury) => injury.part);

    public ShangBingAssets? GetAsset(BodyPart part) => dictionary.GetValueOrDefault(part);

    /// <summary>Takes from a person's numbers what their injuries cost, and forgets the healed ones.</summary>
    public void CalculateShangBing(Character character)
    {
        var statu = character.Statu;
        ref var addtional = ref statu.addtional;
        // Collected first, so that shangBingRate does not change while the loop walks it.
        List<BodyPart> healed = [];
        foreach (var (part, rate) in character.shangBingRate)
        {
            if (rate <= 0) healed.Add(part);
            else if (GetAsset(part) is { } injury)
            {
                addtional.waiFinalAttFix -= rate * injury.waiAtt * (1 + statu.waiAttFinalFix);
                addtional.neiFinalAttFix -= rate * injury.neiAtt * (1 + statu.neiAttFinalFix);
                addtional.waiDamageDefFix += rate * injury.waiDef * (1 + statu.waiDamageFinalFix);
                addtional.neiDamageDefFix += rate * injury.neiDef * (1 + statu.neiDamageFinalFix);
                // A rate of 0.5 and a share of 0.2 turn 100 into 90, and a second such injury
                // turns 90 into 81; fractions are cut off.
                statu.speed = (int)(statu.speed - rate * statu.speed * injury.speed);
                statu.hpLimit = (int)(statu.hpLimit - rate * statu.hpLimit * injury.hpRedece);
            }
        }
        foreach (var part in healed) character.shangBingRate.Remove(part);
    }
}

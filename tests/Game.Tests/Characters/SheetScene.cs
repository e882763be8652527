/*
 * Gives the tests of the character sheet and the equipment window a player with progress,
 * attributes and a few experiences to show, on top of what HudScene sets up.
 */
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Tests.GameFlow;

namespace Canglan.Game.Tests.Characters;

/// <summary>A player who has seen something of the world.</summary>
public abstract class SheetScene : HudScene
{
    protected SheetScene()
    {
        var player = Life.playerCharacter;
        (player.liLian, player.maxZiZhi) = (12600, 187);
        // `with` changes only the attributes listed here; the rest keep their values.
        player.statu.self = player.statu.self with
        {
            gengu = 34, qili = 28, congHui = 22, lingMin = 41, wuxing = 26, meili = 19, shui = 38, jin = 31, mu = 12,
        };
        player.exps.AddRange(ExperienceMgr.Instance.expDic.Keys.Take(4));
        // Comes last, so that the derived numbers follow from the attributes above.
        player.Refresh();
    }

    protected static WeaponData Sword(string name, int rarity = 2)
    {
        var sword = EquipmentFactory.GenerateWeapon("剑", EquipmentMaterial.Ying, rarity, 50);
        sword.nAme = name;
        return sword;
    }
}

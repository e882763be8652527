using Canglan.Game.Characters;
using Canglan.Game.GameFlow;
using Canglan.Game.Items;
using Canglan.Game.Martial;
using Canglan.Game.Npc;
using Canglan.Game.Tests.GameFlow;
using Canglan.Game.World;

namespace Canglan.Game.Tests.World;

/// <summary>A player of some means at the gate of 阳溪城, in a world that has all its towns.</summary>
public abstract class TownScene : HudScene
{
    protected TownScene()
    {
        foreach (var cell in MapData.I.cityDatas)
            Life.worldData.cityDatas.Add(cell.des, new() { cityId = cell.des, type = cell.type, loc = cell.index });
        (Life.playerCharacter.money, Life.currentRoundLeft) = (38600, 22);
    }

    protected static PlayerCharacter Hero => Life.playerCharacter;

    protected void Enter(string cityId, float daysLeft = 22)
    {
        Life.currentRoundLeft = daysLeft;
        var city = GameData.GetCity(cityId);
        StandOn(city.loc);
        CityWindow.I.Show(city.type, city, playSound: true);
        Player.Wait(1);
    }

    /// <summary>Somebody of a step of the title ladder, who lives in this world.</summary>
    protected static CharacterBehavior AddPerson(int step)
    {
        var person = CharacterMgr.Instance.Generate(step);
        CharacterMgr.Instance.characters.Add(person);
        CharacterMgr.Instance.Registry.RegisterAll();
        return person;
    }

    protected static MiJiItem Manual(int rarity) => GongFaGenerate.Instance.Generate(rarity, 0);
}

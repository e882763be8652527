using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.GameFlow;

namespace Canglan.Game.Tests.Combat;

/// <summary>
/// Small fights between people whose numbers are given. They neither evade nor strike critically, and know no arts.
/// </summary>
public abstract class FightTest : GameTest
{
    readonly List<FightEvent> told = [];

    protected FightTest() => GameData.I = new();

    /// <summary>Everything that has happened since the last look.</summary>
    protected IEnumerable<T> Told<T>() where T : FightEvent => told.OfType<T>();

    protected internal static Character Player(int hp = 1000, int attack = 0, int defence = 0, int speed = 10) =>
        Fighter(hp, attack, defence, speed, Character.CHRARCTER_ID);

    protected internal static Character Enemy(int hp = 1000, int attack = 0, int defence = 0, int speed = 0) =>
        Fighter(hp, attack, defence, speed, Guid.NewGuid().ToString());

    protected static Fight Between(Character player, params Character[] enemies) =>
        Between(player, CombatType.Character, enemies);

    protected static Fight Between(Character player, CombatType type, params Character[] enemies) =>
        new([player], [.. enemies], type, "山地");

    /// <summary>Lets that many actions happen; without a number, all that are left.</summary>
    protected void Play(Fight fight, int actions = int.MaxValue)
    {
        told.Clear();
        foreach (var act in fight.Acts().Take(actions == int.MaxValue ? actions : actions + 1)) told.AddRange(act);
    }

    static AdventureEnemy Fighter(int hp, int attack, int defence, int speed, string id) => new()
    {
        characterId = id, cNamhe = id == Character.CHRARCTER_ID ? "我" : "贼",
        enemyData = new()
        {
            hpLimit = hp, currentHp = hp, currrentHpRate = 1, speed = speed,
            neiAtt = attack, waiAtt = attack, neiDef = defence, waiDef = defence,
            addtional = new() { mingzhong = 1 },
        },
    };
}

namespace Canglan.Game.Factions;

/// <summary>Whoever holds a region: a sect, a martial family or a gang.</summary>
public interface IFaction
{
    string Name { get; }
    ref AreaDataInfo Home { get; }

    /// <summary>Gives everybody without a home one; nobody shares while there are free regions.</summary>
    static void EnsureHomes(IReadOnlyCollection<IFaction> factions)
    {
        var areas = MapData.I.AreaNames;
        IFaction[] homeless = [.. factions.Where(faction => faction.Home.areaName == "")];
        string[] free = [.. areas.Except(factions.Select(faction => faction.Home.areaName))];
        Host.Current.Random.Shuffle(homeless);
        Host.Current.Random.Shuffle(free);
        for (var i = 0; i < homeless.Length; i++)
            homeless[i].Home = new() { areaName = i < free.Length ? free[i] : areas.Random() };
    }
}

/// <summary>A faction that has an enemy of its own sort.</summary>
public interface IRival : IFaction
{
    string Id { get; }
    ref string Enemy { get; }

    /// <summary>
    /// Pairs up everybody who isn't one of two mutual enemies. When one is left over, their enemy already has another.
    /// </summary>
    /// <param name="warning">Begins the line that the log gets about the one left over.</param>
    static void EnsureEnemies(IEnumerable<IRival> rivals, string warning)
    {
        var byId = new OrderedDictionary<string, IRival>();
        byId.Add(rivals.Where(rival => rival.Id != ""), rival => rival.Id);
        if (byId.Count < 2) return;

        IRival[] free = [.. byId.Values.Where(rival => !HasMutualEnemy(rival))];
        foreach (var rival in free) rival.Enemy = "";
        Host.Current.Random.Shuffle(free);
        foreach (var pair in free.Chunk(2))
        {
            if (pair is [var one, var other]) (one.Enemy, other.Enemy) = (other.Id, one.Id);
            else LeaveOver(pair[0]);
        }

        bool HasMutualEnemy(IRival rival) =>
            byId.TryGetValue(rival.Enemy, out var enemy) && enemy != rival && enemy.Enemy == rival.Id;

        void LeaveOver(IRival rival)
        {
            var enemy = byId.Values.Where(other => other != rival).ToArray().Random();
            rival.Enemy = enemy.Id;
            Host.Current.Log.Warning($"{warning}数量为奇数，{rival.Name} 已临时绑定仇家 {enemy.Name}。");
        }
    }
}

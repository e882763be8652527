namespace Canglan.Game.World;

/// <summary>
/// The signs of places that can be entered, and of missions: one on a cell. A mission's sign stands for its place as well, and for
/// other missions that lead there.
/// </summary>
public sealed class AdventureSignManager : MonoSingleton<AdventureSignManager>
{
    readonly Dictionary<InteractionData, AdventureSign> allSignByData = [];
    readonly Dictionary<string, AdventureSign> allSignByMission = [];

    IEnumerable<AdventureSign> AllSigns => allSignByData.Values.Concat(allSignByMission.Values).Distinct();

    /// <summary>Makes all signs anew.</summary>
    public void Refresh()
    {
        foreach (var sign in AllSigns) GameObjectPool.Instance.Collect(sign);
        allSignByData.Clear();
        allSignByMission.Clear();

        MissionBase[] missions = [.. GameData.I.currentMissions.Where(mission => mission.showSign && mission.GetLoc() != default)];
        var bound = missions.OfType<IBoundInteractionMission>().Select(mission => mission.BoundInteractionSncCode).ToHashSet();
        foreach (var place in GameData.World.allAdventures.Where(place => !place.IsOver))
            if (place.sncCode == "" || !bound.Contains(place.sncCode)) Add(allSignByData, place, sign => sign.Show(place));
        foreach (var here in missions.GroupBy(mission => mission.GetLoc()))
        {
            var first = here.First();
            Add(allSignByMission, first.sncCode, sign => sign.Show(first));
            foreach (var other in here) allSignByMission[other.sncCode] = allSignByMission[first.sncCode];
        }
        if (GameData.I.currentTrack is { } followed) ShowAdventureSelect(followed.GetSncCode());
    }

    /// <summary>Takes away the sign of a place, which can't be entered any more.</summary>
    public void CollectAdventureSign(InteractionData place)
    {
        var known = allSignByData.ContainsKey(place) ? place : allSignByData.Keys.FirstOrDefault(IsSame);
        if (known != null && allSignByData.Remove(known, out var sign)) GameObjectPool.Instance.Collect(sign);
        var byLoc = GameData.World.locByAdventure;
        if (byLoc.TryGetValue(place.currentPos, out var here) && (here == place || IsSame(here))) byLoc.Remove(place.currentPos);

        bool IsSame(InteractionData other) => place.sncCode != "" && other.sncCode == place.sncCode;
    }

    /// <summary>The mission with this code is over. Another one may still lead to the same cell.</summary>
    public void CollectAdventureSign(string mission)
    {
        if (allSignByMission.ContainsKey(mission)) Refresh();
    }

    /// <summary>Marks the sign of the mission that is followed.</summary>
    public void ShowAdventureSelect(string mission) => allSignByMission.GetValueOrDefault(mission)?.ShowSelect();
    public void HideAdventureSelect(string mission) => allSignByMission.GetValueOrDefault(mission)?.HideSelectMask();

    public bool HasAdventureSign(Loc loc) => AllSigns.Any(sign => sign.Loc == loc);

    static void Add<TKey>(Dictionary<TKey, AdventureSign> signs, TKey key, Action<AdventureSign> show) where TKey : notnull
    {
        var sign = signs[key] = GameObjectPool.Instance.Create(AdventureSign.Template);
        show(sign);
        WorldUiManager.Instance.AddGo(sign);
    }
}

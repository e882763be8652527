namespace Canglan.Game.GameFlow;

/// How the world moves on with time, and fills up again.
partial class WorldData
{
    const int FewManuals = 999, NewManuals = 6000, FewPeople = 499, NewPeople = 300;
    const int FullGathering = 5;

    /// <summary>Every month: towns, places to enter, and what runs short.</summary>
    public void OnRoundPass()
    {
        string[] restocked = [.. cityDatas.Values.Where(city => city.nextRefreshCount <= 1).Select(city => city.CityName)];
        foreach (var city in cityDatas.Values) Steps.Run(city.cityId, city.OnRoundPass);
        if (restocked.Length > 0) MessageUI.Tell($"{string.Join('、', restocked)}更新了货品");
        Steps.Run("places", () =>
        {
            foreach (var place in allAdventures)
            {
                place.OnRoundPass();
                if (place.roundLeft < 1 && IsMissionBoundInteraction(place)) place.roundLeft = 1;   // the mission has a last month, too
            }
            allAdventures.RemoveAll(place => place.roundLeft < 1);
            CheckAdventure();
        });
        Steps.Run("activities", WorldActivity.OnRoundPass);
        if (allGongFaMiji.Count <= FewManuals) Steps.Run("manuals", WriteManuals);
        if (allCharacters.Count <= FewPeople) Steps.Run("newcomers", BringPeople);
    }

    /// <summary>Every twelfth month, things grow again where they were gathered.</summary>
    public void YearPass()
    {
        MessageUI.Tell("野火烧不尽,春风吹又生,世界崇焕生机");
        foreach (var (loc, left) in locGatherTime.ToArray())
        {
            if (left < FullGathering) locGatherTime[loc] = left + 1;
            else locGatherTime.Remove(loc);
        }
    }

    /// <summary>Every twenty-fourth month, new encounters take the place of the old, and the boards fill up.</summary>
    public void OnTwoYearPass()
    {
        CheckDiscovery();
        foreach (var city in cityDatas.Values) city.RefillMissionPoolByTwoYear();
    }

    static void WriteManuals()
    {
        GongFaGenerate.Instance.wugongAmount = NewManuals;
        GongFaGenerate.Instance.Generate();
    }

    static void BringPeople()
    {
        CharacterMgr.Instance.characterCounts = NewPeople;
        CharacterMgr.Instance.GenerateCharacters();
    }
}

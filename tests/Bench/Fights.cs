using Canglan.Game.Characters;
using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.GameFlow;
using Canglan.Game.Law;
using Canglan.Game.Martial;
using Canglan.Stage;

namespace Canglan.Bench;

/// <summary>
/// Who wins, how long it takes and what it leaves behind, when players of each title meet opponents of their own and of the
/// titles around it. An even fight is to be near even and to take 6 to 20 rounds, one title up is hard, two up nearly hopeless.
/// </summary>
sealed class Fights
{
    const int Times = 1000, Crowd = 100;

    /// How much players have mastered, in percent of what other people of their title haven't: those know four arts of ten by heart.
    /// With these 45 of a hundred are mastered, as in lives that were really lived.
    const int Mastered = 12;

    readonly PlayerCharacter[][] players = ForEachTitle(Hero);

    static List<CharacterTypeAsset> titles => CharacterTypeMgr.Instance.allTitleAssets;

    public static void Print()
    {
        using var data = new ScratchFolder();
        using var host = data.NewHost();
        host.Log.Written += line =>
        {
            if (line.Kind is LogKind.Error or LogKind.Exception) Console.WriteLine(line.Message);
        };
        GameData.I = new();
        GameData.I.Init();
        FirstDays();
        new Fights().Report();
        Tournaments.Print();
        Secrets.Print();
    }

    /// <summary>Whoever has just begun, against one opponent of each danger: the second is to take 5 to 8 rounds, the fourth one try in four.</summary>
    static void FirstDays()
    {
        const int Dangers = 6;

        Console.WriteLine("New lives against single opponents of adventures\ndanger   won  rounds (9 of 10)  health left");
        for (var danger = 1; danger <= Dangers; danger++)
        {
            Fight[] fights = [.. Enumerable.Range(0, Times)
                .Select(_ => Duel(Newcomer(), CharacterMgr.Instance.GetCharacter(danger), CombatType.Adventure))];
            int[] rounds = [.. fights.Select(fight => fight.Round).Order()];
            Console.WriteLine($"{danger,6}  {Share(fights.Count(fight => fight.isPlayerWin))}  {rounds.Average(),6:0.0} "
                + $"({rounds[Times / 20],2} – {rounds[Times * 19 / 20],2})  {fights.Average(fight => fight.current.current.Statu.currrentHpRate):0 %}");
        }
        Console.WriteLine();
    }

    /// <summary>Any experiences and any answers, and what everybody takes along.</summary>
    public static PlayerCharacter Newcomer()
    {
        var hero = new AttributePreview { exp = [.. ExperienceMgr.Instance.Deal(4)] };
        for (var question = 1; question <= 5; question++) hero.answers += McqAnswers.Of(question, Host.Current.Random.Next(1, 4));
        return hero.SetCharacter(StartSetting.Setting);
    }

    void Report()
    {
        var people = ForEachTitle(title => CharacterMgr.Instance.GenerateCharacter(title + 1));
        Console.WriteLine("Players against people");
        Duels(CombatType.Character, title => people[title].Random()!);
        Console.WriteLine("Players against single opponents of adventures");
        Duels(CombatType.Adventure, title => CharacterMgr.Instance.GetCharacter(AnyAdventure(title).streath));
        Constables();
        Adventures();
        Story();
    }

    /// <summary>Against whoever is sent for them. Two or three at once are a cliff.</summary>
    void Constables()
    {
        float[] wanted = [5, 10, 15, 20, 30, 40, 50, 60, 70];
        Console.WriteLine($"Players against constables, by the wanted value\n            {string.Join("  ", wanted.Select(value => $"{value,5}"))}");
        for (var title = 1; title < titles.Count; title++)
        {
            var won = wanted.Select(value => Share(Enumerable.Range(0, Times).Count(_ =>
            {
                var player = players[title].Random()!;
                player.shangBingRate.Clear();
                return Wins(player, MingBuTeamBuilder.Build(value, player.WuXue()), CombatType.Character);
            })));
            Console.WriteLine($"{titles[title].title}  {string.Join("  ", won)}");
        }
        Console.WriteLine();
    }

    void Duels(CombatType type, Func<int, Character> opponent)
    {
        Console.WriteLine("title       against      won  rounds (9 of 10)  wounds  points");
        foreach (var (title, against) in titles.SelectMany((_, title) => Around(title).Select(against => (title, against))))
        {
            Fight[] fights = new Fight[Times];
            for (var i = 0; i < Times; i++) fights[i] = Duel(players[title].Random()!, opponent(against), type);
            int[] rounds = [.. fights.Select(fight => fight.Round).Order()];
            var wounds = fights.Average(fight => fight.current.shangBingCacah.Count);
            var points = fights.Average(fight => fight.currentData.combatAttributes.Values.Sum());
            var won = fights.Count(fight => fight.isPlayerWin);
            Console.WriteLine($"{titles[title].title}  {titles[against].title}  {Share(won)}  "
                + $"{rounds.Average(),6:0.0} ({rounds[Times / 20],2} – {rounds[Times * 19 / 20],2})  {wounds,6:0.0}  {points,6:0}");
        }
        Console.WriteLine();
    }

    void Adventures()
    {
        Console.WriteLine("Players who fight every round of an adventure, with a meal before each: how many finish those");
        Console.WriteLine("            below    own  above  two above");
        for (var title = 0; title < titles.Count; title++)
        {
            var finished = Around(title).Select(against =>
                Share(Enumerable.Range(0, Times).Count(_ => Finishes(players[title].Random()!, AnyAdventure(against)))));
            Console.WriteLine($"{titles[title].title}  {(title == 0 ? "       " : "")}{string.Join("  ", finished)}");
        }
    }

    void Story()
    {
        Console.WriteLine();
        Console.WriteLine("The story's adventures, by those whom it sends there");
        foreach (var (id, title) in new[] { ("Level_1", 0), ("Level_7", 1), ("Level_10", 2), ("Level_11", 6), ("Level_13", 6), ("Level_14", 6) })
        {
            var den = AdventureAssetMgr.Instance.Get(id)!;
            var won = Enumerable.Range(0, Times).Count(_ => Finishes(players[title].Random()!, den));
            Console.WriteLine($"{titles[title].title}  {den.adventureName}  {Share(won)}");
        }
    }

    /// <summary>The places on the ladder from one title below to two above.</summary>
    IEnumerable<int> Around(int title) => Enumerable.Range(title - 1, 4).Where(near => near >= 0 && near < titles.Count);

    static T[][] ForEachTitle<T>(Func<int, T> make) =>
        [.. titles.Select((_, title) => Enumerable.Range(0, Crowd).Select(_ => make(title)).ToArray())];

    /// <summary>
    /// Somebody who has come to a title as players do: by fewer arts than other people need, but most of them mastered. He fights
    /// with the three best.
    /// </summary>
    public static PlayerCharacter Hero(int title)
    {
        var player = (PlayerCharacter)CharacterMgr.Instance.GenerateCharacter(title + 1, () => new PlayerCharacter());
        player.characterId = Character.CHRARCTER_ID;
        var from = titles[title].totalSource;
        var score = Host.Current.Random.Next(from, title + 1 < titles.Count ? titles[title + 1].totalSource : 2 * from);
        var arts = player.learnedGongFaDatas;
        while (player.WuXue() > score) arts.Remove(arts.Random()!);
        foreach (var art in arts.Where(_ => Helper.GetChance(Mastered))) art.CurrentLevel = 10;
        foreach (var art in arts.OfType<WuGongData>().OrderByDescending(art => (art.rarity, art.Level)).Take(3)) art.equip = true;
        return player;
    }

    Adventure AnyAdventure(int title) => LevelByAdventure.Instance.GetAdventures(titles[title].title).Random()!;

    public static bool Finishes(PlayerCharacter player, Adventure adventure)
    {
        player.shangBingRate.Clear();
        return Enumerable.Range(0, adventure.allEnemyCountByRounds.Count).All(round => Wins(player, adventure.GetEnemy(round)));
    }

    /// <summary>Whether somebody wins who has just eaten.</summary>
    public static bool Wins(PlayerCharacter player, List<Character> enemies, CombatType type = CombatType.Adventure) =>
        Meet(player, enemies, type).isPlayerWin;

    /// <summary>The fight of somebody who has just eaten.</summary>
    public static Fight Meet(PlayerCharacter player, List<Character> enemies, CombatType type)
    {
        Eat(player);
        return Run(new([player], enemies, type, ""));
    }

    public static Fight Duel(PlayerCharacter player, Character opponent, CombatType type)
    {
        foreach (var fighter in new[] { player, opponent })
        {
            fighter.shangBingRate.Clear();
            Eat(fighter);
        }
        return Run(new([player], [opponent], type, ""));
    }

    static void Eat(Character fighter)
    {
        fighter.Statu.currrentHpRate = 1;
        fighter.Refresh();
    }

    static Fight Run(Fight fight)
    {
        foreach (var _ in fight.Acts()) { }
        return fight;
    }

    static string Share(int count) => $"{100.0 * count / Times,3:0} %";
}

using Canglan.Game.Combat;
using Canglan.Game.Exploration;
using Canglan.Game.Foundation;
using Canglan.Game.Items;
using Canglan.Game.Tests.GameFlow;
using Canglan.Game.World;

namespace Canglan.Game.Tests.Exploration;

/// <summary>A maze whose questions the test answers itself, so that it takes no time. What the player sees is noted.</summary>
public abstract class MazeScene : HudScene, IDiscoverScreen
{
    protected List<string> Shown { get; } = [];

    /// <summary>Of the last question.</summary>
    protected string Heading { get; private set; } = "";

    /// <summary>What the player answers, as long as nobody changes it.</summary>
    protected bool Agrees { get; set; } = true;
    protected bool? OpensLock { get; set; } = true;
    protected bool WinsFight { get; set; } = true;
    protected bool TakesPrizeAndLeaves { get; set; }

    /// <summary>What a fight is worth in training points.</summary>
    protected int Pays { get; set; }

    protected DiscoverMap Map { get; private set; } = null!;

    protected QiYuData Place { get; private set; } = null!;

    /// <summary>Somebody stands at the entrance of a maze, on whose ground nothing lies.</summary>
    protected void Enter(QiYuData? place = null, DiscoverData? data = null)
    {
        Place = place ?? new();
        (Place.advType, Place.sncCode, Place.currentPos, Place.roundLeft) = (InteractionData.TYPE_QIYU, "maze", new(40, 20), 9);
        Life.worldData.AddAdventure(Place);
        Map = DiscoverMap.Generate(data ?? AdventureAssetMgr.Instance.discoverByRarity[Rarity.WuPin], Place, this);
        foreach (var cell in Map.Context.Ground) (cell.currentType, cell.ra, cell.isChest) = (CellType.None, default, false);
    }

    /// <summary>Steps onto a cell that nobody has stood on, after something has been put there.</summary>
    protected CellDiscover Step(Action<CellDiscover>? put = null)
    {
        var next = Map.Context.Map.First(cell => cell.current == Statu.Discover && cell.currentType != CellType.Great);
        put?.Invoke(next);
        Map.OnClick(next);
        return next;
    }

    protected void StepBack() => Map.OnClick(Map.Context.Map.Where(cell => cell.canReturn).ToArray().Random());

    /// <summary>Walks up and down until only so much energy is left.</summary>
    protected void TireTo(int energy)
    {
        if (!Map.Context.Map.Any(cell => cell.canReturn)) Step();
        while (Map.CurrentAmount > energy) StepBack();
        Shown.Clear();
    }

    /// <summary>Puts the prize right before the player, and takes it.</summary>
    protected void TakePrize() => Step(cell => cell.currentType = CellType.Great);

    Task IDiscoverScreen.Say(string thought) => Show(thought, true);
    Task<int> IDiscoverScreen.Choose(string text, params IReadOnlyList<string> ways) => Show(text, 0);
    Task<int> IDiscoverScreen.Choose(string text, IReadOnlyList<ViewData> things, IReadOnlyList<string> ways) => Show(text, 0);
    Task<bool> IDiscoverScreen.Ask(string question, string confirm, string cancel, string title)
    {
        Heading = title;
        return Show(question, Agrees);
    }

    Task<bool?> IDiscoverScreen.PickLock(int chance, string failTip) => Show($"{chance}%", OpensLock);
    Task<bool> IDiscoverScreen.Fight(Encounter fight)
    {
        Life.playerCharacter.liLian += fight.Share!(Pays);
        return Show("战", WinsFight);
    }

    Task IDiscoverScreen.ShowRewards(string title, IReadOnlyList<ViewData> found) => Show(title, true);
    Task<bool> IDiscoverScreen.CollectRewards(string title, IReadOnlyList<ViewData> found) => Show("已得", TakesPrizeAndLeaves);

    Task<T> Show<T>(string what, T answer)
    {
        Shown.Add(what);
        return Task.FromResult(answer);
    }
}

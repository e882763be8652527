/*
 * A button, shown only while the running game has a wanted value above zero, that asks for
 * confirmation and then spends ten coins to lower it by ten.
 */
namespace Canglan.Game.Online;

/// <summary>Buys the player free from a part of the wanted value.</summary>
public sealed class DeleteEMingBtn : Panel
{
    const int Cost = 10, Relief = 10;

    readonly IconButton btn = new("icons/sign-bounty", 46, "减通缉", DeleteEming) { Tooltip = "花侠客令，请人在官府里说句话" };

    public DeleteEMingBtn() => Add(btn);

    protected override void Update() => btn.SetActive(GameData.I is { characterEvent.BadFrame: > 0 });

    static void DeleteEming() => WarningWindow.Confirm(
        $"是否消耗{Cost}x{ColorMgr.Package("侠客令", ColorMgr.GetRarityColor(Rarity.SiPin))},减少{Relief}通缉",
        () => Session.I.Flows.Start(() => XiaKeCoinManager.Instance.TryUse(Cost, () =>
        {
            var deeds = GameData.I.characterEvent;
            // TryUse runs this only once the balance has covered the cost. With 4 left the value
            // becomes 0, not -6.
            deeds.badFrame = Math.Max(0, deeds.badFrame - Relief);
        })), "使用");
}

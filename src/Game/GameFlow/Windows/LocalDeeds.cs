/*
 * Offers what the player's present cell allows as a row of buttons. MainUI calls Refresh on each
 * update while its panel is shown; that reads the cell, its people and its town afresh and sets
 * counts, notes, visibility and enabling. The click handlers read the player's state again and
 * rely on Refresh having shown their button.
 */
using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>What can be done here, always in the same order: people, the town, gathering, crafts and prayer.</summary>
public sealed class LocalDeeds : Mist
{
    readonly Deed localCharacterBtn, cityBtn, gatherBtn, createBtn, prayBtn;

    public LocalDeeds()
    {
        (Gap, Padding, Across) = (44, new(120, 50, 120, 70), Align.Start);
        localCharacterBtn = new("本地人物", "icons/hud-people", Key.D1, MeetPeople) { Tooltip = "看看谁在这里" };
        cityBtn = new("入城", "icons/hud-town", Key.D2, EnterCity) { Tooltip = "进去走走" };
        gatherBtn = new("采集", "icons/status-gather", Key.D3, Gather) { Tooltip = "采一次要五天" };
        createBtn = new("制作", "icons/status-craft", Key.D5, () => CraftSelectWindow.I.Open()) { Tooltip = "锻造和烹制，不花日子" };
        prayBtn = new("祈愿", "icons/keep-lantern", Key.D6, () => PraySystem.I.Open()) { Tooltip = "点一盏灯，求官府忘些旧账" };
        this.With(localCharacterBtn, cityBtn, gatherBtn, createBtn, prayBtn);
    }

    static PlayerManager Player => PlayerManager.Instance;

    /// <summary>A walk only passes by: nothing can be done without standing still.</summary>
    public void Refresh()
    {
        var isPassing = PlayerControl.Instance.isMoving;
        // Walking disables every deed but hides only the people; gathering, town and prayer stay
        // visible where the cell has them.
        foreach (var deed in Children.OfType<Deed>()) deed.Enabled = !isPassing;
        var (cell, people, town) = (Player.currentCell, Player.currentCellCharacter.Count, Player.TownAtHand);
        localCharacterBtn.Count = people;
        localCharacterBtn.SetActive(!isPassing && people > 0);

        cityBtn.Note = Localization.GetStr(town?.des);
        cityBtn.SetActive(town != null);

        prayBtn.SetActive(town != null);

        // An empty type reads as 空地; with 3 left of 5 the note ends in 3/5.
        var ground = Localization.GetStr(cell.type == "" ? "空地" : cell.type);
        gatherBtn.Note = $"{ground} {Gathering.Left(cell.index)}/{Gathering.Full}";
        gatherBtn.SetActive(!cell.IsInTown);

        SetActive(Children.Any(deed => deed.ActiveSelf));
    }

    static void MeetPeople() => LocalCharacterWindow.I.Show(Player.currentCellCharacter);

    static void Gather() => GatherWindow.I.Show(Player.currentCell);

    static void EnterCity()
    {
        // TownAtHand may be null. Only the button that Refresh hides without a town leads here, so
        // another caller must check first.
        if (!PlayerControl.Instance.IsInPrison()) Player.OpenTown(Player.TownAtHand!);
    }
}

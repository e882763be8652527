/*
 * Shows one place or one mission on the map as a square board with an icon, a slip for the danger
 * and words beside it. Both Show methods go through Place, which fills in the common parts and
 * clears the rest, and then add what their kind needs. RoomAt tells how much space the board
 * takes, and SettleWords later finds a spot for the words around it. The full text is also in the
 * tooltip, so the words can be hidden.
 */
namespace Canglan.Game.World;

/// <summary>The sign of a place that can be entered, or of a mission's goal. The colour of its board is its grade.</summary>
public sealed class AdventureSign : MapSign
{
    public static readonly Template<AdventureSign> Template = new(nameof(AdventureSign), () => new());

    /// It stands a little below the middle of its cell, so that whoever stands there doesn't hide it.
    const float Side = 62, Below = 14, Gap = 6, SealAside = 11;

    static readonly SKPoint[] shifts = SignRoom.Within(77, 77);
    static readonly SKColor activity = new(0xD9, 0xA8, 0x2B);
    static readonly TextStyle small = new(19, Palette.BurntInk, 1.25f), number = new(18, Tones.OnInk, 1.25f) { IsBold = true };

    readonly Picture rarity = new() { Width = 50, Height = 50 };
    readonly Text diffcult = new("", number), adventureName = new("", small with { IsBold = true }), roundLeft = new("", small);
    /// <summary>
    /// It sticks out of the board's right edge by SealAside, which RoomAt adds to the space taken.
    /// </summary>
    readonly MapSlip strength = new() { Padding = (5, 0), IgnoresLayout = true, Right = -SealAside, Bottom = -8 };
    readonly FollowSign followSign = new() { Left = Side - 8, Top = -22 };
    readonly Board boardMask;
    readonly MapSlip words = new() { Top = Side + Gap, Gap = 7 };

    public AdventureSign()
    {
        Pivot = new(0.5f, 0);
        boardMask = new Board { Width = Side, Height = Side, Top = 0 };
        boardMask.With(rarity, strength.With(diffcult), followSign);
        Add(boardMask);
        Add(words.With(adventureName, roundLeft));
    }

    internal override SignRank Rank => SignRank.Place;

    private protected override ReadOnlySpan<SKPoint> Shifts => shifts;

    public void Show(InteractionData place)
    {
        IsWellKnown = false;
        // A treasure's roundLeft is held at 1 or more and says nothing about its end, so its own
        // text is shown instead of a count of months.
        var left = place is SectTreasureQiYuData ? place.GetTimeLeftText() : $"{place.roundLeft}月";
        // Must come before the switch: it resets the colour and hides the strength, which the
        // cases then set.
        Place(place.currentPos, place.GetSprite(), place.GetName(), left, null);
        Tooltip = $"{place.GetName()}，{place.GetTimeLeftText()}。走到那里，就能前往。";
        switch (place)
        {
            case WorldActivityData activityData:
                // The name of the town, or whatever the activity gives as subtitle, replaces the
                // months left.
                roundLeft.Content = activityData.GetSignSubTitle();
                boardMask.Color = activity;
                Tooltip = $"{place.GetName()}，{place.GetTimeLeftText()}。四方的人都聚在那里。";
                break;
            case AdventureData adventure:
                boardMask.Color = strength.Color = ColorMgr.GetRarityColor(adventure.DiffcultRariry);
                SetStrength(adventure.diffcult);
                Tooltip = $"{Tooltip}危险{adventure.diffcult}。";
                break;
            case WuLinDaHuiData tournament:
                IsWellKnown = true;     // everybody has heard where it is
                boardMask.Color = ColorMgr.GetRarityColor((Rarity)tournament.Config.CoreRarity);
                break;
            // Includes a sect's treasure, whose board shows the grade of the maze, not of the
            // piece. Without a maze no case fits, and the board stays plain paper.
            case QiYuData { Discover: { } maze }:
                boardMask.Color = ColorMgr.GetRarityColor(maze.targetRarity);
                break;
        }
    }

    public void Show(MissionBase mission)
    {
        IsWellKnown = true;     // one has been told the way
        // Null for a mission without an adventure; the board then takes the colour of WuPin unless
        // it is a main mission, and no strength is shown.
        var den = (mission as IAdventureMission)?.Adventure;
        var board = mission.isMainMission
            ? ColorMgr.Instance.mainMissionColor
            : ColorMgr.GetRarityColor(den?.DiffcultRariry ?? Rarity.WuPin);
        Place(mission.GetLoc(), mission.GetIcon(), mission.missionName, mission.TimeLeftSimple, board);
        strength.Color = board;
        SetStrength(den?.diffcult);
        // A long mission has no months to count, so that part is left out.
        Tooltip = $"{mission.missionName}：你接下的差事，要在这里办{(mission.IsLong ? "" : $"，还剩{mission.TimeLeft}个月")}。";
    }

    /// <summary>The player follows it.</summary>
    public void ShowSelect() => followSign.SetActive(true);
    public void HideSelectMask() => followSign.SetActive(false);

    void Place(Loc cell, Sprite? icon, string name, string left, SKColor? board)
    {
        (rarity.Sprite, adventureName.Content, roundLeft.Content, boardMask.Color) = (icon, name, left, board);
        // Clears what an earlier showing left behind. ShowSelect therefore has to be called after
        // Show, or its mark is lost.
        SetStrength(null);
        HideSelectMask();
        // The pivot is at the top edge. Lifting it by half the board, 31, would centre the board
        // on the cell; 31 - 14 = 17 leaves it 14 lower. The division turns this into a share of a
        // cell.
        PlaceOn(cell, (Side / 2 - Below) / LandPictures.Cell);
    }

    /// <summary>Its words stand below or above it, or to a side. Where there is no room for them, only the hint says them.</summary>
    internal void SettleWords(SignRoom room, float unit)
    {
        var board = SignRoom.BoardOf(PlaceAt(unit), Side);
        // The words belong around the board where it really stands, so its shift is added first.
        board.Offset(Offset);
        var place = room.TakeAround(board, words, Gap);
        // Without room the offset goes back to zero and the words are hidden, until a later call
        // finds a spot.
        words.Offset = place ?? default;
        words.SetActive(place != null);
    }

    private protected override SKRect RoomAt(float unit)
    {
        var board = SignRoom.BoardOf(PlaceAt(unit), Side);
        // With its strength shown, a board 62 wide takes up 73, so the strength must be set before
        // the room is measured.
        if (strength.ActiveSelf) board.Right += SealAside;
        return board;
    }

    void SetStrength(int? streath)
    {
        // Null gives an empty text and hides the slip, while 0 is shown as a number.
        diffcult.Content = $"{streath}";
        strength.SetActive(streath != null);
    }

    /// <summary>Without a colour it is plain paper.</summary>
    sealed class Board : Panel
    {
        public SKColor? Color { get; set; }

        protected override void Draw(Painter painter)
        {
            Patch.Seal.Draw(painter, Around(3, 3), Color ?? Palette.SizedPaper, 0.95f);
            // Painted second, since it has to lie over the coloured seal.
            Patch.Seal.Draw(painter, Around(-4, -4), Tones.Slip);
        }
    }
}

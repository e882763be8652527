using Canglan.Game.Online;

namespace Canglan.Game.Characters;

/// <summary>All about one piece of equipment, beside what the player wears in its place.</summary>
public sealed class EquipmentDetial : DetialWindow<EquipmentDetial>
{
    /// Each time a piece is put on.
    public readonly TriggerAction<EquiomentData> onEquipTrigger = new();

    readonly ComparedLeaves leaves;
    readonly PushButton deleteBtn, lockBtn;

    /// The slot that the piece is worn in; empty when it isn't worn.
    string targetCell = "";

    public EquipmentDetial() : this(new()) { }

    EquipmentDetial(ComparedLeaves leaves) : base(leaves.Leaf, leaves.Worn)
    {
        this.leaves = leaves;
        funtionBtn = new("", OnFuntion) { IsMain = true };
        lockBtn = new("", OnLock);
        deleteBtn = new("弃", OnDelete) { Tooltip = "丢弃" };
        leaves.Leaf.Foot.With(funtionBtn, lockBtn, deleteBtn);
    }

    /// <summary>Puts the piece on or takes it off.</summary>
    public PushButton funtionBtn { get; }

    /// <summary>The piece shown.</summary>
    public EquiomentData? current { get; private set; }

    /// Whose piece it is to be compared with; only the player's sheet lets anything be done.
    static Character Owner => CharacterInfoViewUI.IsShown ? CharacterInfoViewUI.I.current! : GameData.Player;

    /// <summary>A piece that isn't worn. Buttons are only offered for the player's own.</summary>
    /// <param name="funtion">It can be put on.</param>
    /// <param name="delete">It can be locked and thrown away.</param>
    public void Show(EquiomentData e, bool funtion = false, bool delete = false) => Show(e, "", funtion, delete);

    /// <summary>A piece in the worn slot of that id, such as "wp" or "j1".</summary>
    public void EquipmentCellShow(EquiomentData e, string target) => Show(e, target, funtion: true, delete: false);

    void Show(EquiomentData e, string target, bool funtion, bool delete)
    {
        ClearExternalAction();
        (current, targetCell) = (e, target);
        Open();
        leaves.Show(e, Owner, isWorn: target != "");
        (funtionBtn.Text, funtionBtn.Tooltip) = target == "" ? ("装", "装备") : ("卸", "卸下");
        funtionBtn.SetActive(funtion && Owner.IsPlayer);
        deleteBtn.SetActive(delete && Owner.IsPlayer);
        lockBtn.SetActive(deleteBtn.ActiveSelf);
        ShowLock();
    }

    void OnFuntion()
    {
        var player = GameData.Player;
        if (targetCell != "") CharacterWear.TakeOff(player, targetCell);
        else
        {
            CharacterWear.PutOn(player, current!);
            if (current is HorseData) NetWorkPlyaerMgr.I.UnLockAc("ma1");
            onEquipTrigger.OnTrigger(current!);
        }
        CloseAndRefresh();
    }

    void OnDelete()
    {
        var (e, name) = (current!, current!.GetDisplayNameWithStolenTag());
        WarningWindow.Confirm($"是否丢弃{name},此操作不可撤回", () =>
        {
            GameData.Player.equiomentData.Remove(e);
            GameData.Player.Refresh();
            MessageUI.I.Show($"已丢弃“{name}”");
            CloseAndRefresh();
        }, "丢弃");
    }

    void OnLock()
    {
        current!.isLocked = !current.isLocked;
        ShowLock();
    }

    void ShowLock() => (lockBtn.Text, lockBtn.Tooltip) = current!.isLocked ? ("解", "解锁，可以卖掉") : ("锁", "锁住，以免卖掉");

    void CloseAndRefresh()
    {
        Close();
        CharacterInfoViewUI.I.Refresh();
    }
}

namespace Canglan.Game.Online;

/// <summary>The gift codes that this life has used. Each works once a life.</summary>
[MessagePackObject(true)]
public sealed class GiftCodes
{
    public List<string> usedCode = [];

    static Dictionary<string, GiftCode> codeByActions =>
        Host.Current.The(() => new Table(Host.Current.Content.Assets<GiftCode>("GiftCodes").ToDictionary(gift => gift.code))).Gifts;

    /// <summary>Hands out what belongs to the code. False when there is nothing, or nothing any more.</summary>
    public bool OnEnter(string code)
    {
        if (usedCode.Contains(code))
        {
            NetWorkPlyaerMgr.I.ShowWarning("已使用过此口令");
            return false;
        }
        if (!codeByActions.TryGetValue(code, out var gift)) return false;
        gift.Give();
        usedCode.Add(code);
        return true;
    }

    sealed record Table(Dictionary<string, GiftCode> Gifts);
}

/// <summary>What one code brings.</summary>
public sealed class GiftCode
{
    public string code = "", toast = "";

    /// One of each.
    public string[] items = [];

    /// A piece made by hand, such as a mount.
    public string equipment = "";

    /// Shows errors as they happen, in this life from now on.
    public bool opensDebugMode;

    public void Give()
    {
        foreach (var item in items) GameData.I.AddItem(item, 1);
        if (SpeicalEquipmentMgr.Instance.Get(equipment) is { } piece) GameData.Player.AddItem(piece);
        if (toast != "") MessageUI.Tell(toast);
        if (!opensDebugMode) return;
        DataManager.I.OpenDebugMode();
        GameData.I.debugMode = true;
    }
}

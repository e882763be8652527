/*
 * Declares which fields each kind of row has; DataRow does the rest. Its constructor finds them by
 * reflection and keys them by id, so a field must be public and be set in its declaration, not in
 * a constructor. An id may occur once in a class, or Add throws.
 */
using static Canglan.Wire.MccldbHashProto;

namespace Canglan.Wire;

public sealed class AccountData : DataRow
{
    public readonly RowField<string> account = new(ACCOUNT_ACCOUNT), password = new(ACCOUNT_PASSWORD);
    public readonly RowField<bool> ban = new(ACCOUNT_BAN);
    public readonly RowField<double> playerMinus = new(ACCOUNT_PLAYERMINUS);

    /// Rewards for videos.
    public readonly RowField<int> totalAdsAmount = new(ACCOUNT_TOTALADSAMOUNT), dailyAdsAmount = new(ACCOUNT_DAILYADSAMOUNT);

    /// <summary>
    /// A value is received only if its type fits: lastLoginTime holds text, so a DateTime for it is
    /// ignored.
    /// </summary>
    public readonly RowField<string> playerName = new(ACCOUNT_PLAYERNAME), lastLoginTime = new(ACCOUNT_LASTLOGINTIME);
    public readonly RowField<DateTime> registerTime = new(ACCOUNT_REGISTERTIME);
    public readonly RowField<string>
        lastLoginIp = new(ACCOUNT_LASTLOGINIP), platform = new(ACCOUNT_PLATFORM), osVersion = new(ACCOUNT_OSVERSION),
        devide = new(ACCOUNT_DEVIDE), devideID = new(ACCOUNT_DEVIDEID), clientVersion = new(ACCOUNT_CLIENTVERSION);
}

public sealed class BugreportData : DataRow
{
    public readonly RowField<string> content = new(BUGREPORT_CONTENT), version = new(BUGREPORT_VERSION);
}

/// <summary>One item of an account's store.</summary>
public sealed class Play_savedataData : DataRow
{
    public readonly RowField<int> uid = new(PLAY_SAVEDATA_UID), itemKey = new(PLAY_SAVEDATA_ITEMKEY), amount = new(PLAY_SAVEDATA_AMOUNT);

    /// <summary>
    /// Sets without a Sync, so nothing is pushed. The base constructor has run by now, so the
    /// fields know their row.
    /// </summary>
    public Play_savedataData(int key, int held)
    {
        itemKey.Set(key);
        amount.Set(held);
    }
}

public sealed class ServerdataData : DataRow
{
    public readonly RowField<int> port = new(SERVERDATA_PORT);
    /// <summary>
    /// Arrays are compared by reference, so a new array with the same bytes counts as a change.
    /// </summary>
    public readonly RowField<byte[]> rewardkey = new(SERVERDATA_REWARDKEY), miji = new(SERVERDATA_MIJI);
}

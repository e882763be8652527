namespace Canglan.Game.Characters;

/// <summary>How the player treats an injury with medicine, and what they learn by it.</summary>
public static class Treatment
{
    public const string Medicine = "药品";
    const float Strong = 0.1f, Weak = 0.005f;

    /// <summary>A medicine can do something against injuries up to its strength; beyond it, hardly anything.</summary>
    public static bool Helps(ItemJsonData medicine, float rate) =>
        rate <= 0.2f * MathF.Pow((int)medicine.GetRarity() + 1, 0.83f);

    /// <summary>How much of an injury one medicine takes away in these hands.</summary>
    public static float Effect(PlayerCharacter player, ItemJsonData medicine, float rate)
    {
        var skill = 0.075f * MathF.Pow(player.GetJiYiLevel(JiYiData.YISHU), 0.65f);
        return (Helps(medicine, rate) ? Strong : Weak) * (1 + skill);
    }

    /// <summary>Uses up one medicine. Without one nothing happens, and the answer is false.</summary>
    public static bool Treat(PlayerCharacter player, BodyPart part, ItemJsonData medicine)
    {
        if (player.GetItemCount(medicine.itemID) < 1) return false;
        player.MinusItem(medicine.itemID, 1);
        var rate = player.shangBingRate.GetValueOrDefault(part);
        var helps = Helps(medicine, rate);
        rate -= Effect(player, medicine, rate);
        player.shangBingRate[part] = rate;
        player.OnGianJiYiExp(JiYiData.YISHU, helps ? MathF.Abs(rate * 3) : 1);
        player.Refresh();
        return true;
    }
}

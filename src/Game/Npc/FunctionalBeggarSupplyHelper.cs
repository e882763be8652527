namespace Canglan.Game.Npc;

/// <summary>Keeps beggars beggars: they own nothing, and know one art of each kind.</summary>
public static class FunctionalBeggarSupplyHelper
{
    const string BeggarGongFaInitialized = "乞丐功法已初始化";

    /// <summary>When they are made, then once a month. Does nothing for other people.</summary>
    public static void UpdateBeggarSupplyOnRound(CharacterBehavior person)
    {
        var beggar = person.character;
        if (FunctionalCharacterHelper.GetIdentity(beggar) != FunctionalCharacterIdentity.Beggar) return;
        beggar.Inventory.Clear();
        if (!person.npcInfos.TryAdd(BeggarGongFaInitialized, "1")) return;
        EnsureBeggarGongFaTypes(beggar);
        beggar.Refresh();
    }

    static void EnsureBeggarGongFaTypes(Character beggar)
    {
        var (known, arts) = (beggar.learnedGongFaDatas, GongFaGenerate.Instance);
        beggar.learnedGongFaDatas =
        [
            known.Find(art => art is WuGongData) ?? arts.GetWuGong(0, "no", 0),
            known.Find(art => art is LianTiData) ?? arts.GetLianTi(0, 0),
            known.Find(art => art is QingGongData) ?? arts.GetQingGong(0, 0),
        ];
    }
}

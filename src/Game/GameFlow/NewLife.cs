using Canglan.Game.Online;

namespace Canglan.Game.GameFlow;

/// <summary>What a life that ended in its own sect leaves to the next one.</summary>
public sealed record Legacy(OrderedDictionary<string, JiYiData> jiYiDic, OrderedDictionary<string, BookExp> allLearndBooks);

/// <summary>Turns a player in the making into the one who lives in the world.</summary>
public static class NewLife
{
    public static void Begin(AttributePreview hero)
    {
        GameData.I.playerCharacter = hero.SetCharacter(StartSetting.Setting);
        GameData.I.folderName = FreeFolderName(hero.name);
        NetWorkPlyaerMgr.I.UnLockAc("chuci1");
    }

    /// <summary>The world keeps the predecessor's arts, written down; the successor adds their craft to what they have learned.</summary>
    public static void Continue(AttributePreview hero, Legacy legacy)
    {
        WriteDownArts(GameData.Player);
        Begin(hero);
        InheritCrafts(GameData.Player, legacy.jiYiDic);
        GameData.Player.allLearndBooks = legacy.allLearndBooks;
        GameData.Player.menPaiID = GameData.I.sect?.id ?? "";
        CharacterMgr.Instance.Registry.RegisterAll();   // the ranking knew the predecessor
        foreach (var twin in CharacterMgr.Instance.Everybody.Where(person => person.character.iconID == GameData.Player.iconID))
            twin.character.iconID = CharacterIcons.Instance.GetSpriteId(twin.character.gender);
    }

    /// <summary>
    /// The name itself, or name_01, name_02 and so on when there has been a life of that name. The folder is taken at once, so that
    /// no other running game chooses it too.
    /// </summary>
    static string FreeFolderName(string name)
    {
        var safe = Files.SafeName(name);
        var free = safe;
        for (var count = 1; Directory.Exists(Path.Combine(DataManager.path, free)); count++) free = $"{safe}_0{count}";
        try { Directory.CreateDirectory(Path.Combine(DataManager.path, free)); }
        catch (Exception fault) when (Files.IsRefusal(fault)) { Host.Current.Log.Warning(fault.Message); }
        return free;
    }

    static void InheritCrafts(PlayerCharacter heir, OrderedDictionary<string, JiYiData> crafts)
    {
        foreach (var (id, craft) in crafts)
        {
            heir.Skill.AddJiYiLevel(id, craft.level);
            heir.GetJiYi(id).exp += craft.exp;
        }
    }

    static void WriteDownArts(PlayerCharacter author)
    {
        foreach (var known in author.learnedGongFaDatas)
        {
            var art = known.Duplicate();
            (art.Level, art.writer) = (0, $"{GameData.CurrentTimeText}由{author.cNamhe}撰写");
            GameData.World.allGongFaMiji.Add(new(art));
        }
    }
}

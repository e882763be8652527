namespace Canglan.Game.Factions;

/// <summary>A martial school.</summary>
[MessagePackObject(true)]
public sealed class Sect : IGetRelation, IRival
{
    public string sectName = "", id = "";
    public AreaDataInfo areaDataInfo = new() { areaName = "" };

    /// The month of its founding.
    public int createTime;
    public string sectCreater = "", sectCreaterID = "";
    public RelationDataInfo relation;
    public string enemySectId = "", currentLeaderID = "";

    /// The style of its combat arts.
    public string mainWuGong = "";

    /// 秘传点, which pay for perks, the library and a new generation.
    public int legacyPoint;

    /// Its history, oldest first.
    public List<HistoryData> datas = [];

    /// Its leaders from the founder on.
    public List<ChuanRenData> chuanRenDatas = [];

    /// Ids of its perks, by tier.
    public List<string> part_01 = [], part_02 = [], part_03 = [], part_04 = [];

    /// 经法点, which the classics of the library cost.
    public int jingDianPoint;
    public List<GongFaData> allSectJingDian = [];
    public NpcSectMiJi npcSectMiJi = new();

    [IgnoreMember] public List<string> AllParts => [.. part_01, .. part_02, .. part_03, .. part_04];

    /// <summary>Living members, in the order in which they are known.</summary>
    [IgnoreMember] public List<CharacterBehavior> allSectCharacters =>
        CharacterMgr.Instance.allSectCharacters.TryGetValue(id, out var members) ? [.. members.Values] : [];

    /// <summary>Whoever leads it may be one of the player's earlier lives.</summary>
    [IgnoreMember] public Character? CurrentLeader => CharacterMgr.Instance.cById.GetValueOrDefault(currentLeaderID)
        ?? GameData.I.allHistortyC.Find(past => past.characterId == currentLeaderID);

    [IgnoreMember] public string currentLeaderName => CurrentLeader?.cNamhe ?? "未知";

    string IFaction.Name => sectName;
    ref AreaDataInfo IFaction.Home => ref areaDataInfo;
    string IRival.Id => id;
    ref string IRival.Enemy => ref enemySectId;

    public RelationDataInfo RelationDataInfo() => relation;

    public void AddHistory(string text) => datas.Add(new() { round = GameData.I.roundCount, content = text });

    public void OnFunded()
    {
        AddHistory($"{Markup.Plain(sectCreater)}将毕生武学融会贯通,创建了{sectName}成为开山鼻祖,从此江湖无人不知无人不晓");
        chuanRenDatas.Add(new() { characterId = sectCreaterID, characterName = sectCreater });
    }

    /// <summary>Fills the pool of manuals anew; the last two are stronger than 一品 by that share.</summary>
    public void BuildNpcSectMiJiCollection(float percent)
    {
        npcSectMiJi.items =
        [
            .. Arts(12, Rarity.SanPin), .. Arts(9, Rarity.ErPin), .. Arts(5, Rarity.Yipin), .. Arts(2, Rarity.Yipin),
        ];
        foreach (var best in npcSectMiJi.items.TakeLast(2))
        {
            GongFaEnhanceHelper.ApplyPercentEnhance(best, percent);
            best.isSuperYiPin = true;
        }

        IEnumerable<GongFaData> Arts(int count, Rarity rarity) =>
            Enumerable.Range(0, count).Select(_ => GenerateRandomSectGongFa((int)rarity));
    }

    GongFaData GenerateRandomSectGongFa(int rarity)
    {
        var arts = GongFaGenerate.Instance;
        GongFaData art = Host.Current.Random.Next(3) switch
        {
            0 => arts.GetWuGong(rarity, arts.GetWuGongType(1), 0),
            1 => arts.GetLianTi(rarity, 0),
            _ => arts.GetQingGong(rarity, 0),
        };
        art.ToSect(id);
        return art;
    }
}

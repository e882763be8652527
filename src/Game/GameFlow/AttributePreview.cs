namespace Canglan.Game.GameFlow;

/// <summary>A player in the making: everything that has been answered, drawn and chosen so far.</summary>
public sealed class AttributePreview
{
    public string name = "", iconId = "";

    /// True is a man.
    public bool gender = true;

    /// What the answers gave.
    public AttPoints answers;
    public List<ExperienceAsset> exp = [];

    /// <summary>What the player will begin with.</summary>
    public AttPoints Total => exp.Aggregate(answers, (sum, experience) => sum + AttPoints.Of(experience));

    /// <summary>Everything that the experiences give together, under the shown names.</summary>
    public OrderedDictionary<string, float> Gifts()
    {
        var sums = new OrderedDictionary<string, float>();
        foreach (var experience in exp) experience.ConfigToDic(sums);
        return sums;
    }

    /// <summary>Makes the person, with a kit that is theirs alone.</summary>
    public PlayerCharacter SetCharacter(StartSetting kit)
    {
        var player = new PlayerCharacter
        {
            type = CharacterType.Player, cNamhe = name, gender = gender, iconID = iconId,
            exps = [.. exp.Select(experience => experience.id)],
            wp = kit.wp, head = kit.head, body = kit.body, shoe = kit.shoe, j1 = kit.j1, j2 = kit.j2, j3 = kit.j3,
            allMiji = kit.miji,
            equiomentData = kit.arInvenrtory,
            learnedGongFaDatas = [.. kit.lianTiDatas, .. kit.qingGongDatas, .. kit.wuGongDatas],
        };
        player.statu.self = new()
        {
            jin = answers.jin, mu = answers.mu, shui = answers.shui, huo = answers.huo, tu = answers.tu,
            gengu = answers.gengu, qili = answers.qili, lingMin = answers.lingmin,
            congHui = answers.conghui, wuxing = answers.wuxing, meili = answers.meili,
        };
        player.EnhanceExperience();
        player.money += kit.moneyDefaut;
        player.EquipDefaultWuGongForNewPlayer();
        foreach (var stack in kit.allItems) player.AddItem(stack.id, stack.amount);
        player.Init();
        player.characterId = Character.CHRARCTER_ID;
        player.statu.FirstInitHp();
        return player;
    }
}

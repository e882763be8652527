namespace Canglan.Game.Characters;

/// <summary>What a person knows: martial arts and craft skills.</summary>
public sealed class CharacterSkill(Character character)
{
    public const int BookJiYiAmountPerLevel = 28, BookJiYiMaxBonusLevel = 10;

    public int WuXue() => character.learnedGongFaDatas.Sum(art => art.hasSect ? (int)(1.3f * art.WuXue) : art.WuXue);

    public void OnGianJiYiExp(string id, float amount) => throw new NotImplementedException();

    public int GetJiYiLevel(string id) =>
        (character.jiYiDic.TryGetValue(id, out var skill) ? skill.level : 0) + GetBookJiYiBonusLevel(id);

    public JiYiData GetJiYi(string id)
    {
        if (!character.jiYiDic.TryGetValue(id, out var skill)) character.jiYiDic.Add(id, skill = new() { id = id });
        return skill;
    }

    /// <summary>The levels that the player has from classics; nobody else reads them.</summary>
    public int GetBookJiYiBonusLevel(string id) => !character.IsPlayer ? 0 : Math.Min(BookJiYiMaxBonusLevel,
        BookSOManager.Instance.jiYiByBooks.GetValueOrDefault(id, []).Sum(book => book.CurrentEffect) / BookJiYiAmountPerLevel);

    public void AddJiYiLevel(string id, int levels) => GetJiYi(id).Level += levels;

    /// <summary>Adds what the experiences of a life give. Call it once in a life.</summary>
    public void EnhanceExperience() => throw new NotImplementedException();

    public void LearnGongFa(GongFaData gongFa) => throw new NotImplementedException();

    /// <summary>Uses a manual up for experience; the art isn't learned.</summary>
    public void ReadBook(MiJiItem manual) => throw new NotImplementedException();

    public List<QingGongData> AllQingGong() => [.. character.learnedGongFaDatas.OfType<QingGongData>()];
}

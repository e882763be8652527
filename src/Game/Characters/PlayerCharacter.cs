namespace Canglan.Game.Characters;

/// <summary>The one person whom the player is.</summary>
[MessagePackObject(true)]
public sealed partial class PlayerCharacter : Character
{
    public int prisonEnterCount, prisonEscapeCount;
    public int lastPrisonEnterRound = -1, lastPrisonEscapeRound = -1;
    public OrderedDictionary<string, SkillData> allSkills = [];

    /// Classics read, by their ids.
    public OrderedDictionary<string, BookExp> allLearndBooks = [];

    /// Won in a challenge: the ranking keeps the player at this place, 0 to 7.
    public bool hasFixedRank;
    public int fixedRankIndex = -1;

    /// Arts that somebody has taught the player already.
    public List<int> learnedQingJiaoGongFaIdTags = [];

    /// The martial score of the last refresh.
    public int lastWuXue;

    public override int WuXue() => (int)(1.5f * base.WuXue());

    /// <summary>A month's rest. Unlike other people's, the player's injuries heal only by treatment.</summary>
    public override void OnRoundPass()
    {
        if (statu.currrentHpRate < 1) MessageUI.Tell("新的时节，身体有所恢复");
        statu.currrentHpRate = Math.Min(1, statu.currrentHpRate + 0.05f);
        Refresh();
    }

    public override void Refresh()
    {
        base.Refresh();
        statu.waiAtt = (int)(statu.waiAtt * 1.2f);
        statu.neiAtt = (int)(statu.neiAtt * 1.2f);
    }

    public override void OnRefreshEnd()
    {
        const int More = 20;
        statu.addtional.huixin += More;
        statu.addtional.chaizhao += More;
        statu.addtional.shanbi += More;
        statu.addtional.mingzhong += More;
        statu.addtional.chuanjia += More;
        statu.addtional.huajie += More;
        lastWuXue = WuXue();
        title = CharacterTypeMgr.Instance.GetTitle(lastWuXue);
    }

    public void AddLiLian(int amount) => liLian += amount;

    /// <summary>Volumes are counted from 0.</summary>
    public void LearnBook(string bookId, int volume)
    {
        if (!allLearndBooks.TryGetValue(bookId, out var read)) allLearndBooks.Add(bookId, read = new());
        read.Learn(volume);
    }

    public bool CheckBook(string id) => allLearndBooks.TryGetValue(id, out var read) && read.IsDone;

    /// <summary>The points of all classics of a category.</summary>
    public int GetBookAmount(string targetSkill) =>
        BookSOManager.Instance.typeByBooks.GetValueOrDefault(targetSkill, []).Sum(book => book.CurrentEffect);

    public bool HasLearnedQingJiaoGongFaIdTag(int tag) => tag != 0 && learnedQingJiaoGongFaIdTags.Contains(tag);

    public void RecordLearnedQingJiaoGongFaIdTag(int tag)
    {
        if (tag != 0 && !learnedQingJiaoGongFaIdTags.Contains(tag)) learnedQingJiaoGongFaIdTags.Add(tag);
    }

    public void SetFixedRank(int rankIndex) => (hasFixedRank, fixedRankIndex) = (true, Math.Clamp(rankIndex, 0, 7));
}

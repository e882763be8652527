namespace Canglan.Game.Exploration;

/// <summary>An adventure that can lie anywhere in the world: a few rounds of enemies, a boss at the end, and gifts.</summary>
public sealed class Adventure
{
    public string adventureName = "", adventureDes = "", advenTureID = "";
    public int streath, bossStreath;
    public List<string> normalEnemyName = [], bossEnemyName = [];
    public List<EnemyCountByRound> allEnemyCountByRounds = [];
    public Rarity rewardGongFa, rewardEquipment, rewardItem;
    public List<WuGongData> normalWoGong = [];
    public List<QingGongData> normalQingGong = [];
    public List<WuGongData> bossWoGong = [];
    public List<QingGongData> bossQingGong = [];

    /// The grade that the gifts go by.
    public Rarity gongFaRarity;

    /// <summary>Whom one meets in a round, counted from 0. The first of the last round is the boss.</summary>
    public List<Character> GetEnemy(int round)
    {
        var enemies = new List<Character>();
        for (var i = 0; i < allEnemyCountByRounds[round].enemtCount; i++)
        {
            var isBoss = i == 0 && round == allEnemyCountByRounds.Count - 1;
            var enemy = CharacterMgr.Instance.GetCharacter(isBoss ? bossStreath : streath);
            enemy.cNamhe = (isBoss ? bossEnemyName : normalEnemyName).Random();
            enemies.Add(enemy);
        }
        return enemies;
    }
}

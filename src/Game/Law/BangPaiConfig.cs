namespace Canglan.Game.Law;

/// <summary>What the people of a gang are like: men or women, and from which step of the ladder to which.</summary>
[MessagePackObject(true)]
public sealed class BangPaiConfig
{
    public bool leaderGender, zeishouGender, toumuGender, memberGender;
    public (int Min, int Max) memberDifficultyRange = (4, 6);
    public (int Min, int Max) toumuDifficultyRange = (7, 8);
    public (int Min, int Max) zeishouDifficultyRange = (9, 10);
    public (int Min, int Max) leaderDifficultyRange = (11, 11);

    /// <summary>True is a man.</summary>
    public bool GetGender(BangPaiCharacterType rank) => rank switch
    {
        BangPaiCharacterType.Leader => leaderGender,
        BangPaiCharacterType.ZeiShou => zeishouGender,
        BangPaiCharacterType.TouMu => toumuGender,
        _ => memberGender,
    };

    public (int Min, int Max) GetDifficultyRange(BangPaiCharacterType rank) => rank switch
    {
        BangPaiCharacterType.Leader => leaderDifficultyRange,
        BangPaiCharacterType.ZeiShou => zeishouDifficultyRange,
        BangPaiCharacterType.TouMu => toumuDifficultyRange,
        _ => memberDifficultyRange,
    };
}

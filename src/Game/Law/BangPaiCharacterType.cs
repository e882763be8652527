namespace Canglan.Game.Law;

/// <summary>The ranks of a gang: 帮主 贼首 头目 成员.</summary>
public enum BangPaiCharacterType
{
    None,
    Leader,
    ZeiShou,
    TouMu,
    Member,
}

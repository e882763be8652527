/*
 * Pays a mission with one book; result has to be set before use, since all the methods here work
 * on it.
 */
namespace Canglan.Game.Missions;

[MessagePackObject(true)]
public sealed class BookReward : MissionReward
{
    public BookItem result = null!;

    public override void OnComplet() => GameData.Player.AddItem(result);
    public override ViewData GetReward() => new(result, "书籍");
    public override int GetRarity() => (int)result.rarity;
    public override void SetGainWay(string content) => result.gainWay = content;
}

/*
 * Pays out the manual in result, which must be set first: its grade, card and origin note all go
 * through that item.
 */
namespace Canglan.Game.Missions;

[MessagePackObject(true)]
public sealed class MijiReward : MissionReward
{
    public MiJiItem result = null!;

    public override void OnComplet() => GameData.Player.AddItem(result);
    public override ViewData GetReward() => new(result, "秘籍");
    public override int GetRarity() => (int)result.gongFaData.rarity;
    public override void SetGainWay(string content) => result.gainWay = content;
}

namespace Canglan.Game.Missions;

/// <summary>What a mission wants from the maze that belongs to it.</summary>
public enum TaskEncounterType
{
    None,
    Camp_Infiltrate = 1,
    Camp_Raid = 2,
    FindPerson_XunZongWenYing = 10,
    FindPerson_XunFangGuRen = 11,
    FindPerson_XunRenTuoFu = 12,
    FindItem_XunWuTuoFu = 20,
    FindItem_XunHuiYiWu = 21,
    FindItem_YiZhenChaFang = 22,
}

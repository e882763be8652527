/*
 * Selects the training range in MissionData.LiLianRange, where None yields no points.
 */
namespace Canglan.Game.Missions;

public enum MissionDiffcultType
{
    None,
    Easy,
    Normal,
    Hard,
}

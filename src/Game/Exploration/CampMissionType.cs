/*
 * Names the kinds of camp visit; with Infiltrate, danger at its maximum ends the stay.
 */
namespace Canglan.Game.Exploration;

public enum CampMissionType
{
    None,
    Raid,
    Infiltrate,
}

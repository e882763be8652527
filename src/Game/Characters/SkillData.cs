/*
 * Pairs a skill id with its level; PlayerCharacter keeps these in allSkills.
 */
namespace Canglan.Game.Characters;

[MessagePackObject(true)]
public sealed class SkillData
{
    public string id = "";
    public int level;
}

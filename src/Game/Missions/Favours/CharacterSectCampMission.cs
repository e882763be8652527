/*
 * Builds an errand in which a member of one sect sends the player against a camp of that sect's
 * enemy. TryGenerate goes from the giver's sect to its enemy, stores what it finds in the fields,
 * and passes the filled mission to Ask. The overrides later draw their texts from those fields.
 */
namespace Canglan.Game.Missions;

/// <summary>A sect against its enemy.</summary>
[MessagePackObject(true)]
public sealed class CharacterSectCampMission : CharacterCampMission
{
    static readonly string[] MissionDescTemplates =
    [
        "{enemy}近来招兵买马，掌门不安。请你潜入其营寨，扰其门庭。", "门内密报：{enemy}在外设营图谋不轨。劳你潜入探查。",
        "{enemy}暗中窥伺我门派，请你潜入营地搅乱其部署。", "外门弟子回报，{enemy}于野外设伏。请你潜入破其计谋。",
        "敌门{enemy}意图扩张，请你潜入营寨施以扰乱。",
    ];

    public string sectId = "", enemySectId = "", enemySectName = "", enemyTitle = "";

    [IgnoreMember] public override string PlaceTag => "sectcamp";

    /// <summary>
    /// TryGenerate never leaves the name empty, so the fallback serves a mission whose field still
    /// has its default.
    /// </summary>
    protected override string EnemyName => enemySectName == "" ? "敌门" : enemySectName;
    protected override string EnemyTitle => enemyTitle;
    protected override string MazeName => "门派扰乱";
    protected override string CompleteTalk => "敌门营地已被搅得四散，速回报门内。";
    protected override string LastWords => "门派安心，辛苦你了。";

    public static CharacterSectCampMission? TryGenerate(CharacterBehavior giver)
    {
        var world = GameData.World;
        // No sect, or no enemy found for it, means no errand.
        if (world.GetSectById(giver.currentMenPaiID) is not { } own) return null;
        if (world.GetSectById(own.enemySectId) is not { } enemy) return null;
        var name = enemy.sectName == "" ? "敌对门派" : enemy.sectName;
        return Ask(giver, new CharacterSectCampMission
        {
            sectId = own.id, enemySectId = enemy.id, enemySectName = name, enemyTitle = giver.character.title,
        }, "搅乱门庭", MissionDescTemplates.Random().Replace("{enemy}", name));
    }
}

/*
 * Creates an errand to disrupt the camp of the enemy of the giver's family. TryGenerate goes from
 * the giver to the family and on to its enemy, then saves the enemy's id, name and title. The
 * overrides feed the base class from these saved values, so later changes to the world's families
 * don't alter the errand's texts.
 */
namespace Canglan.Game.Missions;

/// <summary>A martial family against its enemy.</summary>
[MessagePackObject(true)]
public sealed class CharacterFamilyCampMission : CharacterCampMission
{
    static readonly string[] MissionDescTemplates =
    [
        "家门新近与{enemy}结怨，对方暗设营寨。请你潜入探查，扰其粮道。", "{enemy}藏身山野，常扰我族商路。请你潜入其营，制造混乱。",
        "{enemy}暗中集结，已成隐患。望你潜入营地，混乱其布防。", "仇家{enemy}近来势大，家主欲先发制人。请你潜入其营寨，探其虚实。",
        "有人送来密报：{enemy}正屯兵外野。劳你潜入搅局，挫其锐气。",
    ];

    public string familyId = "", enemyFamilyId = "", enemyFamilyName = "", enemyFamilyTitle = "";

    [IgnoreMember] public override string PlaceTag => "familycamp";

    protected override string EnemyName => enemyFamilyName == "" ? "仇家" : enemyFamilyName;
    protected override string EnemyTitle => enemyFamilyTitle;
    protected override string MazeName => "世家扰乱";
    protected override string CompleteTalk => "仇家营地被搅得鸡犬不宁，退路已开。";
    protected override string LastWords => "仇家已被扰乱，此行辛苦。";

    public static CharacterFamilyCampMission? TryGenerate(CharacterBehavior giver)
    {
        if (Family(FamilyCharacterHelper.GetFamilyId(giver.character)) is not { } own) return null;
        if (Family(own.enemyFamilyId) is not { } enemy) return null;
        var name = enemy.familyName == "" ? "敌对世家" : enemy.familyName;
        // An enemy without a leader's title takes the giver's, so the guards are then as strong as
        // the giver's own rank.
        return Ask(giver, new CharacterFamilyCampMission
        {
            familyId = own.familyId, enemyFamilyId = enemy.familyId, enemyFamilyName = name,
            enemyFamilyTitle = enemy.leaderTitle == "" ? giver.character.title : enemy.leaderTitle,
        }, "扰乱仇家", MissionDescTemplates.Random().Replace("{enemy}", name));

        // A blank id matches no family, so a giver without a family, or a family without an enemy,
        // yields null and no errand.
        static MartialFamilyData? Family(string id) => GameData.World.martialFamilies.Find(family => id != "" && family.familyId == id);
    }
}

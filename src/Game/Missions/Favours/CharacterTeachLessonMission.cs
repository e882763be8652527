namespace Canglan.Game.Missions;

/// <summary>Somebody is to be beaten for what they did to the giver. The player can try again and again.</summary>
[MessagePackObject(true)]
public sealed class CharacterTeachLessonMission : CharacterGrudgeMission
{
    static readonly string[] MissionDescTemplates =
    [
        "{target}屡次挑衅，烦请你替我出手教训。", "此人{target}出言不逊，望你替我教训一番。",
        "我与{target}早有嫌隙，请你出面教训他。", "{target}欺我门楣，望你替我讨回公道。",
    ];

    static readonly string[] ReportTalks = ["此事办得利落，我记你这份情。", "仇怨已解，多谢你出手。", "这回痛快了，回去喝杯薄酒。"];

    public bool isTargetDefeated;

    protected override string TooEarly => "尚未完成教训，无法复命。";
    protected override string LastWords => ReportTalks.Line();

    public static CharacterTeachLessonMission? TryGenerate(CharacterBehavior giver) =>
        Accuse(giver, new CharacterTeachLessonMission(), "教训某人", MissionDescTemplates.Random());

    public override bool IsReadyToReport() => isTargetDefeated;
    public override string GetDes() => missionDes + (isTargetDefeated ? $"\r\n已教训{targetNpcName}，回去复命。" : "");

    /// <summary>A word from each, and then a fight between the two of them.</summary>
    public async Task StartTeachLessonFight(CharacterBehavior target)
    {
        await TalkMgr.I.Say(GameData.Player, Words("开始"), isLeft: true);
        await target.Talk(Words("回应"));
        var isWon = await target.OnFight(CombatType.Character, isWon => isTargetDefeated |= isWon, hasLoot: false);
        await target.Talk(Words(isWon ? "胜利" : "失败"));
        MessageUI.Tell(isWon ? $"已教训{targetNpcName}，回去复命。" : $"教训{targetNpcName}失败。");

        string Words(string moment) => BehaviorMgr.GetTalk($"教训_{moment}", target.character);
    }
}

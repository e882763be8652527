/*
 * At the monthly pass of a town or village, may send one random person standing on its cell to
 * prison. Month, distance and luck are tested first, and only then are the people there filtered
 * and one drawn.
 */
namespace Canglan.Game.World;

/// Now and then somebody in the streets ends up in prison, but never under the player's eyes.
partial class CityData
{
    const int AutoPrisonIntervalMonths = 3, AutoPrisonChance = 50, AutoPrisonMinDistance = 10;

    static readonly string[] AutoPrisonReasons =
        ["斗殴伤人", "私斗械斗", "盗窃财物", "滋事闹市", "扰乱治安", "行骗乡里", "拒捕伤人"];

    void TryAutoPrisonNpc()
    {
        var (month, player) = (GameData.I.roundCount, GameData.I.currentPos);
        // Months 3, 6 and 9 pass; month 0 would divide evenly too, hence the first test.
        if (month < 1 || month % AutoPrisonIntervalMonths != 0) return;
        // A distance of 10 is still too near; 11 will do.
        if (Loc.Dictence(loc, player) <= AutoPrisonMinDistance || !Helper.GetChance(AutoPrisonChance)) return;

        var suspects = CharacterMgr.Instance.characterPos.GetValueOrDefault(loc, []).Where(IsValidAutoPrisonTarget).ToArray();
        if (suspects.Random() is not { } culprit) return;
        GameData.World.SendNpcToPrison(culprit);
        // Elsewhere the arrest happens untold. The reason is drawn for the message alone and isn't
        // kept.
        if (MapData.I[loc].areaName == MapData.I[player].areaName)
            MessageUI.Tell($"{CityName}传来消息：{culprit.character.cNamhe}因{AutoPrisonReasons.Random()}被关入监狱。");
    }

    /// <summary>People on their own, without a trade or a gang.</summary>
    static bool IsValidAutoPrisonTarget(CharacterBehavior person) =>
        person.character is { IsPlayer: false, health: > 0, type: not CharacterType.BangPaiMember } character
        && !person.IsInPrison()
        && !FunctionalCharacterHelper.IsFunctional(character)
        && person.companionGroupId == "" && !NpcCompanionSystem.IsActiveCompanion(character.characterId)
        && BangPaiMgr.FindMemberByCharacterId(character.characterId) == null;
}

using System.Diagnostics.CodeAnalysis;

namespace Canglan.Game.Npc;

/// <summary>Chooses what people say to the player. It always finds words.</summary>
public static partial class BehaviorMgr
{
    public const string COLOR_RELATED_NPC = TextColor.Pink, COLOR_SECT = TextColor.SkyBlue, COLOR_FAMILY = TextColor.Tan;
    public const string COLOR_PLAYER = TextColor.LightGreen, COLOR_ACTIVITY = TextColor.Sand, COLOR_PLACE = TextColor.Orange;

    const int MostDraws = 20;

    static Character Player => GameData.Player;

    /// <summary>How somebody greets the player: as the tie between them wants it, or as they please.</summary>
    /// <param name="heard">What others have just said. They look for other words, unless there are none.</param>
    public static string GetGreeting(CharacterBehavior speaker, IReadOnlyCollection<string>? heard = null)
    {
        var greeting = Draw();
        for (var draws = 1; draws < MostDraws && heard?.Contains(greeting) == true; draws++) greeting = Draw();
        return greeting;

        string Draw() => speaker.character.GetTieDialogueText()
            ?? (speaker.character is BangPaiCharacter { IsRevealed: true } gangster && !speaker.IsInPrison()
                ? BangPaiTalkMgr.GetTalk(gangster, TalkContext.Greeting)
                : ConverstionMgrForNpc(TalkContext.Greeting, speaker));
    }

    /// <summary>Words of somebody who is there, with all that they know and are.</summary>
    public static string ConverstionMgrForNpc(string type, CharacterBehavior speaker)
    {
        if (speaker.IsInPrison()) return GetPrisonGreeting(speaker.character.gender);
        if (TryGetFunctionalNpcTalk(type, speaker.character, out var content)) return content;
        var context = TalkContext.Of(type, speaker);
        return speaker.character.IsKnownToPlayer ? ChooseForFriend(context) : ChooseForStranger(context);
    }

    /// <summary>Words for a moment, whoever speaks them.</summary>
    public static string ConverstionMgr(string type, bool isMale, bool isToMale, float relation) =>
        ChooseForFriend(new(type, isMale, isToMale, relation));

    /// <summary>Words for a moment from somebody with a trade or from a prisoner; false for everybody else.</summary>
    public static bool TryGetFunctionalNpcTalk(string type, Character speaker, [NotNullWhen(true)] out string? content)
    {
        var isInPrison = CharacterMgr.Instance.GetCharacterById(speaker.characterId)?.IsInPrison() == true;
        content = isInPrison ? GetPrisonGreeting(speaker.gender)
            : FunctionalNpcTalkProvider.TryGetTalk(type, speaker, out var line) ? FillPlayer(line)
            : null;
        return content != null;
    }

    /// <summary>What a moment calls for, from whoever speaks.</summary>
    public static string GetTalk(string type, Character speaker, float? relation = null) =>
        TryGetFunctionalNpcTalk(type, speaker, out var content) ? content
        : ConverstionMgr(type, speaker.gender, Player.gender, relation ?? speaker.RelationWithPlayer);

    /// <summary>Somebody in prison speaks.</summary>
    public static string GetPrisonGreeting(bool isMale) =>
        FillPlayer((isMale ? prisonGreetingMale : prisonGreetingFemale).Random().Line());

    /// <summary>Somebody speaks to the player in prison.</summary>
    public static string GetPlayerPrisonGreeting() => FillPlayer(playerPrisonGreeting.Line());

    static string FillPlayer(string line) => new TalkContext("", true, true, 0).Fill(line);

    static string[] CompanionWords(float relation) => relation switch
    {
        >= Liking.Friend => companionGreetingsGood,
        <= Liking.Foe => companionGreetingsBad,
        _ => companionGreetings,
    };

    static string StrongFallback(TalkContext context) =>
        context.Fill((context.Relation > 0 ? friendlyGreetingFallback : hostileGreetingFallback).Line());
}

namespace Canglan.Game.Characters;

/// <summary>What a month does to a body: a little healing, and a price for the worst wounds. A liver never heals.</summary>
public sealed class CharacterRound(Character character)
{
    const float Healed = 0.005f, Dangerous = 0.85f, Rested = 0.05f;

    public void OnRoundPass()
    {
        for (var part = BodyPart.ZuoTui; part < BodyPart.Gan; part++)
        {
            if (!character.shangBingRate.TryGetValue(part, out var rate)) continue;
            character.shangBingRate[part] = rate = Math.Max(0, rate - Healed);
            if (rate > Dangerous) character.health--;
        }
        character.Statu.currrentHpRate = Math.Min(1, character.Statu.currrentHpRate + Rested);
        character.Statu.SetHpWithRate();
    }
}

namespace Canglan.Game.Combat;

/// <summary>What the stances of light-body arts add to a fighter's second attributes, for one fight.</summary>
/// <param name="rates">The summed rates of the stances, by what they strengthen.</param>
public sealed class CombatAtt(Dictionary<string, float> rates)
{
    public int huixin => Calculate("会心发挥");
    public int chaizhao => Calculate("拆招发挥");
    public int shanbi => Calculate("闪避发挥");
    public int mingzhong => Calculate("命中发挥");
    public int chuanjia => Calculate("穿甲发挥");
    public int huajie => Calculate("化解发挥");

    public int GetEleAtt(EleAtt element) => Calculate(AttributeHelper.Tranfer(element) + "强化发挥");
    public int GetObEleAtt(EleAtt element) => Calculate(AttributeHelper.Tranfer(element) + "抵御发挥");

    /// The more there already is, the less another point of the rate gives.
    int Calculate(string name) => (int)(MathF.Pow(Math.Max(0, rates.GetValueOrDefault(name)), 0.59f) * 4);
}

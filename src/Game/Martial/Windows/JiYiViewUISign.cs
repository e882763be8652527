namespace Canglan.Game.Martial;

/// <summary>A craft skill to choose, with how far somebody has come in it. What they don't know is pale.</summary>
public sealed class JiYiViewUISign : Clickable
{
    public JiYiViewUISign(string skillId, Character character, Action<string> onClick) : base(() => onClick(skillId))
    {
        var (skill, mastery) = (JiyiAssetMgr.Instance.allJiYiDic[skillId], character.GetJiYiLevel(skillId));
        Along = Align.Centre;
        Add(new Column { Gap = 10, Across = Align.Centre }.With(
            new Picture(SpriteMgr.GetSprite(skill.sprite)) { Width = 112, Height = 112 },
            new Row { Gap = 14 }.With(
                new Text(skill.jiYiName, TextStyle.Heading with { Size = 34 }),
                new Text($"{mastery}", new(30, mastery == 0 ? Palette.PaleInk : Palette.BurntInk)))));
    }

    protected override void Draw(Painter painter) =>
        Patch.Frame.DrawFramed(painter, Around(2, 2), IsLit ? Palette.BurntInk : Palette.ClearInk, corner: 48, border: 18);
}

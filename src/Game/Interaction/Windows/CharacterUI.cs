/*
 * Arranges the parts from the base class for somebody on the cell, with their greeting underneath.
 * A click hands the same greeting to the conversation window, so they don't begin there with other
 * words. Update adds the relation in words to the figure that the base class keeps.
 */
namespace Canglan.Game.Interaction;

/// <summary>Somebody on the player's cell, with what they say to him. They can be talked to.</summary>
public sealed class CharacterUI : CharacterUIBase
{
    readonly string lastTalkContent;
    readonly Text relationDes = new("", TextStyle.Body);

    public CharacterUI(CharacterBehavior person, string greeting) : base(person, height: 126, faceSide: 102)
    {
        lastTalkContent = greeting;
        var companionSign = Mark("伴");
        // Looked up once, when the row is built; Update doesn't check it again.
        companionSign.SetActive(NpcCompanionSystem.IsActiveCompanion(current.characterId));
        this.With(icon, new Column { Grow = 1 }.With(
            new Row { Gap = 12 }.With(
                cName, title, new Picture(SpriteMgr.GetSprite($"{current.MainWuXing}")) { Width = 28, Height = 28 },
                new Panel { Grow = 1 }, missionSign, trackSign, companionSign),
            new Row { Gap = 12 }.With(relationDes, menPaiSign, shiJiaSign, new Panel { Grow = 1 }, relation),
            new WanderingLine(greeting, TextStyle.Body.In(Palette.HeavyInk))));
    }

    protected override void OnClick() => ConverstionWindow.I.Show(currentBH, lastTalkContent);

    protected override void Update()
    {
        // Has to come first, because two of the cases below borrow the colour that it sets on
        // relation. Not being known is tested before enmity, so an enemy whom the player hasn't
        // met shows as unknown.
        base.Update();
        (relationDes.Content, relationDes.Color) = current switch
        {
            { IsKnownToPlayer: false } => ("关系 尚未结识", relation.Color),
            { relationTagType: RelationTagType.Enemy } => ("仇人", Palette.Cinnabar),
            _ => ($"关系 {Liking.Word(current.RelationWithPlayer)}", relation.Color),
        };
    }
}

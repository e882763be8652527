/*
 * Builds one entry of the chat, a face beside a column with the name line and the spoken words.
 * The constructor mirrors the order and alignment for the player's own lines, and Saying picks the
 * ground behind the words by the same flag.
 */
using Canglan.Wire;

namespace Canglan.Game.Online;

/// <summary>One line of the chat: the player's own at the right. What people wrote is shown as plain characters.</summary>
public sealed class NetChatUI : Row
{
    const float Face = 78, Widest = 620;

    static readonly TextStyle header = TextStyle.Body with { Size = 20 }, account = header with { IsBold = true };

    public NetChatUI(ChatData data, bool isRight)
    {
        (Gap, Across, Along) = (16, Align.Start, isRight ? Align.End : Align.Start);
        // Without a sprite for the icon, the portrait of the local player's character stands in.
        // The chat can be shown while no game is loaded, hence the null check on GameData.I.
        var face = new FaceRing(Face, SpriteMgr.GetSprite(data.iconID) ?? CharacterPortraitResolver.ResolvePortrait(GameData.I?.playerCharacter));
        var hero = new Text($"{data.name}-", header) { Markup = false };
        var title = new Text(data.title, header) { Markup = false, Color = CharacterTypeMgr.Instance.GetColor(data.title) };
        var name = new Row().With(
            new Text("[", header), new Text(data.accountName, account) { Markup = false }, new Text("]", header));
        var words = new Column { Gap = 5, Across = isRight ? Align.End : Align.Start }.With(
            isRight ? new Row().With(hero, title, name) : new Row().With(name, hero, title),
            new Saying(data.content, isRight));
        this.With(isRight ? [words, face] : [face, words]);
    }

    sealed class Saying : Row
    {
        readonly SKColor ground;

        public Saying(string words, bool isOwn)
        {
            (Padding, ground) = ((16, 9), isOwn ? Palette.Malachite.Thin(0.16f) : SKColors.White.Thin(0.45f));
            var text = new Text(words, TextStyle.Body with { Size = 23 }) { Markup = false };
            // Measured first with far more room than a line needs. Short words keep their natural
            // width, and only a text wider than 620 is given a fixed one.
            if (text.Measure(new(10_000, 1000)).Width > Widest) text.Width = Widest;
            Add(text);
        }

        protected override void Draw(Painter painter) => painter.Fill(SKRect.Create(Size), ground);
    }
}

/*
 * Shows the secrets that a sect holds, grade by grade, and lets the player add or remove them and
 * change the sect's main style. Show stores the sect in current, and Refresh builds the storeys,
 * the points and the style from it. A storey's button leads through Offer to SectCellView, whose
 * pick comes back to Buy, while a card's button leads to Remove. SecretTier carries out the
 * changes; Refresh has to follow them, because the controls hold copies of the sect's data.
 */
namespace Canglan.Game.Factions;

/// <summary>The secrets of the player's sect in four storeys, to be read from the ground up, and its style.</summary>
public sealed class MiChuanWindow : WindowInstance<MiChuanWindow>
{
    readonly Column storeys = new() { Gap = 12, Grow = 1 };
    readonly Text miChuanPointLeft = new("", new(64, Palette.BurntInk, 1.2f) { IsBold = true });
    readonly Text sectWuGongText = new("", TextStyle.Title);
    readonly StyleRing sectWugong = new(210);
    Sect current = new();

    public MiChuanWindow()
    {
        exitButton = new CloseButton();
        this.With(new Backdrop("sect-gate", mist: 0.55f), new Sheet { Width = 1820, Height = 1008 }.With(
            new Row { Gap = 40, Across = Align.Stretch, Grow = 1 }.With(
                new Column { Grow = 1, Gap = 16 }.With(new Text("秘传", TextStyle.Title), storeys),
                new Column { Width = 260, Gap = 18, Across = Align.Centre, Padding = new(0, 90, 0, 0) }.With(
                    new Text("秘传点", TextStyle.Button.In(Palette.HeavyInk)), miChuanPointLeft, new Rule(),
                    new Text("门派主功", TextStyle.Button.In(Palette.HeavyInk)), sectWugong, sectWuGongText,
                    new PushButton("更换", () => SectWuGongSelect.I.Show(OnWuGongClick)), new Text($"{SecretTier.StylePrice}秘传点", TextStyle.Note))),
            exitButton));
    }

    public void Show(Sect sect)
    {
        current = sect;
        Refresh();
        Open();
    }

    /// <summary>
    /// The details of a card open in a window of their own, which must not outlast this one.
    /// </summary>
    protected override void WindowClose() => SectCellDetial.I.Close();

    void Refresh()
    {
        storeys.Clear();
        // The column fills from the top, so the tiers are reversed to put the first one at the
        // bottom.
        foreach (var tier in SecretTier.All.Reverse())
        {
            // Nothing stands above the first storey added, so four storeys get three rules.
            if (storeys.Children.Count > 0) storeys.Add(new Rule());
            storeys.Add(new Storey(current, tier, () => Offer(tier), id => Remove(tier, id)));
        }
        (miChuanPointLeft.Content, sectWuGongText.Content) = ($"{current.legacyPoint}", current.mainWuGong);
        sectWugong.Style = current.mainWuGong;
    }

    void Offer(SecretTier tier)
    {
        // Refusal is null when nothing stands in the way; otherwise its text is what the player is
        // told.
        if (tier.Refusal(current) is { } reason) WarningWindow.Tell(reason);
        else SectCellView.I.Show(tier.Grade, tier.Offers(current), perk => Buy(tier, perk));
    }

    /// <summary>
    /// Nothing is bought before the player confirms. If Buy returns false the list of offers stays
    /// open for another choice; after a purchase the storeys are rebuilt and the list closes.
    /// </summary>
    void Buy(SecretTier tier, SectCellData perk) =>
        WarningWindow.Confirm($"确定花费{perk.GetPrice()}秘传点将此词条添加进门派秘传", () =>
        {
            if (!tier.Buy(current, perk))
            {
                TellTooFewPoints();
                return;
            }
            Refresh();
            SectCellView.I.Close();
        }, "确定");

    void Remove(SecretTier tier, string id) => FuntionWindows.I.Show("你确定移除此词条吗", "此操作不可返回", () =>
    {
        tier.Remove(current, id);
        Refresh();
    });

    /// <summary>
    /// The style picked is applied only after a second question, and a false from ChangeStyle
    /// leaves the display as it was.
    /// </summary>
    void OnWuGongClick(string style) => WarningWindow.Confirm($"更换门派主功将花费{SecretTier.StylePrice}秘传点", () =>
    {
        if (SecretTier.ChangeStyle(current, style)) Refresh();
        else TellTooFewPoints();
    }, "确定");

    static void TellTooFewPoints() => WarningWindow.I.Show("提醒", SecretTier.TooFewPoints);

    /// <summary>The secrets of one grade, with the way to more of them.</summary>
    sealed class Storey : Row
    {
        const float CardsWidth = 1148, CardGap = 16, CardHeight = 156;

        public Storey(Sect sect, SecretTier tier, Action add, Action<string> remove)
        {
            (Gap, Height) = (30, 190);
            var (held, refusal) = (tier.Held(sect), tier.Refusal(sect));
            var grade = Localization.GetStr($"{tier.Grade}");
            // A full storey says so before anything else. One with room offers to add if there is
            // no refusal, and otherwise names the ground it lacks, which relies on Ground being
            // set in that case. A refusal only pales the button, so that a click can still reach
            // Offer and be told the reason.
            var word = held.Count >= tier.Most ? "已满" : refusal == null ? "添词条" : $"尚缺{tier.Ground!.Word}";
            var cards = new Row { Gap = CardGap, Along = Align.Centre, Width = CardsWidth };
            this.With(
                new Column { Width = 250, Gap = 6, Across = Align.Start }.With(
                    new Row { Gap = 14 }.With(
                        new Text(grade, TextStyle.Heading) { Color = ColorMgr.GetRarityColor(tier.Grade) },
                        new Text(tier.Word, TextStyle.Heading)),
                    new Text($"{held.Count}/{tier.Most}　{tier.Price}秘传点", TextStyle.Body),
                    new PushButton(word, add, TextStyle.Body)
                    {
                        Name = grade + word, Height = 46, Ink = refusal == null ? Palette.BurntInk : Palette.PaleInk,
                    }),
                cards);
            // The cards have one gap fewer than their number, so a gap is added to the total and
            // then taken off each share. Four places give 1164 / 4 - 16 = 275. One or two places
            // are measured as three, 1164 / 3 - 16 = 372, so that a card doesn't stretch across
            // the storey.
            var width = (CardsWidth + CardGap) / Math.Max(3, tier.Most) - CardGap;
            for (var i = 0; i < tier.Most; i++)
            {
                // Null beyond the last secret held, where an empty place fills the row up to
                // tier.Most.
                var id = held.ElementAtOrDefault(i);
                Control card = id == null ? new EmptyPlace() : new SectCellPart(id, "－", () => remove(id));
                (card.Width, card.Height) = (width, CardHeight);
                cards.Add(card);
            }
            // A single card of 372 in the middle leaves (1148 - 372) / 2 = 388 on each side,
            // enough for this text of 350. It ignores the layout so that the card stays centred.
            if (tier.Most == 1 && tier.LackOfGround(sect) is { } lack)
                cards.Add(new Text(lack.Replace(",需", "\n需"), TextStyle.Body.In(Palette.HeavyInk))
                {
                    IgnoresLayout = true, Right = 0, Width = 350,
                });
        }
    }
}

/*
 * Lists a person's npcMemories in a scroll beside the place where they stand, one row for each, in
 * the order in which the person keeps them. Show rebuilds the list for whoever is handed in and
 * opens the window last.
 */
namespace Canglan.Game.Interaction;

/// <summary>What somebody remembers of the player, the oldest first.</summary>
public sealed class CharacterExperienceWindow : WindowInstance<CharacterExperienceWindow>, IShowsPeople
{
    readonly MeetingPlace place = new(0, 1240);
    readonly ScrollSheet scroll = new() { Left = 742, Top = 96, Width = 1048, Height = 886 };
    readonly ScrollArea listRoot = new();
    readonly Text emptyText = new("暂无经历", TextStyle.Lead.In(Palette.HeavyInk));

    public CharacterExperienceWindow()
    {
        exitButton = new CloseButton { Right = 40, Top = 30, HasGround = true };
        listRoot.Fill();
        this.With(place, new Panel { Width = 1920, Height = 1080 }.With(
            scroll.With(new Panel { Grow = 1 }.With(listRoot, emptyText)), exitButton));
    }

    public void Show(CharacterBehavior person)
    {
        place.Show(person);
        scroll.Title = $"{person.GetName()}的经历";
        listRoot.Clear();
        foreach (var memory in person.character.npcMemories) listRoot.Add(new CharacterExperienceItem(MemoryText.FormatRecord(memory)));
        // Shares its panel with the list, so it may only be seen when there are no rows.
        emptyText.SetActive(person.character.npcMemories.Count == 0);
        // The list is reused, and would otherwise keep the position of the last reader.
        listRoot.ScrollTo(0);
        Open();
    }
}

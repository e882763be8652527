/*
 * Pairs the numbers carried by sect parts and items with the description beside them, and fails
 * when a nonzero number is missing from its text. Sect parts are read by reflection over the
 * fields that their own class declares, items by two named fields, and both lists go through
 * Shown.
 */
using System.Reflection;
using Canglan.Game.Factions;
using Canglan.Game.Items;

namespace Canglan.Game.Tests;

/// <summary>Where a description repeats the numbers of its row, it has to tell the truth.</summary>
public class ContentNumbers : GameTest
{
    [Fact]
    public void DescriptionsTellWhatThingsDo()
    {
        var secrets = Host.Content.Assets<SectCellData>("SectPart").SelectMany(secret => secret.GetType()
            .GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Select(field => (secret.id, secret.des, Number: Shown(field.GetValue(secret)))));
        var items = Host.Content.Read<ItemJsonCollection>("ItemsJson/Items").items.SelectMany(item => new[]
        {
            (item.itemID, item.des, Number: Shown(item.liLianAmount)), (item.itemID, item.des, Number: Shown(item.healAmount)),
        });

        Assert.DoesNotContain(secrets.Concat(items), row => row.Number != "" && !row.des.Contains(row.Number));

        // Whole numbers are looked for as they are, fractions as rounded percentages without a
        // sign, so -0.25f becomes "25%". Zero, null and other types give an empty text, which the
        // assertion passes over.
        static string Shown(object? value) => value switch
        {
            int amount and not 0 => $"{amount}",
            float share and not 0 => $"{MathF.Round(100 * MathF.Abs(share))}%",
            _ => "",
        };
    }
}

namespace Canglan.Game.Foundation;

/// <summary>A record with a text of its own for one cell of a table.</summary>
public interface IToExcel
{
    string ToExcel();
}

/// <summary>Lists as one line of a table. Nothing is quoted, so a comma in a text begins a new cell.</summary>
public static class ExcelHelper
{
    public static string ToExcel(IEnumerable<string?> texts) => string.Join(',', texts);

    public static string ToExcel(IEnumerable<IToExcel> records) => ToExcel(records.Select(record => record.ToExcel()));

    public static string EnumToExcel<T>(IEnumerable<T> values) where T : struct, Enum => string.Join(',', values);
}

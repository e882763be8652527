namespace Canglan.Wire;

/// <summary>One row of the server's tables. What kind it is, is only a list of fields.</summary>
public abstract class DataRow
{
    readonly Dictionary<MccldbHashProto, RowField> fields = [];

    /// The fields of a class exist before the constructor of its base runs.
    protected DataRow()
    {
        foreach (var field in GetType().GetFields().Select(field => field.GetValue(this)).OfType<RowField>())
        {
            field.Row = this;
            fields.Add(field.Id, field);
        }
    }

    public int Id { get; set; }

    /// <summary>Where changes are pushed to: whoever the row came from.</summary>
    public IRowClient? Client { get; set; }

    /// <summary>Called after every change, with the field and its new value.</summary>
    public Action<MccldbHashProto, object?>? OnValueChanged { get; set; }

    /// <summary>A value from the other side. One that doesn't fit does nothing.</summary>
    public void Receive(MccldbHashProto id, object? value) => fields.GetValueOrDefault(id)?.Receive(value);
}

/// <summary>Carries changed fields to the other side.</summary>
public interface IRowClient
{
    void Push(MccldbHashProto id, params object?[] parm);
}

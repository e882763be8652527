namespace Canglan.Wire;

/// <summary>Whether the other side hears of a change, and of which row.</summary>
public enum Sync { None, Value, ValueWithId }

public abstract class RowField(MccldbHashProto id)
{
    public MccldbHashProto Id => id;

    internal DataRow Row { get; set; } = null!;

    internal abstract void Receive(object? value);
}

/// <summary>One value of a row. A change can be pushed; the same value again is none.</summary>
public sealed class RowField<T>(MccldbHashProto id) : RowField(id)
{
    public T? Value { get; private set; }

    public void Set(T? value, Sync sync = Sync.None)
    {
        if (EqualityComparer<T>.Default.Equals(value, Value)) return;
        Value = value;
        if (sync == Sync.Value) Row.Client?.Push(Id, value);
        else if (sync == Sync.ValueWithId) Row.Client?.Push(Id, Row.Id, value);
        Row.OnValueChanged?.Invoke(Id, value);
    }

    internal override void Receive(object? value)
    {
        if (value is T or null && (value != null || default(T) == null)) Set((T?)value);
    }
}

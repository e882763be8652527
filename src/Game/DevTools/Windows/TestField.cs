/*
 * Makes one row for a field of TestMgr: its label and an editor that suits its attributes and
 * type. Editors read and write the field by reflection through Value, so there is no separate copy
 * to save.
 */
using System.ComponentModel;
using System.Reflection;

namespace Canglan.Game.DevTools;

/// <summary>A setting of the test console, or something that it only shows.</summary>
public sealed class TestField : Row
{
    readonly TestMgr console;
    readonly FieldInfo setting;

    public TestField(TestMgr console, FieldInfo setting)
    {
        (this.console, this.setting, Gap) = (console, setting, 20);
        // The DisplayOnly text wins over the description, and the bare field name is the last
        // resort.
        var label = setting.GetCustomAttribute<DisplayOnly>()?.text
            ?? setting.GetCustomAttribute<DescriptionAttribute>()?.Description ?? setting.Name;
        var editor = Editor();
        editor.Name = label;
        this.With(new Text(label, TextStyle.Body) { Grow = 1 }, editor);
    }

    object Value
    {
        get => setting.GetValue(console)!;
        set
        {
            setting.SetValue(console, value);
            // Runs after each edit, whichever field changed, so the setter need not know which one
            // matters to the log.
            console.SyncMingBuChanceLog();
        }
    }

    Control Editor()
    {
        // The attributes are tested before the type: shown months and chosen positions are ints
        // too and would otherwise end up as number fields.
        if (setting.IsDefined(typeof(DisplayOnly))) return new Shown(() => $"{Value}");
        if (setting.GetCustomAttribute<ChosenFrom>() is { Options: var source })
            return new TestChoice(typeof(TestMgr).GetMethod(source)!.CreateDelegate<Func<(string, int)[]>>(console), () => (int)Value, Choose);
        // The position of a name serves as its value, so the enum's values must run 0, 1, 2 and so
        // on.
        if (Value is Enum) return new TestChoice(
            () => [.. Enum.GetNames(setting.FieldType).Select((name, index) => (name, index))], () => Convert.ToInt32(Value), Choose);
        if (Value is bool isOn)
        {
            var toggle = new Toggle(isOn);
            toggle.Changed += on => Value = on;
            return toggle;
        }
        var number = new TextInput($"{Value}") { Width = 160 };
        // Stored at each change of the text; an empty or unreadable entry becomes 0.
        number.Changed += text => Value = int.TryParse(text, out var typed) ? typed : 0;
        return number;
    }

    /// <summary>
    /// Turns the picked number back into the enum's own type; an int such as selectedFamilyIndex is
    /// stored as it is.
    /// </summary>
    void Choose(int value) => Value = setting.FieldType.IsEnum ? Enum.ToObject(setting.FieldType, value) : value;

    /// <summary>Follows what the commands change.</summary>
    sealed class Shown(Func<string> value) : Text(value(), TextStyle.Lead)
    {
        protected override void Update() => Content = value();
    }
}

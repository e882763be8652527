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
            console.SyncMingBuChanceLog();
        }
    }

    Control Editor()
    {
        if (setting.IsDefined(typeof(DisplayOnly))) return new Text($"{Value}", TextStyle.Lead);
        if (setting.GetCustomAttribute<ChosenFrom>() is { Options: var source })
            return Choice(typeof(TestMgr).GetMethod(source)!.CreateDelegate<Func<string[]>>(console), index => index);
        if (Value is Enum) return Choice(() => Enum.GetNames(setting.FieldType), index => Enum.ToObject(setting.FieldType, index));
        if (Value is bool isOn)
        {
            var toggle = new Toggle(isOn);
            toggle.Changed += on => Value = on;
            return toggle;
        }
        var number = new TextInput($"{Value}") { Width = 160 };
        number.Changed += text => Value = int.TryParse(text, out var typed) ? typed : 0;
        return number;
    }

    /// <summary>A button that drops down all there is to choose from.</summary>
    PushButton Choice(Func<string[]> options, Func<int, object> valueOf)
    {
        var button = new PushButton(Chosen());
        button.Clicked += () =>
        {
            var place = button.ScreenBounds();
            GeneralMenu.CreateMenu(
                new(new(place.Right, place.Bottom), GeneralMenu.PiovtDir.LeftUnder, TestConsole.I), null,
                [.. options().Select((title, index) => new GeneralMenu.Content(title, () => true, () =>
                {
                    Value = valueOf(index);
                    button.Text = Chosen();
                }))]);
        };
        return button;

        string Chosen() => options().ElementAtOrDefault(Convert.ToInt32(Value)) ?? "未选择";
    }
}

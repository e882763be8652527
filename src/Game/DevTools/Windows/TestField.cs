using System.ComponentModel;
using System.Reflection;

namespace Canglan.Game.DevTools;

/// <summary>A setting of the test console, or something that it only shows.</summary>
public sealed class TestField : Row
{
    public TestField(TestMgr console, FieldInfo field)
    {
        Gap = 20;
        var label = field.GetCustomAttribute<DisplayOnly>()?.text ?? field.GetCustomAttribute<DescriptionAttribute>()?.Description ?? field.Name;
        var editor = Editor();
        editor.Name = label;
        this.With(new Text(label, TextStyle.Body) { Grow = 1 }, editor);

        Control Editor()
        {
            var value = field.GetValue(console)!;
            if (field.IsDefined(typeof(DisplayOnly))) return new Text($"{value}", TextStyle.Lead);
            if (field.GetCustomAttribute<ChosenFrom>() is { Options: var source })
            {
                var options = typeof(TestMgr).GetMethod(source)!.CreateDelegate<Func<string[]>>(console);
                var option = new PushButton();
                Choose((int)value);
                option.Clicked += () => Choose((int)field.GetValue(console)! + 1);
                return option;

                void Choose(int index)
                {
                    var all = options();
                    Set(index < all.Length ? index : -1);
                    option.Text = index >= 0 && index < all.Length ? all[index] : "未选择";
                }
            }
            if (value is bool isOn)
            {
                var toggle = new Toggle(isOn);
                toggle.Changed += on => Set(on);
                return toggle;
            }
            if (value is Enum)
            {
                var choice = new PushButton($"{value}");
                choice.Clicked += () =>
                {
                    var all = Enum.GetValues(field.FieldType);
                    Set(all.GetValue((Array.IndexOf(all, field.GetValue(console)) + 1) % all.Length)!);
                    choice.Text = $"{field.GetValue(console)}";
                };
                return choice;
            }
            var number = new TextInput($"{value}") { Width = 160 };
            number.Changed += text => Set(int.TryParse(text, out var typed) ? typed : 0);
            return number;
        }

        void Set(object value)
        {
            field.SetValue(console, value);
            console.SyncMingBuChanceLog();
        }
    }
}

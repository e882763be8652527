using System.Reflection;

namespace Canglan.Game.DevTools;

/// <summary>The button of a command, and a field beside it for the number that the command wants.</summary>
public sealed class TestCommand : Row
{
    public TestCommand(TestMgr console, MethodInfo command)
    {
        Gap = 14;
        var title = command.GetCustomAttribute<AdmBtn>()!.Title;
        if (command.GetParameters() is [{ Name: var name }])
        {
            var argument = new TextInput(placeholder: name!) { Width = 120 };
            var run = command.CreateDelegate<Action<int>>(console);
            this.With(new PushButton(title, () => run(int.TryParse(argument.Content, out var number) ? number : 0)), argument);
        }
        else Add(new PushButton(title, command.CreateDelegate<Action>(console)));
    }
}

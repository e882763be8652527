/*
 * Builds one row of the console from a method of TestMgr, reading its title from AdmBtn and its
 * input from the parameter list.
 */
using System.Reflection;

namespace Canglan.Game.DevTools;

/// <summary>The button of a command, and a field beside it for what the command wants.</summary>
public sealed class TestCommand : Row
{
    public TestCommand(TestMgr console, MethodInfo command)
    {
        Gap = 14;
        var title = command.GetCustomAttribute<AdmBtn>()!.Title;
        // Matches exactly one parameter, whose name becomes the placeholder. Other commands must
        // take none, or creating the Action fails.
        if (command.GetParameters() is [{ Name: var name, ParameterType: var type }])
        {
            var argument = new TextInput(placeholder: name!) { Width = 130 };
            // The text is read at the click. A parameter that is not a string is given an int, and
            // "abc" or an empty field becomes 0.
            Action<string> run = type == typeof(string)
                ? command.CreateDelegate<Action<string>>(console)
                : text => command.Invoke(console, [int.TryParse(text, out var number) ? number : 0]);
            this.With(new PushButton(title, () => run(argument.Content)), argument);
        }
        else Add(new PushButton(title, command.CreateDelegate<Action>(console)));
    }
}

namespace Canglan.Stage.Input;

/// <summary>Takes typed text while it has the focus. The system's input method opens beside <see cref="Caret"/>.</summary>
public interface ITextTarget
{
    SKRect Caret { get; }

    void Type(string text);

    void OnFocus(bool focused);
}

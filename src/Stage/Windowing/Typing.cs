using SDL;
using static SDL.SDL3;

namespace Canglan.Stage.Windowing;

/// <summary>
/// Lets the system's input method in while a text field has the focus, and only then: at other times it would swallow shortcuts.
/// </summary>
sealed unsafe class Typing(SDL_Window* window)
{
    SKRectI caret;

    /// <summary>While syllables are being turned into characters, the keys belong to the input method.</summary>
    public bool IsComposing { get; set; }

    /// <param name="target">The text field with the focus.</param>
    /// <param name="scale">Window coordinates in one logical unit.</param>
    public void Follow(ITextTarget? target, float scale)
    {
        if (target == null)
        {
            if (SDL_TextInputActive(window)) SDL_StopTextInput(window);
            IsComposing = false;
            return;
        }
        var place = target.Caret;
        var current = SKRectI.Round(new(place.Left * scale, place.Top * scale, place.Right * scale, place.Bottom * scale));
        if (current != caret)
        {
            caret = current;
            var area = new SDL_Rect { x = caret.Left, y = caret.Top, w = caret.Width, h = caret.Height };
            SDL_SetTextInputArea(window, &area, 0);
        }
        if (!SDL_TextInputActive(window)) SDL_StartTextInput(window);
    }
}

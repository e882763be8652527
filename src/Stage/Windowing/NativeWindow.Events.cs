/*
 * Empties SDL's event queue at the start of each pass of Run, before the frame, and hands what it
 * finds to the host's input. Mouse positions are divided by Scale to become logical units. Window
 * commands such as closing and full screen are dealt with here.
 */
using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL3;

namespace Canglan.Stage.Windowing;

public sealed unsafe partial class NativeWindow
{
    /// <summary>After a click or a pressed key the game answers first: the next one is meant for what the player sees then.</summary>
    void HandleEvents()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
        {
            stillness.End();
            // An event whose handling throws is reported and counts as handled, so the loop and
            // the check below go on.
            try { Handle(e); }
            catch (Exception exception) { host.Loop.Report(exception); }
            // What is still queued waits for the next pass. Repeats of a held key don't stop the
            // loop, so they can't pile up one per frame.
            if (e.Type == SDL_EVENT_MOUSE_BUTTON_UP || (e.Type == SDL_EVENT_KEY_DOWN && !e.key.repeat)) break;
        }
    }

    void Handle(SDL_Event e)
    {
        var input = host.Input;
        switch (e.Type)
        {
            case SDL_EVENT_QUIT:
                host.Closing();
                // Closing may leave the game running, and then the player has to see the window.
                if (!host.IsQuitting) ComeForward();
                break;
            case SDL_EVENT_MOUSE_MOTION:
                input.Move(new(e.motion.x / Scale, e.motion.y / Scale));
                break;
            case SDL_EVENT_WINDOW_MOUSE_LEAVE:
                // A point outside the picture, so that the pointer rests on nothing in it.
                input.Move(new(-1, -1));
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN when ButtonOf(e) is var button and not PointerButton.None:
                // The move comes first, so that the press lands where the click was, even without
                // a motion event before it.
                input.Move(new(e.button.x / Scale, e.button.y / Scale));
                input.Press(button, e.button.clicks);
                break;
            case SDL_EVENT_MOUSE_BUTTON_UP when ButtonOf(e) is var button and not PointerButton.None:
                input.Release(button);
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                input.Turn(e.wheel.y);
                break;
            // While composing, a key press matches no case and is dropped; releases still get
            // through.
            case SDL_EVENT_KEY_DOWN when !typing.IsComposing:
                PressKey(Keys.Read(e.key));
                break;
            case SDL_EVENT_KEY_UP:
                input.ReleaseKey(Keys.Read(e.key).Key);
                break;
            case SDL_EVENT_TEXT_EDITING:
                // An empty text means that the composition is over, and keys count again.
                typing.IsComposing = e.edit.GetText() is { Length: > 0 };
                break;
            case SDL_EVENT_TEXT_INPUT when e.text.GetText() is { } text:
                input.Type(text);
                break;
        }
    }

    /// <summary>A window can be closed from afar, and what the game has to say to that must be seen.</summary>
    void ComeForward()
    {
        if (IsHidden) SDL_RestoreWindow(window);
        SDL_RaiseWindow(window);
    }

    void PressKey(KeyEvent key)
    {
        if (key is { Key: Key.F11 } or { Key: Key.Enter, Alt: true })
        {
            // A repeat is swallowed too, or holding the key would switch back and forth.
            if (!key.IsRepeat) SDL_SetWindowFullscreen(window, !Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN));
        }
        else if (key.Key != Key.None) host.Input.PressKey(key);
    }

    static PointerButton ButtonOf(SDL_Event e) => e.button.Button switch
    {
        SDLButton.SDL_BUTTON_LEFT => PointerButton.Left,
        SDLButton.SDL_BUTTON_MIDDLE => PointerButton.Middle,
        SDLButton.SDL_BUTTON_RIGHT => PointerButton.Right,
        _ => PointerButton.None,
    };
}

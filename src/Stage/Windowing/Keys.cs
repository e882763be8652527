/*
 * Turns an SDL key press into the game's KeyEvent. Read takes the modifiers and the repeat flag
 * from the event and leaves the key itself to Find, which computes letters, digits and F1 to F12
 * and looks up the rest in a table.
 */
using SDL;
using static SDL.SDL_Keycode;

namespace Canglan.Stage.Windowing;

/// <summary>The keys that the game knows, by what is printed on them in the player's own layout.</summary>
static class Keys
{
    static readonly Dictionary<SDL_Keycode, Key> known = new()
    {
        [SDLK_ESCAPE] = Key.Escape, [SDLK_RETURN] = Key.Enter, [SDLK_KP_ENTER] = Key.Enter, [SDLK_SPACE] = Key.Space,
        [SDLK_TAB] = Key.Tab, [SDLK_BACKSPACE] = Key.Backspace, [SDLK_DELETE] = Key.Delete,
        [SDLK_LEFT] = Key.Left, [SDLK_RIGHT] = Key.Right, [SDLK_UP] = Key.Up, [SDLK_DOWN] = Key.Down,
        [SDLK_HOME] = Key.Home, [SDLK_END] = Key.End, [SDLK_PAGEUP] = Key.PageUp, [SDLK_PAGEDOWN] = Key.PageDown,
    };

    public static KeyEvent Read(SDL_KeyboardEvent pressed)
    {
        return new(Find(pressed.key), Holds(SDL_Keymod.SDL_KMOD_CTRL),
            Holds(SDL_Keymod.SDL_KMOD_SHIFT), Holds(SDL_Keymod.SDL_KMOD_ALT), pressed.repeat);

        bool Holds(SDL_Keymod modifier) => (pressed.mod & modifier) != 0;
    }

    /// <summary>
    /// Each range relies on Key listing its members in SDL's order without gaps: SDLK_C lies 2
    /// after SDLK_A and so gives Key.A + 2. A code in no range and not in the table gives Key's
    /// default value.
    /// </summary>
    static Key Find(SDL_Keycode code) => code switch
    {
        >= SDLK_A and <= SDLK_Z => Key.A + (int)(code - SDLK_A),
        >= SDLK_0 and <= SDLK_9 => Key.D0 + (int)(code - SDLK_0),
        >= SDLK_F1 and <= SDLK_F12 => Key.F1 + (int)(code - SDLK_F1),
        _ => known.GetValueOrDefault(code),
    };
}

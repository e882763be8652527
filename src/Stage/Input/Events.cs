namespace Canglan.Stage.Input;

public enum PointerButton { None, Left, Middle, Right }

/// <summary>A move, press, release or turn of the wheel, at a point of the logical screen.</summary>
public readonly record struct PointerEvent(
    SKPoint Position, PointerButton Button = PointerButton.None, float Wheel = 0, int Clicks = 1);

public enum Key
{
    None, Escape, Enter, Space, Tab, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    D0, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
}

/// <param name="IsRepeat">The key is still held down since an earlier press.</param>
public readonly record struct KeyEvent(
    Key Key, bool Control = false, bool Shift = false, bool Alt = false, bool IsRepeat = false);

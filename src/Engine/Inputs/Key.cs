/*
 * Numbers the keys and mouse buttons, and so the slots in which InputState keeps what is held.
 * Names without a number count on from the one before, so a name put in the middle of a run shifts
 * those after it.
 */
namespace Engine.Inputs;

/// <summary>Keys of the keyboard and buttons of the mouse. The numbers are those of the window's keyboard.</summary>
public enum Key
{
    None = 0,
    MouseLeft = 1, MouseRight, MouseMiddle, MouseBack, MouseForward,
    Space = 32,
    Apostrophe = 39,
    Comma = 44, Minus, Period, Slash,
    Digit0 = 48, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9,
    Semicolon = 59,
    Equal = 61,
    /// <summary>
    /// The same numbers as the capital letters in ASCII.
    /// </summary>
    A = 65, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    LeftBracket = 91, Backslash, RightBracket,
    Grave = 96,
    Escape = 256, Enter, Tab, Backspace, Insert, Delete, Right, Left, Down, Up, PageUp, PageDown, Home, End,
    CapsLock = 280, ScrollLock, NumLock, PrintScreen, Pause,
    F1 = 290, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    Keypad0 = 320, Keypad1, Keypad2, Keypad3, Keypad4, Keypad5, Keypad6, Keypad7, Keypad8, Keypad9,
    KeypadDecimal, KeypadDivide, KeypadMultiply, KeypadSubtract, KeypadAdd, KeypadEnter, KeypadEqual,
    /// <summary>
    /// RightSuper comes to 347, and InputState sizes its array from it; a key with a higher number
    /// would fall outside.
    /// </summary>
    LeftShift = 340, LeftControl, LeftAlt, LeftSuper, RightShift, RightControl, RightAlt, RightSuper,
}

namespace App.Core;

/// <summary>
/// While its screen covers the game, only the arrows get through to it, which leaf through the guide. Or whoever is impatient would
/// walk off, or press something that he doesn't see yet.
/// </summary>
public sealed class KeysUnderCover : Component
{
    static readonly Key[] pressing = [Key.Enter, Key.KeypadEnter, Key.Space, Key.E, Key.Escape], leafing = [Key.Left, Key.Right];

    KeysHeldBack? keys;

    protected override void OnEnabled() => keys = KeysHeldBack.Begin(pressing, leafing);

    protected override void OnDisabled()
    {
        keys?.End();
        keys = null;
    }
}

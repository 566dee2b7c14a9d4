/*
 * Ties the game's named buttons to keys and mouse buttons, in one table that Apply copies into
 * InputMap.
 */
namespace Content.Controls;

/// <summary>Which keys stand behind the game's named buttons.</summary>
static class KeyMap
{
    /// <summary>
    /// Some keys serve several buttons: E stands behind three, Space and R behind two each. One
    /// press therefore counts for all of them, and the situation has to decide.
    /// </summary>
    static readonly Dictionary<string, Key[]> Buttons = new()
    {
        ["Fire1"] = [Key.MouseLeft],
        ["Fire2"] = [Key.MouseRight],
        ["Jump"] = [Key.Space],
        ["RunFast"] = [Key.LeftShift, Key.RightShift],
        ["Grenade"] = [Key.G],
        ["SwitchGrenade"] = [Key.H],
        ["SwitchWeapon"] = [Key.Tab],
        ["Rope"] = [Key.Q],
        ["Fly"] = [Key.F],
        ["FlyUp"] = [Key.Space],
        ["FlyDown"] = [Key.C],
        ["Vehicle"] = [Key.E],
        ["GarageDoors"] = [Key.E],
        ["StartShoping"] = [Key.E],
        ["LiftContainer"] = [Key.R],
        ["DumpStart"] = [Key.R],
        ["DumpEnd"] = [Key.T],
        ["PitchforkUp"] = [Key.PageUp],
        ["PitchforkDown"] = [Key.PageDown],
        ["SwitchCamera"] = [Key.V],
        ["Map"] = [Key.M],
        ["Pause"] = [Key.Escape, Key.P],
    };

    /// <summary>
    /// Sets entries by name, leaving names outside the table alone.
    /// </summary>
    public static void Apply()
    {
        foreach (var (name, keys) in Buttons)
            InputMap.Buttons[name] = keys;
    }
}

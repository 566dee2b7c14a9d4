namespace App.Core;

/// <summary>
/// Who wakes before whom when a scene begins, and goes before him in each frame, for <see cref="CreationOrderAttribute"/>. Everything else
/// is 0.
/// </summary>
public static class WakeOrder
{
    /// <summary>Picks the edition for the installed app.</summary>
    public const int App = -500;
    public const int Edition = -400;

    /// <summary>Others take things out of pools while they wake.</summary>
    public const int Pools = -350;
    public const int Saves = -300;
    /// <summary>Before everybody who asks them what is pressed.</summary>
    public const int Controls = -250;
    public const int Hero = -200;

    /// <summary>Sets down who has just come in: after the places where one can arrive, before cameras look for him.</summary>
    public const int Arrivals = 50;
    public const int Cameras = 100;
    public const int Screens = 200;
}

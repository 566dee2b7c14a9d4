namespace App.Util;

/// <summary>Does nothing; here developers try out what the clocks of the game do.</summary>
public sealed class DebugTimeManager : Component;

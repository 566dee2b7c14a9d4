using System.Reflection;

namespace App.Core;

/// <summary>Tells which of the game's apps is running.</summary>
public static class InstalledApp
{
    /// <summary>The name of the program, unless whoever starts the game says otherwise.</summary>
    public static string Identifier { get; set; } = Assembly.GetEntryAssembly()?.GetName().Name ?? "";
}

namespace App.Core;

/// <summary>Where to look when something is shown or hidden and nobody knows by whom: silent until a developer fills it in.</summary>
public static class Dbg
{
    public static void LogActive(Transform transform, string message) { }

    public static void LogActive(Transform transform, Transform transform2, string message) { }
}

using System.Diagnostics.CodeAnalysis;

namespace Engine.Scenes;

/// <summary>The one way to ask for an engine object that may be missing: a destroyed one counts as missing.</summary>
public static class Existence
{
    public static bool Exists([NotNullWhen(true)] this IEngineObject? self) => self is not null && !self.IsDestroyed;

    /// <summary>Turns a destroyed object into null, so that <c>?.</c> and <c>??</c> can be used on the answer.</summary>
    public static T? OrNull<T>(this T? self) where T : class, IEngineObject => self.Exists() ? self : null;
}

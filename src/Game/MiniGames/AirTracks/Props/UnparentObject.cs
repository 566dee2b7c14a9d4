namespace App.AirTracks;

/// <summary>Stands in a scene below what it belongs to, and beside it when play begins.</summary>
public sealed class UnparentObject : Component
{
    protected override void OnCreated() => Object.SetParent(Object.Parent.OrNull()?.Parent);
}

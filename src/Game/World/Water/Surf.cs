namespace App.Util;

/// <summary>Waves break all along a straight shore from west to east: one hears those that are nearest.</summary>
public sealed class Surf : Component
{
    protected override void OnLateFrame()
    {
        if (ServiceLocator.GetCamera().OrNull() is { } ear)
            Transform.Position = Transform.Position with { X = ear.Transform.Position.X };
    }
}

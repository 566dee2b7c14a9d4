namespace App.Scenery;

/// <summary>Stays upright however its parent turns.</summary>
public sealed class Hanging : Component
{
    protected override void OnLateFrame() => Transform.Rotation = Quaternion.Identity;
}

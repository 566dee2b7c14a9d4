namespace App.Scenery;

/// <summary>
/// Mirrors that hang side by side and look towards their own -z. A camera in the place where the player's eye would be behind the wall
/// looks straight out through them; as the wall is parallel to its picture, each mirror only has to show the right part of it.
/// </summary>
[CreationOrder(WakeOrder.Cameras + 1)]
public sealed class MirrorRow : Component
{
    /// <summary>Of the area that holds them all, in metres.</summary>
    public float halfWidth, halfHeight;

    /// <summary>Nearer to the wall than this, the picture would have to be endlessly wide.</summary>
    const float Nearest = 0.25f;

    Camera eye = null!;
    MeshRenderer glass = null!;

    protected override void OnCreated()
    {
        (eye, glass) = (FindBelow<Camera>()!, Find<MeshRenderer>()!);
        eye.Enabled = false;
    }

    protected override void OnLateFrame()
    {
        var viewer = Camera.Main;
        // Before the eye has seen anything, its picture is black.
        if (eye.Enabled && glass.material.texture is null)
            (glass.material.texture, glass.material.color) = (eye.target, Color.White);
        eye.Enabled = viewer.Exists() && glass.IsVisible;
        if (!eye.Enabled)
            return;
        var turn = Transform.Rotation;
        var away = Vector3.Transform(viewer!.Transform.Position - Transform.Position, Quaternion.Conjugate(turn));
        var distance = MathF.Max(Nearest, -away.Z);
        eye.Transform.SetPose(Transform.Position + Vector3.Transform(away with { Z = distance }, turn), turn * Maths.Euler(0, 180));

        var height = MathF.Max(MathF.Abs(away.Y) + halfHeight, (MathF.Abs(away.X) + halfWidth) / eye.Aspect);
        // Just past the glass: the mirrors must not see themselves, or they would never count as out of view.
        eye.nearClip = distance + 0.02f;
        eye.fieldOfView = 2 * MathF.Atan(height / distance) * Maths.RadiansToDegrees;

        var perMetre = new Vector2(-1 / (height * eye.Aspect), -1 / height) / 2;
        glass.material.textureScale = perMetre;
        glass.material.textureOffset = new Vector2(0.5f) - new Vector2(away.X, away.Y) * perMetre;
    }
}

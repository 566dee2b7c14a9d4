namespace App.Houses;

/// <summary>Where the hero's feet are while he sits, lies or eats, and which way he looks.</summary>
public sealed class RestPosition : Component
{
    public RestType type;

    public Vector3 Position => Transform.Position;

    public Quaternion Rotation => Transform.Rotation;
}

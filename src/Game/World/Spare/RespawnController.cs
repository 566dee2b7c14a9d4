using System.Drawing;

namespace App.Util;

/// <summary>Drops its object from somewhere above, again and again: whenever it lands.</summary>
public sealed class RespawnController : Component
{
    /// <summary>World height, in metres.</summary>
    public float StartingMinHeight = 20, StartingMaxHeight = 40;

    /// <summary>On the ground: x, and z as its y.</summary>
    public RectangleF StartingRange = new(-5, -5, 10, 10);

    /// <summary>Where it has landed.</summary>
    public Collider? RespawnCollider;

    protected override void OnFirstFrame() => Respawn();

    protected override void OnCollisionEnter(Collision collision)
    {
        if (collision.Other == RespawnCollider)
            Respawn();
    }

    void Respawn() => Transform.Position = new(
        Chance.Range(StartingRange.Left, StartingRange.Right),
        Chance.Range(StartingMinHeight, StartingMaxHeight),
        Chance.Range(StartingRange.Top, StartingRange.Bottom));
}

namespace App.Weapons;

/// <summary>An empty case that flies out of a gun. It is too small to be worth a body: it falls by itself and bounces once.</summary>
public sealed class ShellCase : Component
{
    const float Gravity = 9.81f;

    /// <summary>Shares of its speed that the ground leaves it, upwards and ahead, and the slowest fall that throws it up again.</summary>
    const float Bounce = 0.3f, Slide = 0.5f, SlowestBounce = 1;

    /// <summary>Degrees a second, and metres a second by which no two fly alike.</summary>
    const float Spin = 900, Scatter = 0.3f;

    /// <summary>Metres down to where it finds ground, and of its own thickness there.</summary>
    const float Deepest = 4, Thickness = 0.01f;

    /// <summary>Metres a second along its forward axis, as it leaves.</summary>
    public FloatRange speed = new(1.8f, 2.8f);

    Vector3 velocity;
    float ground;

    /// <param name="out">Where the gun throws it.</param>
    public void Fly(Vector3 @out)
    {
        velocity = @out * speed.GetRandomValue() + Chance.OnSphere() * Scatter;
        ground = PhysicsQuery.Ray(Transform.Position, -Vector3.UnitY, out var hit, Deepest, triggers: Triggers.Ignore)
            ? hit.Point.Y + Thickness : float.MinValue;
    }

    protected override void OnFrame()
    {
        if (velocity == Vector3.Zero)
            return;
        velocity.Y -= Gravity * Time.Delta;
        var place = Transform.Position + velocity * Time.Delta;
        if (place.Y < ground)
        {
            place.Y = ground;
            velocity = velocity.Y < -SlowestBounce ? velocity * new Vector3(Slide, -Bounce, Slide) : Vector3.Zero;
        }
        Transform.SetPose(place, velocity == Vector3.Zero ? Transform.Rotation : Transform.Rotation * Maths.Euler(Spin * Time.Delta, 0));
    }
}

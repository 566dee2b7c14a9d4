namespace App.Weapons;

/// <summary>An empty case that flies out of a gun. It is too small to be worth a body: it falls by itself and bounces once.</summary>
public sealed class ShellCase : Component
{
    const float Gravity = 9.81f, Bounce = 0.3f, Spin = 900;

    /// <summary>Metres a second along its forward axis, as it leaves.</summary>
    public FloatRange speed = new(1.8f, 2.8f);

    Vector3 velocity;
    float ground;

    /// <param name="out">Where the gun throws it.</param>
    public void Fly(Vector3 @out)
    {
        velocity = @out * speed.GetRandomValue() + Chance.OnSphere() * 0.3f;
        ground = PhysicsQuery.Ray(Transform.Position, -Vector3.UnitY, out var hit, 4, triggers: Triggers.Ignore)
            ? hit.Point.Y + 0.01f : float.MinValue;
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
            velocity = velocity.Y < -1 ? velocity * new Vector3(0.5f, -Bounce, 0.5f) : Vector3.Zero;
        }
        Transform.SetPose(place, velocity == Vector3.Zero ? Transform.Rotation : Transform.Rotation * Maths.Euler(Spin * Time.Delta, 0));
    }
}

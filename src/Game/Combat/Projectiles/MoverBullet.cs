namespace App.Weapons;

/// <summary>Flies straight on, or as the force of its shot carries it.</summary>
public sealed class MoverBullet : WeaponBase
{
    /// <summary>Seconds.</summary>
    public int Lifetime;

    /// <summary>Metres a second: at first, and at most.</summary>
    public float Speed = 80, SpeedMax = 80;

    /// <summary>What it gains in a second.</summary>
    public float SpeedMult = 1;

    float speed;
    bool isNew;

    protected override void OnEnabled() => (speed, isNew) = (Speed, true);

    protected override void OnFrame()
    {
        if (isNew)
            Object.Release(Lifetime);
        isNew = false;
    }

    protected override void OnPhysicsStep()
    {
        if (!TryFind(out Body? body))
            return;
        if (!RigidbodyProjectile)
            body.Velocity = Transform.Forward * speed;
        else if (body.Velocity != Vector3.Zero)
            Transform.Forward = body.Velocity;
        if (speed < SpeedMax)
            speed += SpeedMult * Time.Delta;
    }
}

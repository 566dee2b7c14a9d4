namespace App.Weapons;

/// <summary>Lets an object explode when its health is used up. The explosion must bear being asked again.</summary>
public sealed class Destroyer : Component
{
    Health? health;
    IExplosion? explosion;

    protected override void OnCreated()
    {
        health = this.GetComponentSafe<Health>();
        explosion = this.GetComponentSafe<IExplosion>();
    }

    protected override void OnFrame()
    {
        if (health.Exists() && health.Dead())
            explosion.OrNull()?.Explode();
    }
}

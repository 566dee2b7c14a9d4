namespace App.Weapons;

/// <summary>Stands on a collider and names the one who is really hurt.</summary>
public sealed class ApplyDamageRedirect : Component
{
    public SceneObject? targetGO;

    Health? health;

    public Health? GetHealth()
    {
        if (!health.Exists() && targetGO.Exists())
            health = targetGO.GetComponentSafe<Health>();
        return health.OrNull();
    }

    public void ApplyDamage(float damage) => targetGO.OrNull()?.Send(nameof(ApplyDamage), damage);
}

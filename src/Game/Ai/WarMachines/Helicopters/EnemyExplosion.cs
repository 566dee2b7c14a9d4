namespace App.AI;

/// <summary>Bursts a machine and leaves its burnt wreck behind.</summary>
public sealed class EnemyExplosion : Component, IExplosion
{
    /// <summary>Hidden below the machine until then.</summary>
    public SceneObject? burnedObject;

    public void Explode()
    {
        if (!burnedObject.Exists() || burnedObject.Active)
            return;
        burnedObject.SetParent(null);
        burnedObject.Active = true;
        Object.Destroy();
    }
}

namespace App.Util;

/// <summary>For somebody whom the city can't do without: however badly he was hurt, he comes round and gets up again.</summary>
public sealed class ComesRound : Component
{
    /// <summary>Seconds for which he lies.</summary>
    public float rest = 8;

    Health health = null!;

    protected override void OnCreated()
    {
        health = this.GetComponentSafe<Health>()!;
        health.OnDie += WaitForRecovery;
    }

    protected override void OnDestroyed() => health.OnDie -= WaitForRecovery;

    void WaitForRecovery(SceneObject? killer, int damageType) => Invoke(health.Repair, rest);
}

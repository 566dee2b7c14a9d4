namespace App.Powers;

/// <summary>Lent to whoever can't keep his lunch, and comes back by itself.</summary>
public sealed class AbilityToxicFartVomit : Component
{
    const float Seconds = 2.5f;

    /// <summary>Where it waits.</summary>
    public Transform? ability;

    protected override void OnEnabled() => Invoke(Return, Seconds);

    protected override void OnDisabled() => CancelInvoke(Return);

    void Return()
    {
        Object.SetParent(ability.OrNull()?.Object);
        Object.Active = false;
    }
}

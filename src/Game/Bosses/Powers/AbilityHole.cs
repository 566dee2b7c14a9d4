namespace App.Bosses;

/// <summary>The ground opens where it is aimed, and closes again by itself.</summary>
public sealed class AbilityHole : Ability
{
    public GameplayEffect hole = null!;

    protected override void OnInitialized() => GetEffectManager().OrNull()?.AddSpare(hole);

    protected override void OnActivated(Vector3 position) => GetEffectManager().OrNull()?.GetEffect(hole)!.Activate(position);
}

namespace App.Powers;

/// <summary>A power that shows what it does, and throws everything around one point away.</summary>
public abstract class AbilityBlast : Ability, IEffectStartListener
{
    /// <summary>Seen where it begins.</summary>
    public GameplayEffect? effect;

    ProgressiveExplosion? explosion;

    /// <summary>A power that comes by itself waits for the moment in which a movement of the hero takes effect.</summary>
    protected bool IsReady { get; private set; }

    public virtual void OnEffectStart(string data) => IsReady = true;

    protected override void OnInitialized()
    {
        explosion = FindBelow<ProgressiveExplosion>(includeInactive: true);
        explosion.OrNull()?.Object.Active = false;
        GetEffectManager().OrNull()?.AddSpare(effect);
        Rest();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        explosion.OrNull()?.Object.Active = false;
    }

    /// <summary>Until the next such moment, if it comes by itself.</summary>
    protected void Rest() => IsReady = !Settings.isPassive;

    protected void ShowEffect() => GetEffectManager().OrNull()?.GetEffect(effect).OrNull()?.Activate(Transform.Position);

    protected void Explode(Vector3 position)
    {
        if (!explosion.Exists())
            return;
        explosion.Transform.Position = position;
        explosion.Object.Active = true;
        explosion.Explode(position, Owner);
    }
}

namespace App.Powers;

/// <summary>Lies where it was aimed, and freezes everybody around as soon as it goes off.</summary>
public sealed class AbilityFreezingMine : Ability
{
    /// <summary>For people; carries an <see cref="AbilityEffect"/>.</summary>
    public GameplayEffect? frozenEffect;

    /// <summary>For everything else.</summary>
    public AddMaterialOnHitEffect? iceEffect;

    /// <summary>Goes off as soon as its object appears.</summary>
    public ProgressiveExplosion? explosion;

    /// <summary>Seconds for which the mine lies there before.</summary>
    public float fuse;

    readonly IceCoat ice = new();

    protected override void OnInitialized()
    {
        if (!explosion.Exists())
            return;
        (explosion.Radius, explosion.Owner, explosion.TargetHit) = (GetFinalRadius(), Owner, Freeze);
        explosion.Object.Active = false;
    }

    protected override void OnActivated(Vector3 position)
    {
        Transform.Position = GroundBelow(position);
        Invoke(GoOff, fuse);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        CancelInvoke(GoOff);
        explosion.OrNull()?.Object.Active = false;
        ice.Melt();
    }

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.FreezingMineEnergyCost);

    void GoOff() => explosion.OrNull()?.Object.Active = true;

    void Freeze(Health target)
    {
        if (target.Object.Tag == Tags.Enemy)
        {
            IceCoat.Freeze(target.Object, frozenEffect, Owner);
            return;
        }
        ice.Cover(target.Object, iceEffect);
        IceCoat.Paralyze(target.Object, Settings.duration);
    }
}

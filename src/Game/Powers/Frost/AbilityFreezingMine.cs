namespace App.Powers;

/// <summary>Lies where it was aimed, and freezes everybody around as soon as it goes off.</summary>
public sealed class AbilityFreezingMine : Ability
{
    /// <summary>For people; carries an <see cref="AbilityEffect"/>.</summary>
    public GameplayEffect? frozenEffect;

    /// <summary>For everything else.</summary>
    public AddMaterialOnHitEffect? iceEffect;

    /// <summary>Goes off by itself when the mine lies at its place.</summary>
    public ProgressiveExplosion? explosion;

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
        Transform.Position = position;
        explosion.OrNull()?.Object.Active = true;
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        explosion.OrNull()?.Object.Active = false;
        ice.Melt();
    }

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.FreezingMineEnergyCost);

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

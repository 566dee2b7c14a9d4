namespace App.Player;

/// <summary>What protects the hero before his health suffers.</summary>
public sealed class Armor : Component
{
    /// <summary>Shown on his body while there is any left.</summary>
    public SceneObject? armorMesh;

    /// <summary>What a full armour takes.</summary>
    public float damageCapacity = 200;

    PlayerSaveEntity? playerSave;
    IDamageBlocker? damageBlocker;

    /// <summary>0 to 1.</summary>
    public float CurrentArmor { get; private set; }

    protected override void OnCreated()
    {
        damageBlocker = Find<IDamageBlocker>();
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.PlayerSave;
        if (playerSave is null)
            return;
        CurrentArmor = playerSave.armor;
        playerSave.OnSave += TakeOver;
    }

    protected override void OnFirstFrame() => Show();

    protected override void OnDestroyed()
    {
        if (playerSave is not null)
            playerSave.OnSave -= TakeOver;
    }

    /// <summary>Answers the damage that gets through.</summary>
    public float AbsorbDamage(float damage)
    {
        if (damageBlocker.Exists() && damageBlocker.IsDamageBlocked(damage))
            return 0;
        if (CurrentArmor == 0)
            return damage;
        var share = damage / damageCapacity;
        var rest = MathF.Max(0, share - CurrentArmor) * damageCapacity;
        CurrentArmor = MathF.Max(0, CurrentArmor - share);
        if (playerSave is not null)
        {
            playerSave.armor = CurrentArmor;
            playerSave.Save(includeChildren: false);
        }
        Show();
        return rest;
    }

    /// <summary>A pickup or a shop has changed what is saved.</summary>
    void TakeOver(AbstractSaveEntity saved)
    {
        if (playerSave!.armor == CurrentArmor)
            return;
        CurrentArmor = playerSave.armor;
        Show();
    }

    void Show() => armorMesh.SetActiveSafe(CurrentArmor > 0);
}

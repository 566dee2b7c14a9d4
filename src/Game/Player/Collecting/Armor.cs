namespace App.Player;

/// <summary>What protects the hero before his health suffers.</summary>
public sealed class Armor : Component
{
    public SceneObject? armorMesh;

    /// <summary>What a full armour takes.</summary>
    public float damageCapacity = 200;

    /// <summary>0 to 1.</summary>
    public float CurrentArmor { get; private set; }

    /// <summary>Answers the damage that gets through.</summary>
    public float AbsorbDamage(float damage) => damage; // open
}

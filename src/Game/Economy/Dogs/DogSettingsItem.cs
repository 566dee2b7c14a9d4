namespace App.Dogs;

/// <summary>A breed. Pairs of values belong to the first and the highest level.</summary>
public sealed class DogSettingsItem : SettingsItem
{
    /// <summary>The template of the dog.</summary>
    public SceneObject? prefab;

    /// <summary>Text id of the breed's name.</summary>
    public int breedID;
    public int price;
    public float minHealth = 100;
    public float maxHealth = 1000;
    public float walkSpeed = 2;
    public float runSpeed = 6;
    public float minScale = 0.6f;
    public float maxScale = 1.2f;
    public float attackRange = 1;
    public float minDamage = 50;
    public float maxDamage = 100;

    public string Breed => LocalizationManager.GetLocalizedText(breedID);
}

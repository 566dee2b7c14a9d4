namespace App.Powers;

/// <summary>A super-power. Times are seconds, distances metres.</summary>
public sealed class AbilitySettingsItem : SettingsItem
{
    public Picture? icon;
    public string templatePath = "";

    /// <summary>Placed under its owner rather than in the open, unless a part of the body holds it.</summary>
    public bool useParent;

    /// <summary>Starts and stops by its own conditions, without a button.</summary>
    public bool isPassive;

    /// <summary>Counts for nothing yet.</summary>
    public bool isToggle;

    /// <summary>Runs while its button is held.</summary>
    public bool isButtonPress;
    public bool isMovementBlocked;

    /// <summary>A second press stops it.</summary>
    public bool isManualDeactivation;
    public float baseDamage;

    /// <summary>0 for a power that does not end by itself.</summary>
    public float duration;
    public float reuseTime;
    public float castTime;

    /// <summary>In percent of the most energy.</summary>
    public float minEnergyRequired;

    /// <summary>For one start, or for a second of running.</summary>
    public float energyCost;
    public bool consumeEnergyWhenActive;
    public float radius;
    public float maxRange;

    /// <summary>Starts where the player aims.</summary>
    public bool useTargetPosition;
    public int animationParameter;
}

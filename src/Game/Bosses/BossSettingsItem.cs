namespace App.Bosses;

/// <summary>A boss. Speeds are metres a second, pauses seconds.</summary>
public sealed class BossSettingsItem : SettingsItem
{
    /// <summary>What he is made from.</summary>
    public Boss? prefab;
    public int nameID;
    public float health = 9000;
    public float walkSpeed = 2;
    public float runSpeed = 6;
    public float attackRange = 4;
    public float minDamage = 50;
    public float maxDamage = 100;

    /// <summary>The shortest and the longest pause between special attacks.</summary>
    public float specialAttackCheck_FrequencyMin = 3;
    public float specialAttackCheck_FrequencyMax = 7;

    /// <summary>The share of the damage from vehicles that hurts, in percent.</summary>
    public float tankDamageReductionPercentage = 80;
    public int expPerKill = 1000;

    string name = "";

    public Boss? Prefab => prefab;
    public float Health => health;
    public float WalkSpeed => walkSpeed;
    public float RunSpeed => runSpeed;
    public float AttackRange => attackRange;
    public float MinDamage => minDamage;
    public float MaxDamage => maxDamage;
    public float SpecialAttack_FrequencyMin => specialAttackCheck_FrequencyMin;
    public float SpecialAttack_FrequencyMax => specialAttackCheck_FrequencyMax;
    public float TankDamageReductionPercentage => tankDamageReductionPercentage;
    public int ExpPerKill => expPerKill;

    /// <summary>In the language in which it was first asked for.</summary>
    public string GetName() => name != "" ? name : name = LocalizationManager.GetLocalizedText(nameID);
}

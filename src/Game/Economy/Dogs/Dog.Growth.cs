/*
 * Turns experience into levels, and levels into health, damage and size. RegisterKill adds
 * experience and may call SetLevel, which recomputes the stats and heals the dog; RegisterDeath
 * takes a share of the experience away and sets the time of its return. Changes to experience,
 * name and revive time are written to the save entity and saved at once.
 */
namespace App.Dogs;

/// <summary>How it grows with what it does, and what its death costs.</summary>
public partial class Dog
{
    static DogSettings Rules => SettingsManager.DogSettings!;

    /// <summary>A level never goes down.</summary>
    public void SetLevel(int level)
    {
        // Initialize sets Level to 0 first, so that a saved level of 1 or more gets through and
        // the stats are set up.
        if (Level >= level || Level >= Rules.GetMaxLevel())
            return;
        Level = level;
        SetupStats();
        Heal(0);
    }

    /// <summary>The saved data was loaded anew.</summary>
    public void Refresh()
    {
        if (saveEntity is null)
            return;
        Name = saveEntity.name;
        SetLevel(saveEntity.level);
        // Comes after SetLevel, which heals only a living dog.
        if (saveEntity.IsDead)
            Health.OrNull()?.Kill(0, null);
    }

    public void SetScale(float scale) => Transform.LocalScale = new(scale);

    public void ResetScale() => SetScale(1);

    /// <summary>Somebody whom it has bitten is dead.</summary>
    public void RegisterKill()
    {
        if (saveEntity is null)
            return;
        saveEntity.experience += Rules.ExpPerKill;
        var level = Rules.GetLevel(saveEntity.experience);
        // Experience lost by dying can give a lower level than the dog has; it keeps the higher
        // one.
        if (level > Level)
        {
            SetLevel(level);
            saveEntity.level = level;
            ServiceLocator.SendMessage(MessageID.Dog.LevelUp, this);
        }
        saveEntity.Save();
    }

    /// <param name="amount">Exactly 0 heals it fully. A dead dog stays dead.</param>
    public void Heal(float amount)
    {
        if (IsAlive)
            Health!.Heal(amount == 0 ? Health.MaxHealth : amount);
    }

    /// <summary>An empty name changes nothing.</summary>
    public void Rename(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return;
        Name = name;
        if (saveEntity is null)
            return;
        saveEntity.name = name;
        saveEntity.Save();
    }

    void SetupStats()
    {
        Speed = Settings.walkSpeed;
        Health!.MaxHealth = Scaled(Settings.minHealth, Settings.maxHealth);
        Damage = Scaled(Settings.minDamage, Settings.maxDamage);
        SetScale(Scaled(Settings.minScale, Settings.maxScale));
    }

    /// <summary>
    /// With 100 to 200 and 10 levels, level 1 gives 100, level 2 gives 120 and level 10 gives 200.
    /// </summary>
    float Scaled(float least, float most) => Level < 2 ? least : least + (most - least) / Rules.GetMaxLevel() * Level;

    void RegisterDeath()
    {
        if (saveEntity is null)
            return;
        // The loss is cut to a whole number: a penalty of 0.25 on 50 points takes 12 and leaves
        // 38. The level stays.
        saveEntity.experience = Math.Max(0, saveEntity.experience - (int)(Rules.DeathPenalty * saveEntity.experience));
        // Also saves, and with it the reduced experience.
        SetReviveTime(Rules.ReviveTime);
    }

    void SetReviveTime(float seconds)
    {
        saveEntity?.SetReviveTime(seconds);
        saveEntity?.Save();
    }
}

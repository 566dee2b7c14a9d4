namespace App.Bosses;

/// <summary>What a boss can do besides its plain blows, as the animator's state behaviours describe it.</summary>
public interface ISpecialAttackType
{
    SpecialAttackAnimationType animationType { get; }

    /// <summary>Null when it may always be chosen.</summary>
    And? attackConditions { get; set; }

    /// <summary>Null when only luck chooses it.</summary>
    And? forceCheckWhen { get; set; }

    /// <summary>0 comes first.</summary>
    int forceCheckPriority { get; set; }

    /// <summary>Seconds.</summary>
    float WaitAfterDelay { get; set; }

    /// <summary>Selects its state in the animator.</summary>
    int GetAnimationID();
}

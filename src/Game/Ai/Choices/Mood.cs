namespace App.AI;

/// <summary>Whether a person is afraid or angry, after what was done to him.</summary>
sealed class Mood(AITransitions person, BehaviourModules modules)
{
    /// <summary>Seconds for which an attack is held against somebody.</summary>
    public const float Memory = 30;

    readonly AggressionTracker memory = person.AggressionTracker;
    readonly CrimeManager? law = ServiceLocator.Get<CrimeManager>();

    /// <summary>The brave stand up to everything but a gun, if they have none.</summary>
    public bool IsAfraid => person.temperament switch
    {
        AITemperament.Fearful => memory.AttackedRecently(Memory),
        AITemperament.Brave => memory.ShotRecently(Memory) && !modules.CanShoot,
        _ => false,
    };

    public bool IsAngry => !IsAfraid && (HuntsHero || memory.AttackedRecently(Memory));

    /// <summary>For what he or his dog has done.</summary>
    public bool BlamesHero => memory.AttackedByHeroRecently(Memory);

    /// <summary>An officer does so while he is wanted.</summary>
    public bool HuntsHero => person.IsOfficer && law.OrNull() is { starCount: > 0 };

    /// <summary>A stray bullet is no fault of a hero who only stands by.</summary>
    public bool IsAngryAt(bool isHero) => IsAngry && (!isHero || BlamesHero || HuntsHero);
}

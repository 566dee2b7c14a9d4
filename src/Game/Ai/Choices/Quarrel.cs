namespace App.AI;

/// <summary>Decides whether a person runs from his opponent, shoots at him or uses his fists.</summary>
sealed class Quarrel(AITransitions person, Mood mood, BehaviourModules modules, Interruptions interruptions)
{
    /// <summary>Metres to the hero below which one uses one's fists, and above which one takes one's gun again.</summary>
    public const float FightDistance = 5;
    const float ShootDistance = 10;

    /// <summary>Metres to somebody who matters no more.</summary>
    const float CareDistance = 90;

    readonly PlayerModel player = ServiceLocator.GetPlayerModel();
    readonly CrimeManager? law = ServiceLocator.Get<CrimeManager>();
    readonly AIScanner scanner = person.GetComponentSafe<AIScanner>()!;

    /// <summary>Nobody beats whom he has arrested.</summary>
    bool HasArrested => person.IsOfficer && law.OrNull() is { Busted: true };

    /// <summary>
    /// What he would do about him now: to fight is to go for the hero, whoever the opponent is. Changes nothing, and knows of no peace.
    /// </summary>
    /// <param name="distance">Endless where there is nobody.</param>
    public Reaction AnswerTo(Health? opponent, float distance)
    {
        if (distance >= CareDistance || person.Blackboard.IsPatient)
            return Reaction.None;
        if (mood.IsAfraid)
            return Reaction.Flee;
        var isHero = opponent!.Object == player.HeroObject;
        if (!mood.IsAngryAt(isHero) || isHero && (!scanner.HasTrackToPlayer || opponent.Dead()) || IsLeftStanding(distance) || HasArrested)
            return Reaction.None;
        // Fists only ever go for the hero: for what he has done, or his dog. Others are shot at, or left alone.
        var usesFists = opponent.Object.Tag is Tags.Player or Tags.Dog || mood.BlamesHero;
        if (usesFists && player.PlayerMonitor.OrNull()?.IsSittingInOpenableVehicle() == true)
            return Reaction.Fight;
        if (modules.CanShoot && interruptions.CanShoot && (!isHero || distance > ShootDistance))
            return Reaction.Shoot;
        if (!usesFists)
            return Reaction.None;
        // Between the two distances he goes on with what he has begun.
        return modules.IsShooting && !(isHero && distance < FightDistance) ? Reaction.Shoot : Reaction.Fight;
    }

    /// <summary>An officer with a car doesn't run after a hero who drives away.</summary>
    bool IsLeftStanding(float distance) => distance > ShootDistance && modules.Police.OrNull() is { MyVehicle: { } car } && car.Exists()
        && (player.PlayerMonitor.OrNull()?.GetVehicle()).OrNull() is { OpenableVelocity: false };
}

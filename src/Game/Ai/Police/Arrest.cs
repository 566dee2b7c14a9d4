namespace App.AI;

/// <summary>An officer has a hero whom he finds on the ground, unless that one gets up in time and runs or strikes.</summary>
/// <param name="shout">So that he knows.</param>
sealed class Arrest(Action shout)
{
    /// <summary>Metres.</summary>
    const float Reach = 2.5f;

    /// <summary>Seconds: long enough to get up and to run.</summary>
    const float Duration = 4;

    /// <summary>Metres a second of somebody who goes away.</summary>
    const float Step = 1;

    /// <summary>Share of his health with which nobody resists any more on the ground.</summary>
    const float Exhausted = 0.15f;

    /// <summary>Seconds without a look at him after which an officer has let go of him: he was floored, say, or called away.</summary>
    const float Distraction = 1;

    readonly DurationTimer timer = new(), attentionTimer = new();
    readonly CrimeManager? crimeManager = ServiceLocator.Get<CrimeManager>();
    readonly Manhunt? manhunt = ServiceLocator.Get<Manhunt>();

    /// <summary>He sees him, and goes for him.</summary>
    public void Update(PlayerModel hero, float distance)
    {
        manhunt.OrNull()?.Report();
        if (!attentionTimer.InProgress())
            timer.Stop();
        attentionTimer.Run(Distraction);
        if (distance > Reach || hero.Health.OrNull() is not { } health || health.Dead() || health.IsSafe
            || Resists(hero, health))
            timer.Stop();
        else if (timer.Done())
            crimeManager.OrNull()?.SetBusted(true);
        else if (!timer.Running() && hero.RagdollHelper.OrNull() is { VeryRagdolled: true })
        {
            timer.Run(Duration);
            crimeManager.OrNull()?.ExpectArrest();
            shout();
            manhunt.OrNull()?.Warn();
        }
    }

    bool Resists(PlayerModel hero, Health health) => IsLeaving(hero)
        || manhunt.Exists() && (manhunt.IsStriking || manhunt.IsDefiant && health.GetCurrentHealth() >= Exhausted);

    static bool IsLeaving(PlayerModel hero) => hero.RagdollHelper.OrNull() is { Ragdolled: false }
        && hero.Rigidbody.OrNull() is { } body && body.Velocity.Length() > Step;
}

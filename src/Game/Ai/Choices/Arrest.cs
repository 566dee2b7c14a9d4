namespace App.AI;

/// <summary>An officer who stands over a hero on the ground has him, unless he still has the strength and the will to fight on.</summary>
sealed class Arrest(CrimeManager? crimeManager, Manhunt? manhunt)
{
    /// <summary>Metres.</summary>
    const float Reach = 2.5f;

    /// <summary>Seconds: less than it takes to get up.</summary>
    const float Duration = 1.2f;

    /// <summary>Share of his health with which nobody resists any more.</summary>
    const float Exhausted = 0.15f;

    readonly DurationTimer timer = new();

    public void Update(PlayerModel hero, float distance)
    {
        if (distance > Reach || !IsBeaten(hero))
            timer.Stop();
        else if (!timer.Running())
            timer.Run(Duration);
        else if (timer.Done())
            crimeManager.OrNull()?.SetBusted(true);
    }

    bool IsBeaten(PlayerModel hero) =>
        hero.RagdollHelper.OrNull() is { VeryRagdolled: true } && hero.Health.OrNull() is { } health && !health.Dead()
        && (health.GetCurrentHealth() < Exhausted || manhunt.OrNull()?.IsDefiant != true);
}

namespace App.Quests;

/// <summary>
/// Lie low near a place that the police search. The time counts from when they have come, and anew for whoever was caught.
/// The line on the screen tells what is left of it.
/// </summary>
public sealed class ObjectiveLieLow : GameplayObjective
{
    public int numberOfStars = 2;

    /// <summary>Seconds, and metres from the place beyond which they don't count, on the ground or above it.</summary>
    public float duration = 30, maxDistance = 20;

    /// <summary>Seconds after which others are called, and until the next try to find one.</summary>
    const float LongestWay = 20, Often = 0.5f;

    readonly DurationTimer callTimer = new();
    CrimeManager? law;
    Manhunt? hunt;
    HumanSpawner? spawner;
    PlayerRespawner? respawner;
    bool isSearched;
    float left;

    protected override void OnInitialized()
    {
        law = ServiceLocator.Get<CrimeManager>(showError: true);
        hunt = ServiceLocator.Get<Manhunt>(showError: true);
        spawner = ServiceLocator.Get<HumanSpawner>(showError: true);
        respawner = ServiceLocator.Get<PlayerRespawner>();
    }

    protected override void OnActivated() => Begin();

    protected override void OnUpdate(float deltaTime)
    {
        if (respawner.OrNull()?.IsPlayerDown == true)
            Begin();
        else if (!IsNear(Player.Transform!.Position))
            return;
        else if (isSearched)
            Count(deltaTime);
        else if (hunt.OrNull() is { IsSearching: true } search && IsNear(search.LastPlace))
            isSearched = true;
        else if (!callTimer.InProgress())
            callTimer.Run(TryCall() ? LongestWay : Often);
    }

    bool IsNear(Vector3 place) => Maths.Flat(place - Position).Length() <= maxDistance;

    void Begin()
    {
        (isSearched, left) = (false, duration);
        callTimer.Stop();
        Tell();
    }

    void Count(float deltaTime)
    {
        left -= deltaTime;
        Tell();
        if (left <= 0)
            Finish();
    }

    void Tell() => ShowCount((int)MathF.Ceiling(left));

    /// <summary>Somebody has seen him, and an officer is near enough to hear of it: he comes from where the player doesn't look.</summary>
    bool TryCall()
    {
        if (!law.Exists() || !spawner.Exists() || !spawner.TryFindPosition(out var place, null, 1 << NavigationAreas.Walkable,
                maxDistanceExtra: 0, useMinimalDistance: true, skipCollisionTest: false)
            || !PlayerView.Overlooks(place) || !spawner.Spawn(EnemyType.Police, place, isWalking: true, force: true).Exists())
            return false;
        law.SetCrime(MathF.Max(law.criminalityValue, law.CrimeOf(numberOfStars)));
        hunt.OrNull()?.Report();
        return true;
    }
}

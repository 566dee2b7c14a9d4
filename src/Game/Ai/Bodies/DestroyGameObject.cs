namespace App.AI;

/// <summary>
/// Takes people and vehicles out of the world when the player has left them behind, and bodies after a while. Switch it off
/// to keep something.
/// </summary>
public sealed class DestroyGameObject : Component, IRemovable
{
    public bool human;
    public bool vehicle;

    /// <summary>Metres from the player; 0 for as far as the graphics quality lets vehicles drive.</summary>
    public float clearDistance;

    /// <summary>Metres, where no quality says more.</summary>
    const float Usual = 100;

    /// <summary>Seconds for which the dead lie about, and for which they stay on under the player's eyes.</summary>
    const float DeathDuration = 45, WatchedDuration = 120;

    /// <summary>People who walk freely are given up earlier than those whom something carries.</summary>
    const float FreeWalkerShare = 0.7f;

    /// <summary>Seconds that a helper has.</summary>
    const float HelpDuration = 50;

    /// <summary>Share of a helper's way from which another one takes over.</summary>
    const float MuchNearer = 0.6f;

    /// <summary>Metres for people, by graphics quality.</summary>
    static readonly float[] humanDistances = [70, 92, 141, 151];

    readonly DurationTimer deathTimer = new(), helpTimer = new();
    readonly List<DestroyGameObject> aboard = new(4);
    Component? helper;
    float helpersWay;
    Health? health;
    RagdollHelper? ragdoll;
    TaxiStopperAIModule? taxiStopper;
    AITransitions? mind;
    PastimeAIModule? pastime;
    Resetor? resetor;
    Transform? player;
    QualitySchemeManager? quality;

    bool IsHuman => human && !vehicle;

    /// <summary>For his taxi, or because a quest wants it.</summary>
    bool WaitsForPlayer => taxiStopper.OrNull() is { IsActiveAndEnabled: true } || mind.OrNull()?.Blackboard.IgnoreDistanceDespawn == true;

    Vector3 Place => ragdoll.OrNull()?.Whereabouts ?? Transform.Position;

    float Reach => clearDistance > 0 ? clearDistance : quality.OrNull()?.GetScheme().vehicleSpawn.destroyDistance ?? Usual;

    /// <summary>On a bench or before a café he has taken his place long before a fast player comes there, at every quality.</summary>
    bool IsSettled => pastime.OrNull() is { IsActiveAndEnabled: true, IsSettled: true };

    protected override void OnCreated()
    {
        // A shark may have hidden him, who comes back later.
        player = ServiceLocator.GetPlayerModel().Transform;
        if (human)
        {
            health = this.GetComponentSafe<Health>();
            ragdoll = Find<RagdollHelper>();
            resetor = this.GetComponentSafe<Resetor>();
            taxiStopper = FindBelow<TaxiStopperAIModule>(includeInactive: true);
            mind = FindBelow<AITransitions>(includeInactive: true);
            pastime = FindBelow<PastimeAIModule>(includeInactive: true);
        }
        quality = ServiceLocator.Get<QualitySchemeManager>(showError: !IsHuman);
    }

    protected override void OnEnabled()
    {
        var quality = ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave.graphicQuality ?? -1;
        if (IsHuman && quality >= 0 && quality < humanDistances.Length)
            clearDistance = humanDistances[quality] * (Object.Parent.Exists() ? 1 : FreeWalkerShare);
    }

    protected override void OnFrame()
    {
        if (human)
        {
            // Whoever sits in a vehicle or is carried goes with what carries him.
            if (Object.Parent.Exists())
                return;
            WatchDeath();
        }
        if (HasLainLongEnough() || IsLeftBehind() && !WaitsForPlayer)
            Remove();
    }

    /// <summary>At once, with everybody who sits in it or is just getting in or out.</summary>
    public void Remove()
    {
        if (human)
            RemoveHuman();
        else
            RemoveVehicle();
    }

    /// <summary>
    /// Somebody comes to help this body, and it stays until then. False when another helper is on his way; he has his time, unless
    /// the new one is much nearer.
    /// </summary>
    /// <param name="way">Metres that he has to go.</param>
    public bool AwaitHelp(Component by, float way)
    {
        if (helper.Exists() && helper != by && helpTimer.InProgress() && way > helpersWay * MuchNearer)
            return false;
        if (helper != by)
            helpTimer.Run(HelpDuration);
        (helper, helpersWay) = (by, way);
        if (deathTimer.Running() && deathTimer.GetRemainingTime() < helpTimer.GetRemainingTime())
            deathTimer.Run(helpTimer.GetRemainingTime());
        return true;
    }

    void WatchDeath()
    {
        if (!health.Exists() || !health.Dead())
        {
            deathTimer.Stop();
            helper = null;
        }
        else if (!deathTimer.Running())
        {
            deathTimer.Run(DeathDuration);
        }
    }

    bool HasLainLongEnough() => deathTimer.Done()
        && (deathTimer.GetRemainingTime() < -WatchedDuration || !PlayerView.Sees(Place));

    bool IsLeftBehind() => player.Exists() && Vector3.Distance(Place, player.Position) is var distance && distance > Reach
        && !(distance < Usual && IsSettled);

    void RemoveHuman()
    {
        deathTimer.Stop();
        if (Pool().OrNull() is { } pool && pool.HasSentOut(resetor))
        {
            pool.Push(resetor);
            return;
        }
        // Whoever came from no pool has no other life, but others go on with what he borrowed.
        Object.Active = false;
        resetor.OrNull()?.ResetStates();
        Object.Destroy();
    }

    void RemoveVehicle()
    {
        // Towed away or sucked in while he gets in, it would take him along for good.
        if (player.OrNull()?.Object.IsBelow(Object) == true)
            return;
        FindAllBelow(aboard);
        foreach (var one in aboard)
            if (one.human)
                one.RemoveHuman();
        aboard.Clear();
        Find<GarbageTruckManager>().OrNull()?.LeaveDumpster();
        if (!TryFind(out VehicleComponents? hub) || ServiceLocator.Get<VehiclePool>().OrNull()?.TakeBack(hub) != true)
            Object.Destroy();
    }

    static EnemyPooler? Pool() => ServiceLocator.Get<EnemyPooler>();
}

/*
 * Petrifies vehicles and people within the final radius of the owner's place. OnActivated moves
 * the ability there, shows the effect and runs two searches: vehicles by their colliders, people
 * by their tag, with the hero added. Both end in Petrify, which leaves the work to
 * TurnToStoneManager; without that manager nothing turns to stone. For a passive ability isReady
 * rises with OnEffectStart and falls with the next activation.
 */
namespace App.Powers;

/// <summary>Everybody around turns to stone: people, cars, motorbikes and tanks, and the hero himself.</summary>
public sealed class AbilityTurnToStone : Ability, IEffectStartListener
{
    /// <summary>Seen where the hero stands.</summary>
    public GameplayEffect? effect;

    readonly List<Collider> rayCastResults = new(64);
    readonly List<SceneObject> spawnedTargets = new(16);
    readonly List<SceneObject> humanTargets = new(16);
    readonly int vehicleMask = Layers.Mask(Layers.IgnoreRaycast, Layers.Impact);
    TurnToStoneManager? turnToStoneManager;

    /// <summary>A movement of the hero has come to its effect since the last time.</summary>
    public bool isReady { get; private set; }

    public void OnEffectStart(string data) => isReady = true;

    protected override void OnInitialized()
    {
        // Unless it is passive, the ability is ready from the start and stays so, since activation
        // sets the same value again.
        isReady = !Settings.isPassive;
        turnToStoneManager = ServiceLocator.Get<TurnToStoneManager>(showError: true);
        GetEffectManager().OrNull()?.AddSpare(effect);
    }

    protected override void OnActivated(Vector3 position)
    {
        // Comes first, because the effect and both searches go by this position.
        Transform.Position = OwnersPlace;
        GetEffectManager().OrNull()?.GetEffect(effect).OrNull()?.Activate(Transform.Position);
        PetrifyVehicles();
        PetrifyPeople();
        isReady = !Settings.isPassive;
    }

    void PetrifyVehicles()
    {
        PhysicsQuery.OverlapSphere(Transform.Position, GetFinalRadius(), rayCastResults, vehicleMask, Triggers.Ignore);
        // A vehicle with several colliders can come up more than once; its stone ignores the call
        // while it is frozen.
        foreach (var collider in rayCastResults)
            if (collider.Object != Owner
                && WhoIs.Resolve(collider, WhoIs.Masks.AllVehicles).GameObject.OrNull() is { } vehicle && IsPetrifiable(vehicle))
                Petrify(vehicle);
        rayCastResults.Clear();
    }

    static bool IsPetrifiable(SceneObject vehicle) =>
        vehicle.TryFind(out Health? health) && !health.Dead() && !vehicle.TryFind(out WreckDestroyer? _)
        && vehicle.TryFind(out VehicleComponents? components)
        && components.type is VehicleType.Car or VehicleType.Bike or VehicleType.Tank;

    void PetrifyPeople()
    {
        humanTargets.Clear();
        World.FindAllByTag(Tags.Enemy, spawnedTargets);
        foreach (var person in spawnedTargets)
            if (!person.Parent.Exists() && person.TryFind(out CharacterControl? _))
                AddInReach(person);
        AddInReach(ServiceLocator.GetPlayerModel().HeroObject);
        foreach (var person in humanTargets)
            Petrify(person);
    }

    void AddInReach(SceneObject? person)
    {
        // The edge is excluded: with a radius of 10, somebody 9.9 away is taken, somebody at
        // exactly 10 is not.
        if (person.Exists() && Vector3.Distance(person.Whereabouts, Transform.Position) < GetFinalRadius()
            && !humanTargets.Contains(person))
            humanTargets.Add(person);
    }

    void Petrify(SceneObject target) => turnToStoneManager.OrNull()?.TurnToStone(target, GetFinalDamage());
}

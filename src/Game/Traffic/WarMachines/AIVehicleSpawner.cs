/*
 * Picks a template of the subclass's category, looks for a place around the player, creates the
 * machine there and tracks it until its ControllerDestroy event. Subclasses narrow the search by
 * setting Validate on the scan input before they call the base FindPosition. OnCreated must run
 * before Spawn, which needs player and scanInput.
 */
namespace App.Traffic;

/// <summary>Brings enemy war machines to where the player is, facing him.</summary>
public abstract class AIVehicleSpawner : Component
{
    /// <summary>Metres from the player.</summary>
    public SpawnConfig Config = new();

    readonly List<AIController> spawnedAI = new(8);
    NavMeshUtils.ScanInput scanInput = null!;
    PlayerModel player = null!;
    PrefabsManager? prefabsManager;

    public event Action? Spawned;

    public event Action? Despawned;

    public int SpawnedAICount => spawnedAI.Count;

    protected abstract VehicleCategory GetCategory();

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        prefabsManager = ServiceLocator.Get<PrefabsManager>();
        // The distances are copied once, so later changes to Config don't reach the search.
        scanInput = new() { MinScanDistance = Config.MinSpawnDistance, MaxScanDistance = Config.MaxSpawnDistance };
    }

    /// <summary>Null when there is no room for one.</summary>
    public virtual AIController? SpawnRandomAI() =>
        Spawn((prefabsManager.OrNull()?.GetRandomVehicle(GetCategory())).OrNull()?.Find<AIController>(), Vector3.Zero);

    /// <param name="position">Zero for any place that is free.</param>
    public AIController? Spawn(AIController? template, Vector3 position)
    {
        if (!template.Exists() || !player.Transform.Exists())
            return null;
        // One scan input serves all spawns. Validate is reset because FindPosition leaves its
        // wrapper there, which would otherwise be wrapped again and still test the previous
        // template's ground.
        scanInput.StartDirection =
            Maths.Flat(ServiceLocator.GetCamera().OrNull() is { } camera ? camera.Transform.Forward : player.Transform.Forward);
        (scanInput.Pivot, scanInput.Validate) = (player.Transform.Position, null);
        if (position == Vector3.Zero)
            position = FindPosition(template, scanInput);
        if (position == Vector3.Zero)
            return null;
        var machine = template.Object.Instantiate(position, Quaternion.Identity).Find<AIController>()!;
        machine.Initialize();
        machine.Spawn(position);
        machine.Transform.Rotation = Maths.LookRotation(Maths.Flat(player.Transform.Position - position));
        machine.ControllerDestroy += Forget;
        // Added before Spawned is raised, so listeners already find the machine in SpawnedAICount.
        spawnedAI.Add(machine);
        Spawned?.Invoke();
        return machine;
    }

    public virtual void DespawnAll()
    {
        foreach (var machine in spawnedAI)
            if (machine.Exists())
                machine.Object.Destroy();
    }

    /// <summary>Zero when there is none.</summary>
    protected virtual Vector3 FindPosition(AIController template, NavMeshUtils.ScanInput input)
    {
        // On ground that its legs may not use it would stay for good.
        var ground = template.Find<NavigationAgent>().OrNull()?.areaMask ?? NavigationAreas.All;
        // Kept in a local because the next line overwrites Validate; a lambda reading
        // input.Validate would call itself without end.
        var hasRoom = input.Validate;
        // Without a check of the subclass, hasRoom?.Invoke gives null, which is not false, so the
        // navigation mesh alone decides.
        input.Validate = place => NavigationMesh.SamplePosition(place, 0.1f, ground, out _) && hasRoom?.Invoke(place) != false;
        return NavMeshUtils.FindValidNavMeshPosition(input);
    }

    /// <summary>
    /// An event can be raised only inside the class that declares it, so subclasses go through
    /// these two methods.
    /// </summary>
    protected void TellSpawned() => Spawned?.Invoke();

    protected void TellDespawned() => Despawned?.Invoke();

    void Forget(AIController machine)
    {
        // Remove succeeds once per machine, so a repeated notice doesn't raise Despawned again.
        if (spawnedAI.Remove(machine))
            Despawned?.Invoke();
    }

    public sealed class SpawnConfig
    {
        public float MinSpawnDistance = 30, MaxSpawnDistance = 40;
    }
}

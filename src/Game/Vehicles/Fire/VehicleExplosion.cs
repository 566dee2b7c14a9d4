namespace App.Vehicles;

/// <summary>Lets a damaged vehicle burn, and explode when nothing is left of its health.</summary>
public sealed class VehicleExplosion : Component, IResetable
{
    /// <summary>The share of the health at which the engine catches fire.</summary>
    public const float SmallFire = 0.8f;

    const string BurnedMaterialPath = "BurnedMaterial", BangPath = "Effects/Explosion";

    /// <summary>The share at which it blazes.</summary>
    const float BigFire = 0.3f;

    /// <summary>Seconds before a fire was put out in which hits still count for it.</summary>
    const float CooledSince = 1;

    /// <summary>Newton seconds on the wreck of a car that a blast had pushed.</summary>
    const float WreckPush = 15000;

    /// <summary>Metres a second, upwards, for those who sat in a tank or a mech.</summary>
    const float HatchSpeed = 12;

    const float Never = -1;

    /// <summary>Takes the vehicle's place.</summary>
    public SceneObject? burnedVehiclePrefab;
    public SceneObject? engineFire1, engineFire2;
    public Transform? wreckPosition;
    public Transform? tankTower;

    /// <summary>A blast that pushed it also throws the wreck.</summary>
    public bool Car;

    Health health = null!;
    VehicleComponents vehicle = null!;
    BaseUnderwaterTrigger? underwater;
    bool wasPushed, isInitialized;
    float fireCooledAt = Never;

    public bool IsExploded { get; private set; }

    /// <summary>Who dealt the last blow.</summary>
    public SceneObject? Killer { get; set; }

    /// <summary>The hero was sent to wreck it, which is no crime.</summary>
    public bool IsOrdered { get; set; }

    public bool IsInFire
    {
        get
        {
            // Before its first frame no flame has been lit yet.
            if (!isInitialized)
                Process();
            return IsShown(engineFire1) || IsShown(engineFire2);
        }
    }

    /// <summary>In flames. Smoke alone keeps nobody from driving.</summary>
    public bool IsBlazing => IsShown(engineFire2);

    bool IsUnderWater => underwater.Exists() && underwater.IsUnderWater;

    protected override void OnCreated()
    {
        health = this.GetComponentSafe<Health>()!;
        vehicle = this.GetComponentSafe<VehicleComponents>()!;
        underwater = Find<BaseUnderwaterTrigger>();
    }

    protected override void OnFrame()
    {
        Process();
        if (!IsExploded && health.Dead())
            Explode();
    }

    public void ResetStates() => (wasPushed, IsOrdered, Killer, fireCooledAt) = (false, false, null, Never);

    /// <summary>The fire was put out. It comes back with the next hit.</summary>
    public void CoolDownFire()
    {
        Burn(false, false);
        fireCooledAt = Time.Now;
    }

    public void Explode()
    {
        var wreck = health.IsSquashed ? Object : PlaceWreck();
        var driver = vehicle.Driver.OrNull()?.Find<RagdollHelper>();
        RemoveOccupants();
        FindBelow<ContainerParameters>().OrNull()?.OnDestroyDumper();
        if (vehicle.type is VehicleType.Tank or VehicleType.Mech && driver.Exists())
            driver.SetRagdollVelocity(Transform.Up * HatchSpeed);
        if (wasPushed && Car)
            Push(wreck, WreckPush);
        IsExploded = true;
        Scares.Add(Transform.Position, isGreat: true);
        if (wreck == Object)
            BecomeWreck();
        else
            Object.Destroy();
        if (!IsOrdered && IsKillerThePlayer())
            ServiceLocator.Get<CrimeManager>().OrNull()?.MarkCrime(CrimeType.DestroyVehicle);
    }

    /// <summary>Lasers, kicks and blasts send this by name.</summary>
    public void AddForceVehicle(float power)
    {
        wasPushed = true;
        Push(Object, power);
    }

    /// <summary>Throws a vehicle or its wreck away from the player.</summary>
    internal static void Push(SceneObject vehicle, float power)
    {
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is { } player)
            vehicle.Find<Body>().OrNull()?.AddForce(player.Forward * power, ForceMode.Impulse);
    }

    void Process()
    {
        isInitialized = true;
        var left = health.GetCurrentHealth();
        if (left > SmallFire || IsUnderWater || IsCooled())
        {
            Burn(false, false);
            return;
        }
        fireCooledAt = Never;
        Burn(left > BigFire, left <= BigFire);
    }

    bool IsCooled() => fireCooledAt >= 0 && !health.AttackedRecently(Time.Now - fireCooledAt + CooledSince);

    void Burn(bool small, bool big)
    {
        Show(engineFire1, small);
        Show(engineFire2, big);
    }

    static void Show(SceneObject? fire, bool isShown)
    {
        if (fire.Exists() && fire.Active != isShown)
            fire.Active = isShown;
    }

    static bool IsShown(SceneObject? fire) => fire.Exists() && fire.Active;

    SceneObject PlaceWreck()
    {
        var wreck = burnedVehiclePrefab!.Instantiate((wreckPosition.OrNull() ?? Transform).Position, Transform.Rotation);
        if (wreck.TryFind(out Body? body))
            body.Velocity = Find<Body>()!.Velocity;
        if (underwater.Exists() && wreck.TryFind(out FireManager? fire))
            fire.wreckFire.SetActiveSafe(!IsUnderWater);
        if (vehicle.type == VehicleType.Tank && wreck.TryFind(out WreckHelper? helper))
        {
            helper.FixTankTower(vehicle.cameraTarget, tankTower);
            if (vehicle.Driver.Exists() && vehicle.Driver.Object.Tag == Tags.Player)
                ServiceLocator.Get<CameraManager>().OrNull()?.SetWreckCamera(helper);
        }
        return wreck;
    }

    /// <summary>What a tank crushed stays where it is, burnt, with no more to it than any wreck has.</summary>
    void BecomeWreck()
    {
        var burned = Resources.Load<Material>(BurnedMaterialPath)!;
        foreach (var renderer in FindAllBelow<MeshRenderer>(includeInactive: true))
            renderer.materials = [.. renderer.materials.Select(_ => burned)];
        var kept = burnedVehiclePrefab.OrNull()?.FindAllBelow<Component>(includeInactive: true).Select(part => part.GetType()).ToHashSet();
        foreach (var component in FindAll<Component>())
            if (component != this && IsScript(component) && kept?.Contains(component.GetType()) == false)
                component.Destroy();
        Object.AddUniqueComponent<WreckDestroyer>();
        // Other wrecks bring theirs.
        ServiceLocator.Get<SmartPooler>().OrNull()?.Pop(Resources.Load<SceneObject>(BangPath)!, Transform.Position, Transform.Rotation);
    }

    /// <summary>Body, colliders and looks stay.</summary>
    static bool IsScript(Component component) => component.GetType().Assembly == typeof(VehicleExplosion).Assembly;

    void RemoveOccupants()
    {
        var people = Object.AddUniqueComponent<CharactersInVehicle>();
        people.Killer = Killer;
        people.Kill();
    }

    bool IsKillerThePlayer()
    {
        var player = ServiceLocator.GetPlayerModel().HeroObject;
        return player.Exists() && Killer.Exists()
            && (Killer == player || Killer.Find<VehicleComponents>().OrNull()?.Driver.OrNull()?.Object == player);
    }
}

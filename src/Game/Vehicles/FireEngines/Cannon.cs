namespace App.Vehicles;

/// <summary>A jet of water or acid that grows from its nozzle. What stands in it is put out, or thrown over.</summary>
public sealed class Cannon : Component, IWeapon
{
    /// <summary>Stretched along z to the length of the jet; there only while it flows.</summary>
    public Transform waterFlowObject = null!;
    public ParticleSystem? waterFlowParticles;

    /// <summary>Metres.</summary>
    public float MaxDistance = 10;
    public bool throwingAcid;
    public string gunName = "";
    public int commonAmmoReserves = 10;

    /// <summary>The hero stands firm in it.</summary>
    public bool ignorePlayerRagdoll;

    /// <summary>Metres, and metres a second by which the jet grows.</summary>
    const float ShortestJet = 0.5f, GrowthSpeed = 8;

    /// <summary>Seconds for which one shot sprays.</summary>
    const float ShotDuration = 0.1f;

    readonly HashSet<Transform> checkedCollisionTransforms = [];
    readonly List<Collider> colliders = new(16);
    JetVictims victims = null!;
    Trigger trigger = null!;
    SceneObject? owner;
    Action? reloadCallback, shotCallback;
    float fireCheckTimer = -1;
    int ammo, ammoReserves;
    bool isShooting;

    /// <summary>Metres that the jet reaches now.</summary>
    public float Distance { get; private set; } = ShortestJet;

    public float Range => MaxDistance;

    protected override void OnCreated()
    {
        victims = new(this);
        trigger = FindBelow<Trigger>(includeInactive: true)!;
        trigger.Enter += OnEnter;
        trigger.Exit += OnExit;
    }

    protected override void OnFirstFrame() => Clear();

    protected override void OnDestroyed()
    {
        if (!trigger.Exists())
            return;
        trigger.Enter -= OnEnter;
        trigger.Exit -= OnExit;
    }

    protected override void OnFrame()
    {
        for (var i = colliders.Count - 1; i >= 0; i--)
            if (colliders[i].Exists() && colliders[i].Object.ActiveInHierarchy)
                victims.Hit(colliders[i], checkedCollisionTransforms);
            else
                colliders.RemoveAt(i);
        if (fireCheckTimer < 0)
            return;
        fireCheckTimer = MathF.Max(0, fireCheckTimer - Time.Delta);
        if (fireCheckTimer > 0)
            return;
        (isShooting, fireCheckTimer) = (false, -1);
        Control(false);
    }

    /// <summary>One step of spraying; everything in the jet is hit once for each.</summary>
    public void Control(bool attackPressed)
    {
        if (!attackPressed)
        {
            Clear();
            return;
        }
        checkedCollisionTransforms.Clear();
        Distance = MathF.Min(Distance + GrowthSpeed * Time.Delta, MaxDistance);
        if (!waterFlowObject.Object.Active)
        {
            waterFlowObject.Object.Active = true;
            waterFlowParticles.OrNull()?.Play();
        }
        Stretch();
    }

    /// <summary>Nobody is told when he leaves a jet that ends, so all who stood in it are forgotten.</summary>
    public void Clear()
    {
        colliders.Clear();
        Distance = ShortestJet;
        if (!waterFlowObject.Object.Active)
            return;
        Stretch();
        waterFlowObject.Object.Active = false;
        waterFlowParticles.OrNull()?.Stop();
    }

    public SceneObject GetGameObject() => Object;

    public GunType GetGunType() => GunType.AcidCannon;

    public bool IsAutomat() => true;

    public void FocusMissileOuterTo(Vector3 point) => Transform.LookAt(point);

    public void Shoot()
    {
        (isShooting, fireCheckTimer) = (true, ShotDuration);
        Control(true);
    }

    public Transform? GetLeftHandPosition() => Transform;

    // A jet is not a row of shots: nobody is ever told of one.
    public void RegisterOnShot(Action handler) => shotCallback += handler;

    public void UnregisterOnShot(Action handler) => shotCallback -= handler;

    public void RegisterOnReload(Action handler) => reloadCallback += handler;

    public void UnregisterOnReload(Action handler) => reloadCallback -= handler;

    public int GetAmmo() => ammo;

    public void SetAmmo(int ammo) => this.ammo = ammo;

    public void SetAmmoReserve(int reserve) => ammoReserves = reserve;

    public int GetAmmoReserve() => commonAmmoReserves;

    public int GetAmmoCommonReserve() => ammoReserves;

    public string GetGunName() => gunName;

    public bool Shooting() => isShooting;

    public void SetOwner(SceneObject owner) => this.owner = owner;

    void OnEnter(Collider other)
    {
        if (victims.IsVictim(other))
            colliders.Add(other);
    }

    void OnExit(Collider other) => colliders.Remove(other);

    void Stretch() => waterFlowObject.LocalScale = waterFlowObject.LocalScale with { Z = Distance };
}

/*
 * Carries a grenade throw from the request to the moment of release. Run shows the mesh of the
 * chosen kind and triggers the animation; while the throw is active, OnThrowGrenade spends one
 * from the save, has a pooled grenade sent off and ends with Stop. OnFrame blends the arm's layer
 * in and out and breaks the throw off when he turns into a ragdoll. OnFirstFrame has to come
 * before all this, as it fetches the handlers and the save.
 */
namespace App.Weapons;

/// <summary>The hero throws grenades. One is spent in the moment in which it leaves the hand.</summary>
public sealed class GrenadeThrowController : Component, ICharacterModule, ICharacterModeController
{
    /// <summary>Weight of the arm's movement gained or lost in a second.</summary>
    const float LayerBlendSpeed = 7;

    /// <summary>The kind that is thrown next.</summary>
    public GunType grenadeType;
    public float throwForce = 100;

    PlayerAnimatorHandler animatorHandler = null!;
    RagdollHelper ragdollHelper = null!;
    GrenadeMesh[] grenadeMeshes = [];
    GrenadeMesh? activeGrenadeMesh;
    SmartPooler? smartPooler;
    Transform? cameraTransform;
    IReadOnlyDictionary<GunType, WeaponInfo> templates = new Dictionary<GunType, WeaponInfo>();
    PlayerSaveEntity? playerSave;
    GunSaveEntity? grenadeSave;
    /// <summary>
    /// The kind at the time of Run. The public grenadeType may change during the throw, so
    /// OnThrowGrenade compares the two; Unknown between throws.
    /// </summary>
    GunType thrownGrenadeType;
    bool active;

    public CharacterMode CharacterMode => CharacterMode.Grenade;

    public bool Runnable() => !active && !ragdollHelper.Ragdolled && GetGrenadeSave() is { ammo: > 0 };

    public GunSaveEntity? GetGrenadeSave()
    {
        if (grenadeType == GunType.Unknown)
            return null;
        // The last save is kept until the kind changes. While none is found the lookup is repeated
        // at each call, and null makes Runnable false.
        if (grenadeSave?.GunType != grenadeType)
            grenadeSave = playerSave?.GetGunSave(grenadeType);
        return grenadeSave;
    }

    public void Run()
    {
        if (!Runnable())
            return;
        active = true;
        thrownGrenadeType = grenadeType;
        activeGrenadeMesh = grenadeMeshes.Find(mesh => mesh.grenadeType == grenadeType);
        activeGrenadeMesh.SetActiveSafe(true);
        animatorHandler.TriggerThrowGrenade();
    }

    public bool Running() => active;

    public void Stop()
    {
        HideActiveGrenadeMesh();
        active = false;
        thrownGrenadeType = GunType.Unknown;
    }

    public void HideActiveGrenadeMesh()
    {
        activeGrenadeMesh.SetActiveSafe(false);
        activeGrenadeMesh = null;
    }

    /// <summary>The hand opens; the clip of the throw calls it.</summary>
    public void OnThrowGrenade()
    {
        // A clip may still reach this point after Stop, for instance when he fell; then nothing is
        // spent.
        if (!active)
            return;
        // Who changes his mind during the throw keeps the grenade.
        if (GetGrenadeSave() is { ammo: not 0 } save && save.GunType == thrownGrenadeType)
        {
            save.ammo--;
            save.Save();
            // He turns before SendOff reads the hand's position and rotation, which turn with him.
            FaceCamera();
            if (templates.TryGetValue(thrownGrenadeType, out var template))
                SendOff(template.Object);
        }
        // Comes after SendOff, which still needs activeGrenadeMesh for the hand's place; Stop
        // clears it.
        Stop();
    }

    protected override void OnFirstFrame()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        ragdollHelper = this.GetComponentSafe<RagdollHelper>()!;
        grenadeMeshes = [.. FindAllBelow<GrenadeMesh>(includeInactive: true)];
        smartPooler = ServiceLocator.Get<SmartPooler>();
        cameraTransform = ServiceLocator.GetGameObject(Tags.MainCamera).OrNull()?.Transform;
        if (ServiceLocator.Get<PrefabsContainer>().OrNull()?.gunPrefabs is { } catalogue)
            templates = catalogue.GetSortedGrenadePrefabs();
        playerSave = ServiceLocator.Get<SaveEntities>().OrNull()?.PlayerSave;
        // The last kind with ammunition wins: with 3, 0 and 2 in store, the third is chosen. With
        // none, grenadeType stays as it was set.
        foreach (var type in GunTypeDefinition.GrenadeTypes)
            if (playerSave?.GetGunSave(type) is { ammo: > 0 })
                grenadeType = type;
        foreach (var mesh in grenadeMeshes)
            mesh.Object.Active = false;
    }

    protected override void OnFrame()
    {
        if (active && ragdollHelper.Ragdolled)
            Stop();
        // At 7 a second the full blend takes about 0.14 seconds; the clamp below holds the weight
        // between 0 and 1.
        var change = (active ? LayerBlendSpeed : -LayerBlendSpeed) * Time.Delta;
        animatorHandler.GrenadeLayerWeight = Math.Clamp(animatorHandler.GrenadeLayerWeight + change, 0, 1);
        if (active && animatorHandler.GrenadeThrowState.Running)
            FaceCamera();
    }

    void FaceCamera()
    {
        if (cameraTransform.Exists())
            Transform.Rotation = Maths.Euler(0, cameraTransform.EulerAngles.Y);
    }

    void SendOff(SceneObject template)
    {
        if (!smartPooler.Exists())
            return;
        // Without a mesh for this kind the grenade starts from his own transform.
        var hand = activeGrenadeMesh.Exists() ? activeGrenadeMesh.Transform : Transform;
        var grenade = smartPooler.Pop(template, BeforeWalls(hand.Position), hand.Rotation);
        // MolotovExplosion ignores collisions with its owner and names him as the source of its
        // fire and damage.
        if (grenade.TryFind(out MolotovExplosion? molotov))
            molotov.owner = Object;
        if (grenade.TryFind(out Damage? damage))
            damage.Owner = Object;
        if (!grenade.TryFind(out Body? body))
            return;
        // Nobody runs or flies into his own grenade.
        (body.Velocity, body.AngularVelocity) = (Find<Body>().OrNull()?.Velocity ?? Vector3.Zero, Vector3.Zero);
        body.AddForce((cameraTransform.Exists() ? cameraTransform : Transform).Forward * throwForce);
    }

    /// <summary>A stretched arm reaches through thin ones.</summary>
    Vector3 BeforeWalls(Vector3 hand)
    {
        const float Room = 0.1f;
        // The line starts above his own position at the hand's height and leaves out his own
        // layer. With the hand 0.6 metres out and a wall at 0.4, the grenade starts at 0.3.
        var chest = Transform.Position with { Y = hand.Y };
        return PhysicsQuery.Line(chest, hand, out var wall, RayShoot.Mask & ~(1 << Object.Layer), Triggers.Ignore)
            ? wall.Point - Maths.SafeNormalize(hand - chest) * Room : hand;
    }
}

namespace App.Powers;

/// <summary>
/// The hero's eyes burn for as long as he looks hard. It costs so much that he soon has to stop, and has to rest before he can again.
/// </summary>
public sealed class LaserEyesController : Component
{
    /// <summary>Shares of the full energy at which it goes out, and from which it can begin again.</summary>
    const float Empty = 0.05f, Rested = 0.2f;

    /// <summary>The arm has to be up.</summary>
    public bool laserFiresFromHand;
    public SceneObject laser = null!;
    public SceneObject? partiklyObj;

    Transform? virtualTarget;
    Health hp = null!;
    RagdollHelper? ragdollHelper;
    EnergyScript? energy;
    PlayerAnimatorHandler animatorHandler = null!;
    ClimbController? climbController;
    RopeController? ropeController;
    PlayerController playerController = null!;
    CharacterModesHandler? modes;
    AudioSource? sound;

    /// <summary>They burn; and he has the energy for it, or has rested since it ran out.</summary>
    bool ociZaply, min = true;

    public bool Running => ociZaply;

    /// <summary>He has the energy for it.</summary>
    public bool CanBurn => min && !(energy.Exists() && energy.GetCurrentEnergy() < Empty);

    public void partikly() => partiklyObj.SetActiveSafe(true);

    public void vypniPartikly() => partiklyObj.SetActiveSafe(false);

    public void zapniOci()
    {
        if (Statue.Is(Object))
        {
            vypniOci();
            return;
        }
        if (modes.Exists() && modes.IsRunningAnyVehicleDrivers() || climbController.Exists() && climbController.Running()
            || ropeController.Exists() && ropeController.Running())
            return;
        if (energy.Exists() && energy.GetCurrentEnergy() < Empty)
        {
            vypniOci();
            min = false;
        }
        else if (min)
            Burn();
    }

    public void vypniOci()
    {
        ociZaply = false;
        laser.Active = false;
    }

    protected override void OnFirstFrame()
    {
        virtualTarget = ServiceLocator.GetGameObject(Tags.VirtualTarget, showError: true).OrNull()?.Transform;
        (hp, ragdollHelper, energy) = (Find<Health>()!, Find<RagdollHelper>(), Find<EnergyScript>());
        (animatorHandler, playerController) = (Find<PlayerAnimatorHandler>()!, Find<PlayerController>()!);
        (climbController, ropeController, modes) = (Find<ClimbController>(), Find<RopeController>(), Find<CharacterModesHandler>());
        sound = laser.FindBelow<AudioSource>(includeInactive: true);
    }

    /// <summary>He has turned since, and the rays are drawn from here on.</summary>
    protected override void OnFrame()
    {
        if (ociZaply)
            Aim();
    }

    protected override void OnEndOfFrame()
    {
        if (!playerController.controlled)
        {
            vypniOci();
            if (laserFiresFromHand)
                animatorHandler.RayArm = 0;
            return;
        }
        // Whoever strikes meanwhile keeps them burning, at the same cost.
        if (InputUtils.Eyes.IsPressed || ociZaply && InputUtils.Attack.IsPressed)
            zapniOci();
        else if (ociZaply)
            vypniOci();
        if (laserFiresFromHand)
            animatorHandler.MoveRayArm(ociZaply ? Time.Delta : -Time.Delta);
        if (ociZaply)
            Noise.Make();
        else
            min |= !energy.Exists() || energy.GetCurrentEnergy() >= Rested;
    }

    void Burn()
    {
        energy.OrNull()?.ConsumeLaserEnergy(Time.Delta);
        Aim();
        ociZaply = true;
        laser.Active = true;
        if (sound.Exists() && !sound.IsPlaying)
            sound.Play();
        if (hp.Dead() || ragdollHelper.Exists() && ragdollHelper.Ragdolled)
            vypniOci();
    }

    void Aim()
    {
        if (!virtualTarget.Exists())
            return;
        // Swimmers lie along their view.
        if (modes.OrNull()?.GetRunningMode() != CharacterMode.Swim)
            Transform.LookAt(virtualTarget.Position with { Y = Transform.Position.Y });
        laser.Transform.LookAt(virtualTarget.Position);
    }
}

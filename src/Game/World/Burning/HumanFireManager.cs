namespace App.Player.SkeletonEffect;

/// <summary>What fire, acid and electricity do to a person.</summary>
public sealed class HumanFireManager : Component, IResetable
{
    /// <summary>Seconds between two cries of the hero.</summary>
    const float YellDelay = 1.5f;

    /// <summary>For each unit of heat, and for each bite of the flames.</summary>
    const float HeatDamage = 2, HitDamage = 25;

    /// <summary>Seconds.</summary>
    const float BurnTime = 11, BiteTime = 2, ElectricityTime = 2;

    /// <summary>Share of a bite after which a new fire bites at once.</summary>
    const float FreshBite = 0.3f;

    /// <summary>Share of the burning after which nobody cries any more.</summary>
    const float LastYell = 0.8f;

    /// <summary>Heat lost a second.</summary>
    const float Cooling = 0.2f;

    public bool useSmallFireEffect;
    public AudioClipsAsset? yellClips;
    public AudioSource? audioSource;

    /// <summary>The body that the effect is laid over, and the one that the hero can have instead.</summary>
    public SceneObject? mesh, mesh2;

    /// <summary>The body without its skin.</summary>
    public SceneObject? muscle;

    /// <summary>Hidden when that body shows.</summary>
    public SceneObject[] meshLods = [];

    /// <summary>Seconds until that body shows.</summary>
    public float effectDellayTime = 2;

    readonly DurationTimer stopTimer = new();
    readonly DurationTimer hitTimer = new();
    readonly DurationTimer yellDelayTimer = new();
    readonly DurationTimer electricityTimer = new();
    readonly DurationTimer dellayTimer = new();
    readonly LaidEffect fire = new();
    readonly LaidEffect electricity = new();
    Health health = null!;
    SceneObject? agressor;
    SceneObject? mesh3;
    bool isPlayer;
    bool typeIsAcid;
    float heat;

    public bool IsBurning => stopTimer.InProgress();

    public bool IsBurningByAcid => IsBurning && typeIsAcid;

    public bool IsElectrified => electricityTimer.InProgress();

    /// <summary>Up to his hips at least, wherever he was thrown.</summary>
    bool IsInWater => health.GetTargetBone().Position is var hips
        && WaterManager.IsInsideWater(hips) && !WaterManager.IsInsideUnderwaterBlocker(hips);

    SceneObject Body => mesh3.Exists() ? mesh3
        : mesh.Exists() && (mesh.Active || !mesh2.Exists()) ? mesh
        : mesh2.Exists() ? mesh2 : Object;

    /// <summary>Warms the person; at 1 he is on fire.</summary>
    public void Heat(float amount, SceneObject? agressor)
    {
        heat += amount;
        if (heat >= 1)
            StartFire(agressor, acidType: false);
        heat = Math.Clamp(heat, 0, 1);
        health.ApplyDamage(amount * HeatDamage, DamageTypes.Burn, agressor);
    }

    /// <summary>Whoever burns already burns longer.</summary>
    public void StartFire(SceneObject? agressor, bool acidType)
    {
        var wasBurning = IsBurning;
        (typeIsAcid, this.agressor) = (acidType, agressor);
        stopTimer.Run(BurnTime);
        if (wasBurning)
        {
            fire.Last(BurnTime);
            return;
        }
        if (!hitTimer.Running() || hitTimer.Done(FreshBite))
            hitTimer.FakeDone(BiteTime);
        var effects = SettingsManager.GameSettings.Effects;
        Cover(fire, acidType ? effects.HumanAcidEffectAddress
            : useSmallFireEffect ? effects.HumanFireSmallEffectAddress
            : effects.HumanFireEffectAddress, stopTimer);
        if (muscle.Exists())
            dellayTimer.Run(effectDellayTime);
        Yell();
    }

    /// <summary>Every call hurts; the flashes last a while and are not started anew by each.</summary>
    public void StartElectricity(SceneObject? agressor, float damage)
    {
        if (!IsElectrified)
        {
            electricityTimer.Run(ElectricityTime);
            Cover(electricity, SettingsManager.GameSettings.Effects.HumanElectricityEffectAddress, electricityTimer);
        }
        health.ApplyDamage(damage, DamageTypes.Electricity, agressor);
    }

    public void StopFire()
    {
        stopTimer.Stop();
        hitTimer.Stop();
        yellDelayTimer.Stop();
        dellayTimer.Stop();
        agressor = null;
        fire.End();
    }

    public void StopElectricity()
    {
        electricityTimer.Stop();
        electricity.End();
    }

    public AudioClip[] GetYellClips() => yellClips?.clips ?? [];

    public void ResetStates()
    {
        StopFire();
        StopElectricity();
        (mesh3, heat) = (null, 0);
    }

    protected override void OnCreated()
    {
        health = Find<Health>()!;
        isPlayer = Object.Tag == Tags.Player;
    }

    protected override void OnFrame()
    {
        heat = Math.Clamp(heat - Cooling * Time.Delta, 0, 1);
        if (electricityTimer.Done())
            StopElectricity();
        if (!stopTimer.Running())
            return;
        if (dellayTimer.TryFinish())
        {
            if (!health.Dead())
                SwitchToMuscleBody();
        }
        if (audioSource.Exists() && !audioSource.IsPlaying && !InputUtils.GetIsGamePaused() && !health.Dead() && !stopTimer.Done(LastYell))
            YellAgain();
        if (hitTimer.Done())
        {
            hitTimer.Run(BiteTime);
            health.ApplyDamage(HitDamage, typeIsAcid ? DamageTypes.Acid : DamageTypes.Burn, agressor);
        }
        if (stopTimer.Done() || IsInWater)
            StopFire();
    }

    /// <summary>As soon as the effect is loaded, if its time is not over by then.</summary>
    void Cover(LaidEffect effect, AssetReference? address, DurationTimer time)
    {
        if (address is not null)
            ServiceLocator.Get<AddressableAssetsManager>().OrNull()?.GetPrefab(address, cacheResult: true, (_, template) =>
            {
                if (template.Exists() && time.InProgress())
                    effect.Begin(template, Body, time.GetRemainingTime());
            });
    }

    /// <summary>The hero holds his breath between two cries.</summary>
    void YellAgain()
    {
        if (isPlayer && !yellDelayTimer.Running())
            yellDelayTimer.Run(YellDelay);
        else if (!isPlayer || yellDelayTimer.Done())
        {
            yellDelayTimer.Stop();
            Yell();
        }
    }

    void Yell() => audioSource.OrNull()?.PlayOneShot(yellClips?.GetRandomClip());

    void SwitchToMuscleBody()
    {
        var pooler = ServiceLocator.Get<SmartPooler>(showError: true);
        if (!TryFind(out MeshManager? meshes) || meshes.IsSwitchedToOtherMesh() || !pooler.Exists())
            return;
        var body = pooler.Pop(muscle!, Vector3.Zero, Quaternion.Identity);
        if (!body.TryFindBelow(out MuscleBodySetUp? setUp))
            return;
        mesh3 = setUp.meshRendererGO;
        meshes.SwitchToMesh(body, meshLods);
        fire.Cover(Body);
    }
}

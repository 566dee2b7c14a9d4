namespace App;

/// <summary>Colours the picture, and turns it and all sound into those of a diver when the camera is under water.</summary>
[CreationOrder(WakeOrder.Cameras + 1)]
public sealed class ImageEffectCam : Component
{
    const float Radius = 0.18f;

    /// <summary>Seconds that what floats in the water stays after coming up.</summary>
    const float ParticlesAfterwards = 5;

    /// <summary>Up to this quality the picture under water is only pale.</summary>
    const int PlainQuality = 1;

    /// <summary>Does nothing: menus stay as they are.</summary>
    public bool menu;

    /// <summary>Looks of the picture; one of them at a time is on.</summary>
    public ImageEffects? mPp, mPpWater, desaturateEffect;

    /// <summary>Everything that is only there under water, its murky air included.</summary>
    public SceneObject? UnderwaterEffect;

    /// <summary>What floats near the surface, above the hero.</summary>
    public SceneObject? StaticUnderwaterEffects;

    readonly DurationTimer turnOffParticlesTimer = new();
    bool isUnderWaterBlocked, hasBegun;

    /// <summary>The picture is that of a diver already, and physics hasn't felt the water yet.</summary>
    bool isAhead;
    float surface;
    ReverbFilter? audioReverb;
    LowPassFilter? audioLowPassFilter;
    ParticleSystem[] particleSystems = [];

    /// <summary>In a drowned tunnel, where it is dry.</summary>
    public bool IsUnderWaterBlocked
    {
        get => isUnderWaterBlocked;
        set
        {
            if (value && IsLookOn)
                UnderWaterOff();
            isUnderWaterBlocked = value;
        }
    }

    static SettingsSaveEntity? Options => ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave;

    bool IsLookOn => mPpWater.Exists() && mPpWater.Enabled || desaturateEffect.Exists() && desaturateEffect.Enabled;

    /// <summary>The player's option.</summary>
    public static bool CanEnableImageEffecs() => Options?.enableImageEffecs ?? false;

    public void UnderWaterOn()
    {
        if (IsLookOn)
            return;
        Show(Options?.graphicQuality > PlainQuality ? mPpWater : desaturateEffect);
        PlaceFloatingThings();
        SetSound(isUnderWater: true);
    }

    public void UnderWaterOff()
    {
        Show(CanEnableImageEffecs() ? mPp : null);
        UnderwaterEffect.SetActiveSafe(false);
        if (StaticUnderwaterEffects.Exists() && UnderwaterEffect.Exists())
        {
            StaticUnderwaterEffects.SetParent(UnderwaterEffect);
            StaticUnderwaterEffects.Transform.LocalPosition = Vector3.Zero;
        }
        turnOffParticlesTimer.Run(ParticlesAfterwards);
        SetSound(isUnderWater: false);
    }

    /// <summary>The player has changed his option.</summary>
    public void FollowOption()
    {
        if (!IsLookOn)
            Show(CanEnableImageEffecs() ? mPp : null);
    }

    protected override void OnFirstFrame()
    {
        if (menu)
            return;
        Show(CanEnableImageEffecs() ? mPp : null);
        BecomeSensor();
        audioReverb = Find<ReverbFilter>();
        audioLowPassFilter = Find<LowPassFilter>();
        if (StaticUnderwaterEffects.Exists())
            particleSystems = [.. StaticUnderwaterEffects.FindAllBelow<ParticleSystem>(includeInactive: true)];
        ServiceLocator.SubscribeMessage(MessageID.Player.Respawned, this, OnPlayerRespawned);
        hasBegun = true;
    }

    /// <summary>The player may have looked through another camera when he changed his option.</summary>
    protected override void OnEnabled()
    {
        if (hasBegun)
            FollowOption();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.UnderwaterBlocker)
            IsUnderWaterBlocked = true;
        else if (contact.Other.Object.Tag == Tags.Water)
        {
            isAhead = false;
            surface = contact.Other.Bounds.Max.Y;
            if (!isUnderWaterBlocked)
                UnderWaterOn();
        }
    }

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.UnderwaterBlocker)
            IsUnderWaterBlocked = true;
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.UnderwaterBlocker)
            isUnderWaterBlocked = false;
        else if (contact.Other.Object.Tag == Tags.Water)
            ComeUp();
    }

    protected override void OnFrame()
    {
        if (!turnOffParticlesTimer.TryFinish())
            return;
        foreach (var system in particleSystems)
            system.Stop();
    }

    /// <summary>The camera has its place only now, and the first picture below the surface would be dry.</summary>
    protected override void OnLateFrame()
    {
        if (menu || isUnderWaterBlocked || !UnderwaterEffect.Exists() || IsLookOn && !isAhead)
            return;
        var water = WaterManager.At(Transform.Position);
        if (water.Exists() && !water.IsUnderwaterBlocked(Transform.Position))
        {
            (isAhead, surface) = (true, water.WaterSurfaceYpos);
            UnderWaterOn();
        }
        else if (isAhead)
            ComeUp();
    }

    void OnPlayerRespawned()
    {
        isUnderWaterBlocked = false;
        ComeUp();
    }

    void ComeUp()
    {
        isAhead = false;
        if (IsLookOn)
            UnderWaterOff();
    }

    /// <summary>A small ball around the eye that feels water.</summary>
    void BecomeSensor()
    {
        var ball = Object.AddUniqueComponent<SphereCollider>();
        (ball.radius, ball.isTrigger) = (Radius, true);
        Object.AddUniqueComponent<Body>().isKinematic = true;
        Object.Layer = Layers.Water;
    }

    void Show(ImageEffects? look)
    {
        foreach (var other in (ReadOnlySpan<ImageEffects?>)[mPp, mPpWater, desaturateEffect])
            if (other.Exists())
                other.Enabled = other == look;
    }

    void PlaceFloatingThings()
    {
        var hero = ServiceLocator.GetPlayerModel().Transform;
        if (StaticUnderwaterEffects.Exists() && hero.Exists())
        {
            StaticUnderwaterEffects.SetParent(null);
            StaticUnderwaterEffects.Transform.SetPose(hero.Position with { Y = surface }, Quaternion.Identity);
        }
        UnderwaterEffect.SetActiveSafe(true);
        turnOffParticlesTimer.Stop();
        // They stop whenever their object is switched off.
        foreach (var system in particleSystems)
            system.Play();
    }

    void SetSound(bool isUnderWater)
    {
        if (audioReverb.Exists())
            audioReverb.Enabled = isUnderWater;
        if (audioLowPassFilter.Exists())
            audioLowPassFilter.Enabled = isUnderWater;
    }
}

namespace App.Powers;

/// <summary>A vehicle that powers carry through the air. When the last of them lets go, it drives as before.</summary>
sealed class HeldVehicle : Component
{
    const float HeldDrag = 1;

    Body body = null!;
    int powers;
    float drag, angularDrag;
    bool hadWeight;
    FrozenAxes constraints;
    StreetVehicleMode? mode;

    /// <summary>Whoever is torn from his way in the air doesn't find it again.</summary>
    SplineFollower? way;

    /// <summary>A helicopter that was shot down meanwhile comes down in a way of its own.</summary>
    bool IsCrashing => Find<HelicopterCrashAnimation>().OrNull()?.Running() == true;

    StreetVehicleMode? Mode => Find<StreetVehicleModesHelper>().OrNull()?.Mode;

    public static HeldVehicle Take(Body body)
    {
        var held = body.Object.AddUniqueComponent<HeldVehicle>();
        if (held.powers++ == 0)
        {
            (held.body, held.mode, held.hadWeight) = (body, held.Mode, body.useGravity);
            (held.drag, held.angularDrag, held.constraints) = (body.drag, body.angularDrag, body.frozen);
            held.way = body.Find<SplineFollower>();
            held.way.OrNull()?.Enabled = false;
        }
        (body.drag, body.angularDrag, body.useGravity, body.frozen) = (HeldDrag, 0, true, FrozenAxes.None);
        return held;
    }

    /// <summary>Once for each time that it was taken.</summary>
    public void LetGo()
    {
        if (--powers > 0 || IsCrashing)
            return;
        body.useGravity = hadWeight;
        // Whoever has got on or off meanwhile has changed them for himself.
        if (Mode == mode)
            (body.drag, body.angularDrag, body.frozen) = (drag, angularDrag, constraints);
        if (way.Exists())
            Find<Health>().OrNull()?.Kill(deathDamageType: 0, null);
    }
}

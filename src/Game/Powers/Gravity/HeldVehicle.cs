namespace App.Powers;

/// <summary>A vehicle that powers carry through the air. When the last of them lets go, it drives as before.</summary>
sealed class HeldVehicle : Component
{
    const float HeldDrag = 1;

    Body body = null!;
    int powers;
    float drag, angularDrag;
    FrozenAxes constraints;

    public static HeldVehicle Take(Body body)
    {
        var held = body.Object.AddUniqueComponent<HeldVehicle>();
        if (held.powers++ == 0)
            (held.body, held.drag, held.angularDrag, held.constraints) = (body, body.drag, body.angularDrag, body.frozen);
        (body.drag, body.angularDrag, body.useGravity, body.frozen) = (HeldDrag, 0, true, FrozenAxes.None);
        return held;
    }

    /// <summary>Once for each time that it was taken.</summary>
    public void LetGo()
    {
        if (--powers == 0)
            (body.drag, body.angularDrag, body.frozen) = (drag, angularDrag, constraints);
    }
}

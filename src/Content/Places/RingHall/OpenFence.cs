namespace Content.Places.RingHall;

/// <summary>Can only be seen from within the ring: whoever looks in from outside sees the fight and no wires. Outside is along z.</summary>
sealed class OpenFence : Component
{
    readonly List<MeshRenderer> parts = [];

    protected override void OnCreated() => FindAll(parts);

    protected override void OnLateFrame()
    {
        var isWithin = Camera.Main.OrNull() is not { } eye || Transform.InverseTransformPoint(eye.Transform.Position).Z < 0;
        foreach (var part in parts)
            part.Enabled = isWithin;
    }
}

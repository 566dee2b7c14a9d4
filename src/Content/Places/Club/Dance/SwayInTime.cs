namespace Content.Places.Club.Dance;

/// <summary>Lets the camera swing slowly around where it stands while nobody plays, and nod with the beat.</summary>
sealed class SwayInTime : BeatFollower
{
    /// <summary>Metres to each side, and beats there and back.</summary>
    const float Reach = 0.35f, Round = 32;

    const float Nod = 0.012f;

    Vector3 home;

    protected override void OnEnabled() => home = Transform.Position;

    protected override void OnFrame() => Transform.Position = home
        + Transform.Right * (MathF.Sin(Beat.Count / Round * MathF.Tau) * Reach) - Vector3.UnitY * (Beat.Pulse * Nod);
}

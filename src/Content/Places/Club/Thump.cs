namespace Content.Places.Club;

/// <summary>Jumps forward with every beat: the cone of a speaker.</summary>
sealed class Thump : BeatFollower
{
    /// <summary>Against its usual depth.</summary>
    public float reach = 0.9f;

    protected override void OnFrame() =>
        Transform.LocalScale = Vector3.One + new Vector3(0.03f, 0.03f, reach) * (Beat.Pulse * Beat.Mood);
}

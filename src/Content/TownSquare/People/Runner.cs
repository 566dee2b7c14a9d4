namespace Content.TownSquare.People;

/// <summary>Raises dust while somebody runs. Others give way to a walker; a runner is there before they can.</summary>
sealed class Runner : Component
{
    public ParticleSystem dust = null!;

    /// <summary>Metres a second.</summary>
    public float dustFrom = 3, surprisingFrom = 5.5f;

    Body body = null!;
    NavigationObstacle presence = null!;

    protected override void OnCreated()
    {
        body = Find<Body>()!;
        presence = Find<NavigationObstacle>()!;
    }

    protected override void OnFrame()
    {
        var speed = Maths.Flat(body.Velocity).Length();
        // None while he jumps or falls.
        dust.emits = speed > dustFrom && MathF.Abs(body.Velocity.Y) < 2;
        presence.Enabled = speed < surprisingFrom;
    }
}

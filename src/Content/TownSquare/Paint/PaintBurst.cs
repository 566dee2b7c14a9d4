/*
 * Gives a thrown ball one random colour, which its burst and its stain then share, and removes it
 * at the first hit or after six seconds.
 */
namespace Content.TownSquare.Paint;

/// <summary>Ends the ball at its first hit, with a blot and a splash in its colour.</summary>
sealed class PaintBurst : Component
{
    public SceneObject blot = null!, splash = null!;
    public AudioClip? sound;
    public Color[] colors = [];

    const float LongestFlight = 6;

    Color color;
    bool hasBurst;

    protected override void OnCreated()
    {
        color = Chance.Of(colors);
        Find<MeshRenderer>()!.Overrides = new() { color = color };
        Object.Destroy(LongestFlight);
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        // Further hits may be reported before the ball is gone.
        if (hasBurst)
            return;
        hasBurst = true;
        var point = collision.Points[0];
        var drops = splash.Instantiate(point, Maths.LookRotation(collision.Normal));
        drops.Find<ParticleSystem>()!.startColor = color;
        drops.Destroy(2);
        AudioSource.PlayAtPoint(sound!, point, 0.5f);
        // The stain stays where it is put, so only things without a body get one.
        if (!collision.OtherBody.Exists())
            Stain(point, collision.Normal);
        Object.Destroy();
    }

    void Stain(Vector3 point, Vector3 normal)
    {
        // Looks into the surface; the random roll is applied first and so turns it about that
        // axis.
        var stain = blot.Instantiate(point, Maths.LookRotation(-normal) * Maths.Euler(0, 0, Chance.Range(0f, 360f)));
        var decal = stain.Find<Decal>()!;
        decal.color = color;
        stain.Destroy(decal.life + decal.fade);
    }
}

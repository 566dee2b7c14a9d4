namespace App.Vehicles;

/// <summary>Smoke and the black mark of one sliding tyre.</summary>
public sealed class WheelEffects : Component
{
    /// <summary>Seconds that a mark stays on the road.</summary>
    const float MarkStays = 10;

    /// <summary>Marks that lie ready for a street full of cars.</summary>
    const int Ready = 16;

    const string MarksName = "Skid Trails - Detached";

    static readonly Kept<SceneObject?> marks = new(() => null);

    public SceneObject? SkidTrailPrefab;
    public ParticleSystem? skidParticles;

    Wheel wheel = null!;
    SmartPooler? pooler;
    Poolable? trail;

    public bool skidding { get; private set; }

    /// <summary>Where the tyre touches the road.</summary>
    Vector3 Foot => wheel.Pose.Position - wheel.Transform.Up * wheel.radius;

    protected override void OnFirstFrame()
    {
        wheel = this.GetComponentSafe<Wheel>()!;
        if (!marks.Value.Exists())
            marks.Value = World.Place(new SceneObject(MarksName));
        pooler = ServiceLocator.Get<SmartPooler>();
        if (SkidTrailPrefab.Exists() && pooler.Exists() && !pooler.HasWaiting(SkidTrailPrefab))
            pooler.Prepare(SkidTrailPrefab, Ready);
        Enabled = skidding;
    }

    /// <summary>Only while it slides.</summary>
    protected override void OnFrame()
    {
        if (trail.Exists())
            trail.Transform.Position = Foot;
    }

    protected override void OnDisabled() => EndSkidTrail();

    public void EmitTyreSmoke()
    {
        if (skidParticles.Exists())
        {
            skidParticles.Transform.Position = Foot;
            skidParticles.Play();
        }
        if (skidding || !SkidTrailPrefab.Exists())
            return;
        skidding = Enabled = true;
        pooler.OrNull()?.Pop(SkidTrailPrefab, Foot, Quaternion.Identity, out trail).SetParent(marks.Value);
    }

    public void EndSkidTrail()
    {
        if (!skidding)
            return;
        skidding = Enabled = false;
        if (trail.Exists())
        {
            trail.UpdatePushTime(MarkStays);
            // The next tyre keeps it for as long as it slides.
            trail.autoPushTime = 0;
            trail = null;
        }
        skidParticles.OrNull()?.Stop();
    }
}

namespace App.Vehicles;

/// <summary>Smoke and the black mark of one sliding tyre.</summary>
public sealed class WheelEffects : Component
{
    /// <summary>Seconds that a mark stays on the road.</summary>
    const float MarkStays = 10;

    const string MarksName = "Skid Trails - Detached";

    static readonly Kept<SceneObject?> marks = new(() => null);

    public SceneObject? SkidTrailPrefab;
    public ParticleSystem? skidParticles;

    Wheel wheel = null!;
    SceneObject? trail;

    public bool skidding { get; private set; }

    /// <summary>Where the tyre touches the road.</summary>
    Vector3 Foot => wheel.Pose.Position - wheel.Transform.Up * wheel.radius;

    protected override void OnFirstFrame()
    {
        wheel = this.GetComponentSafe<Wheel>()!;
        if (!marks.Value.Exists())
            marks.Value = World.Place(new SceneObject(MarksName));
    }

    public void EmitTyreSmoke()
    {
        if (skidParticles.Exists())
        {
            skidParticles.Transform.Position = Foot;
            skidParticles.Play();
        }
        if (skidding || !SkidTrailPrefab.Exists())
            return;
        skidding = true;
        trail = SkidTrailPrefab.Instantiate(Foot, Quaternion.Identity, Object);
    }

    public void EndSkidTrail()
    {
        if (!skidding)
            return;
        skidding = false;
        if (trail.Exists())
        {
            trail.SetParent(marks.Value);
            trail.Destroy(MarkStays);
        }
        skidParticles.OrNull()?.Stop();
    }
}

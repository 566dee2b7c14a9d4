namespace App.Weapons;

/// <summary>Fire on the ground or a wall, with the soot that it leaves.</summary>
public sealed class DecalInstanced : Component
{
    /// <summary>Metres to what it blackens, and of its flames at first and in the end.</summary>
    const float Reach = 1, FullSize = 1.5f, LastSize = 0.5f;

    /// <summary>What the flames lose of their size, and the fire of its loudness, in a second.</summary>
    const float Dying = 0.1f;

    /// <summary>Flames rise: their gravity at first and in the end, and what it loses in a second.</summary>
    const float Rising = -0.1f, LastRising = -0.01f, Weakening = 0.02f;

    static readonly Vector3[] directions =
        [-Vector3.UnitY, Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitX, -Vector3.UnitZ];

    public Decal? decal;
    public ParticleSystem Fire = null!;

    /// <summary>Turned away from what burns.</summary>
    public Transform? Exlosion;

    AudioSource? Audio;

    public void Ignition()
    {
        Fire.gravity = Rising;
        Fire.startSize = FullSize;
        if (Audio.Exists())
            Audio.volume = 1;
        foreach (var direction in directions)
            if (PhysicsQuery.Ray(Transform.Position, direction, out var hit, Reach, triggers: Triggers.Ignore))
            {
                Mark(hit);
                return;
            }
    }

    protected override void OnFirstFrame() => Audio = Find<AudioSource>();

    protected override void OnFrame()
    {
        if (Fire.startSize.Most <= LastSize)
            return;
        Fire.startSize = Fire.startSize.Most - Dying * Time.Delta;
        if (Audio.Exists())
            Audio.volume = MathF.Max(0, Audio.volume - Dying * Time.Delta);
        if (Fire.gravity < LastRising)
            Fire.gravity += Weakening * Time.Delta;
    }

    void Mark(RayHit hit)
    {
        if (decal.Exists())
        {
            decal.Transform.SetPose(hit.Point, Maths.LookRotation(-hit.Normal));
            decal.Object.Active = true;
            decal.Project();
        }
        if (Exlosion.Exists())
            Exlosion.Forward = hit.Normal;
    }
}

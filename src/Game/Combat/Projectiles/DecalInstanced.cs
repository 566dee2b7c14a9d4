namespace App.Weapons;

/// <summary>Fire on the ground or a wall, with the soot that it leaves.</summary>
public sealed class DecalInstanced : Component
{
    const float Reach = 1, FullSize = 1.5f, LastSize = 0.5f;

    static readonly Vector3[] directions =
        [-Vector3.UnitY, Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitX, -Vector3.UnitZ];

    public Decal? decal;
    public ParticleSystem Fire = null!;

    /// <summary>Turned away from what burns.</summary>
    public Transform? Exlosion;

    AudioSource? Audio;

    public void Ignition()
    {
        Fire.gravity = -0.1f;
        Fire.startSize = FullSize;
        if (Audio.Exists())
            Audio.volume = 1;
        foreach (var direction in directions)
            if (PhysicsQuery.Ray(Transform.Position, direction, out var hit, Reach))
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
        Fire.startSize = Fire.startSize.Most - 0.1f * Time.Delta;
        if (Audio.Exists())
            Audio.volume = MathF.Max(0, Audio.volume - 0.1f * Time.Delta);
        if (Fire.gravity < -0.01f)
            Fire.gravity += 0.02f * Time.Delta;
    }

    void Mark(RayHit hit)
    {
        if (decal.Exists())
        {
            decal.Transform.SetPose(hit.Point, Maths.LookRotation(hit.Normal));
            decal.Object.Active = true;
            decal.Project();
        }
        if (Exlosion.Exists())
            Exlosion.Forward = hit.Normal;
    }
}

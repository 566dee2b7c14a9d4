using Engine.Particles.Emitters;

namespace Engine.Particles;

/// <summary>
/// Throws out many small pictures that move by simple rules: smoke, dust, water, sparks. Runs on game time. Every value may be
/// written while it plays; start values show on the particles born from then on.
/// </summary>
public sealed class ParticleSystem : Renderer, IDynamicDrawable
{
    const float Gravity = 9.81f;

    /// <summary>
    /// Metres above the object from which its ground is looked for, because it may begin right on it, and down from there: smoke that is
    /// higher doesn't touch the ground.
    /// </summary>
    const float OverGround = 0.5f, DeepestGround = 10;

    /// <summary>Seconds of one round.</summary>
    public float duration = 5;
    public bool loop = true;
    public bool playOnEnable = true;

    /// <summary>Off: nothing new is born, everything else goes on.</summary>
    public bool emits = true;
    /// <summary>Births a second.</summary>
    public float rate = 10;
    /// <summary>Births for each metre that the object moves.</summary>
    public float ratePerMetre;
    public Burst[] bursts = [];
    public int maxCount = 1000;
    /// <summary>The same seed gives the same course; 0 takes another one each time.</summary>
    public int seed;

    public EmitterShape shape = new PointShape();
    /// <summary>Particles stay behind when the object moves; off: they move with it.</summary>
    public bool worldSpace = true;

    /// <summary>Seconds.</summary>
    public Spread startLife = 1;
    /// <summary>Metres a second.</summary>
    public Spread startSpeed = 1;
    /// <summary>Metres.</summary>
    public Spread startSize = 0.2f;
    /// <summary>Degrees.</summary>
    public Spread startTurn;
    /// <summary>Degrees a second.</summary>
    public Spread spin;
    /// <summary>Each particle takes one of them.</summary>
    public Color[] startColors = [Color.White];

    /// <summary>1 falls like a stone, below 0 rises.</summary>
    public float gravity;
    /// <summary>Share of the speed that the air takes a second.</summary>
    public float drag;
    /// <summary>Metres a second squared by which gusts push.</summary>
    public float turbulence;

    /// <summary>Metres before the eye within which particles look no larger, so that none hides the way.</summary>
    public float clearance;

    /// <summary>Factors at even steps from birth to death.</summary>
    public float[] sizeOverLife = [1];
    /// <summary>Factors at even steps from birth to death.</summary>
    public Color[] colorOverLife = [Color.White];
    /// <summary>Seconds of its flight that a particle covers as a streak; 0 is round.</summary>
    public float streak;
    /// <summary>Doesn't face the camera but lies flat: foam on water, a ring of light on the ground.</summary>
    public bool isFlat;

    /// <summary>Particles bounce off solid things and report it. Costs a ray for each particle and frame.</summary>
    public bool collides;
    public int collisionMask = Layers.Seen;
    /// <summary>Share of the speed that is left after a hit; 0 ends the particle there.</summary>
    public float bounce;

    readonly ParticleCloud cloud = new();
    readonly Emission emission = new();
    Vector3 groundedAt = new(float.PositiveInfinity);

    public ParticleSystem() => material = ParticleMaterials.Soft;

    public Color startColor
    {
        get => startColors[0];
        set => startColors = [value];
    }

    /// <summary>Live particles.</summary>
    public int Count => cloud.Count;

    /// <summary>From the start until it is stopped or, without a loop, its last particle has gone.</summary>
    public bool IsPlaying { get; private set; }

    public override Bounds Bounds
    {
        get
        {
            if (Count == 0)
                return new(Transform.Position, Transform.Position);
            var bounds = worldSpace ? cloud.Bounds : cloud.Bounds.Transformed(Transform.LocalToWorld);
            return bounds.Grown(startSize.Most + streak * startSpeed.Most);
        }
    }

    internal ParticleCloud Cloud => cloud;

    /// <summary>
    /// The height in the world at which smoke fades, so that the street doesn't cut it off. Looked up anew when the object has moved by a
    /// metre.
    /// </summary>
    internal float Ground
    {
        get
        {
            var place = Transform.Position;
            if (Vector3.DistanceSquared(place, groundedAt) < 1)
                return field;
            groundedAt = place;
            return field = PhysicsQuery.Ray(place + Vector3.UnitY * OverGround, -Vector3.UnitY, out var hit, DeepestGround,
                1 << Layers.Ground | 1 << Layers.Climbable, Triggers.Ignore) ? hit.Point.Y : float.NegativeInfinity;
        }
    }

    /// <summary>Square ones, side by side in the texture. Each particle shows one of them.</summary>
    internal int Pictures => material.texture is { } strip ? strip.Width / strip.Height : 1;

    public void Play(bool withChildren = true)
    {
        if (withChildren)
            ForChildren(static child => child.Play(false));
        if (!IsActiveAndEnabled || IsPlaying && !emission.HasEnded)
            return;
        IsPlaying = true;
        emission.Begin(Transform.Position, seed != 0 ? seed : Chance.Range(1, int.MaxValue));
    }

    /// <summary>No new particles; the live ones end in their time.</summary>
    public void Stop(bool withChildren = true)
    {
        IsPlaying = false;
        if (withChildren)
            ForChildren(static child => child.Stop(false));
    }

    /// <summary>Removes the live particles at once.</summary>
    public void Clear(bool withChildren = true)
    {
        cloud.Clear();
        if (withChildren)
            ForChildren(static child => child.Clear(false));
    }

    /// <summary>Is anything left to be seen, or still to come?</summary>
    public bool IsAlive(bool withChildren = true) =>
        IsPlaying || Count > 0 || withChildren && IsAnyAlive(Object);

    /// <summary>Throws out so many at once, beside everything that is set.</summary>
    public void Emit(int count) => emission.Emit(this, count);

    /// <summary>For as many as there will be, also before it is switched on for the first time.</summary>
    public void MakeRoom() => cloud.MakeRoom(MostAtOnce());

    void IDynamicDrawable.Draw(DrawList list, Camera camera) => ParticlePicture.Draw(this, list.Batch(material));

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ParticleWorld.Systems.Add(this);
        MakeRoom();
        if (playOnEnable)
            Play(withChildren: false);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ParticleWorld.Systems.Remove(this);
        Stop(withChildren: false);
        Clear(withChildren: false);
    }

    /// <summary>A few more than by its numbers; fast vehicles leave a trail.</summary>
    int MostAtOnce()
    {
        const float fast = 15;
        var births = (rate + ratePerMetre * fast) * startLife.Most;
        foreach (var burst in bursts)
            births += burst.Count;
        return (int)MathF.Min(births * 1.2f + 8, maxCount);
    }

    internal void Step(float seconds)
    {
        if (!IsPlaying && Count == 0)
            return;
        var pull = Vector3.UnitY * (-Gravity * gravity);
        if (!worldSpace)
            pull = Transform.InverseTransformDirection(pull);
        cloud.Move(seconds, new Forces(pull, drag, turbulence, Time.Now));
        if (collides)
            ParticleHits.Find(this, seconds);
        if (IsPlaying)
            emission.Step(this, seconds);
        IsPlaying &= !emission.HasEnded || Count > 0;
    }

    void ForChildren(Action<ParticleSystem> call)
    {
        if (Object.ActiveInHierarchy)
            ForAll(Object, call);
    }

    void ForAll(SceneObject at, Action<ParticleSystem> call)
    {
        foreach (var component in at.Components)
            if (component is ParticleSystem system && system != this)
                call(system);
        foreach (var child in at.Children)
            if (child.Active)
                ForAll(child, call);
    }

    static bool IsAnyAlive(SceneObject at)
    {
        foreach (var component in at.Components)
            if (component is ParticleSystem system && system.IsAlive(false))
                return true;
        foreach (var child in at.Children)
            if (child.Active && IsAnyAlive(child))
                return true;
        return false;
    }
}

namespace App.Player;

/// <summary>The point at which the rig looks. It goes with its target and glides over to another one.</summary>
public sealed class CameraAnchor : Component
{
    /// <summary>Metres; from farther away the picture jumps.</summary>
    const float LongestGlide = 1;

    /// <summary>Metres a second.</summary>
    public float transitionSpeed = 0.8f;

    PlayerRespawner? respawner;

    /// <summary>What is left of the way from the last target.</summary>
    Vector3 remainDistance;

    bool respawned = true;

    public Transform? Target { get; private set; }

    /// <summary>From the target, in the world's axes.</summary>
    public Vector3 Offset { get; private set; }

    /// <summary>Metres before the target: a driver at work looks at what he does, not at his roof.</summary>
    public float Ahead { get; set; }

    /// <summary>Where the target is, however far the picture is still behind.</summary>
    public Vector3 Goal => Target.Exists() ? Target.Position + Offset + Target.Forward * Ahead : Transform.Position;

    public void Set(Transform? target, Vector3 offset)
    {
        if (Target.Exists() && target.Exists() && (target != Target || offset != Offset))
        {
            var way = Target.Position + Offset - target.Position - offset;
            // Nobody can see through the surface, so the picture doesn't linger on its other side.
            remainDistance = respawned || WaterManager.IsInsideWater(Goal) != WaterManager.IsInsideWater(target.Position + offset)
                ? default : way.Length() > LongestGlide ? Vector3.Normalize(way) * LongestGlide : way;
            respawned = false;
        }
        (Target, Offset, Ahead) = (target, offset, 0);
        Place();
    }

    public void TeleportToTarget()
    {
        remainDistance = default;
        Place();
    }

    /// <summary>The rig calls it before each picture, when everything has moved.</summary>
    internal void Place()
    {
        if (Target.Exists())
            Transform.Position = Goal + remainDistance;
    }

    protected override void OnFirstFrame()
    {
        respawner = ServiceLocator.Get<PlayerRespawner>();
        if (respawner.Exists())
            respawner.AfterRespawn += HandleRespawn;
    }

    protected override void OnFrame() =>
        remainDistance = Maths.MoveTowards(remainDistance, Vector3.Zero, transitionSpeed * Time.Delta);

    protected override void OnDestroyed()
    {
        if (respawner.Exists())
            respawner.AfterRespawn -= HandleRespawn;
    }

    void HandleRespawn()
    {
        respawned = true;
        remainDistance = default;
    }
}

namespace App.Weapons;

/// <summary>Jumps on to others who stand near, each nearer than the one before.</summary>
public sealed class ChainDamage : DamageBase
{
    public SceneObject? ChainObject;

    /// <summary>Links beyond the first.</summary>
    public int NumberChain;

    /// <summary>In metres.</summary>
    public int Distance;

    /// <summary>Cosine of the widest angle.</summary>
    public float Direction;

    protected override void OnFirstFrame()
    {
        var nearest = (float)Distance;
        var links = 0;
        foreach (var tag in TargetTag)
            foreach (var candidate in ServiceLocator.GetGameObjects(tag))
            {
                var way = candidate.Transform.Position - Transform.Position;
                if (way.Length() >= nearest)
                    continue;
                nearest = way.Length();
                if (!ChainObject.Exists() || links > NumberChain
                    || Vector3.Dot(Transform.Forward, Maths.SafeNormalize(way)) < Direction)
                    continue;
                links++;
                ChainObject.Instantiate(Transform.Position, Transform.Rotation).Transform.LookAt(candidate.Transform.Position);
            }
    }
}

namespace App.Player;

/// <summary>Fades somebody who comes right before the camera, so that he neither fills the picture nor is seen from inside.</summary>
sealed class NearFade
{
    /// <summary>Metres from the camera to the middle line of his body.</summary>
    const float Gone = 0.4f, Whole = 1.1f;

    /// <summary>He may stand, fly or lie anywhere near what is called his place.</summary>
    static readonly (HumanBone From, HumanBone To)[] lines =
        [(HumanBone.Head, HumanBone.Hips), (HumanBone.Hips, HumanBone.LeftFoot), (HumanBone.Hips, HumanBone.RightFoot)];

    readonly Glass glass = new();
    readonly Collider[] around = new Collider[4];
    SceneObject? person;
    Animator? animator;

    /// <summary>A wall brings the hero himself there, a crowd brings others.</summary>
    public void UpdatePasserBy(Vector3 eye)
    {
        var count = PhysicsQuery.OverlapSphere(eye, Whole, around, 1 << Layers.Enemy, Triggers.Ignore);
        var passerBy = default(SceneObject);
        for (var i = 0; i < count && !passerBy.Exists(); i++)
            if (ClearSight.PersonOf(around[i]) is var other && BodyOf(other).Exists())
                passerBy = other;
        Update(passerBy, eye);
    }

    public void Update(SceneObject? person, Vector3 eye)
    {
        if (person != this.person)
        {
            End();
            (this.person, animator) = (person, BodyOf(person));
        }
        var cover = animator.Exists() ? Maths.InverseLerp(Gone, Whole, DistanceTo(animator, eye)) : 1;
        if (cover >= 1)
        {
            End();
            return;
        }
        if (!glass.IsOn)
            glass.Begin(person!);
        glass.Cover = cover;
    }

    public void End() => glass.End();

    /// <summary>A boss is no human being, and the camera keeps out of him.</summary>
    static Animator? BodyOf(SceneObject? person) =>
        (person.OrNull()?.Find<Animator>()).OrNull() is { } animator && animator.GetBone(HumanBone.Hips).Exists() ? animator : null;

    static float DistanceTo(Animator animator, Vector3 eye)
    {
        var nearest = float.MaxValue;
        foreach (var (from, to) in lines)
            nearest = MathF.Min(nearest, DistanceTo(animator.GetBone(from)!.Position, animator.GetBone(to)!.Position, eye));
        return nearest;
    }

    static float DistanceTo(Vector3 start, Vector3 end, Vector3 point)
    {
        var way = end - start;
        var share = Vector3.Dot(point - start, way) / MathF.Max(way.LengthSquared(), 0.0001f);
        return Vector3.Distance(point, start + way * Math.Clamp(share, 0, 1));
    }
}

namespace App.Player;

/// <summary>
/// Fades the hero when a wall brings him right before the camera, so that he neither fills the picture nor is seen from inside.
/// </summary>
sealed class NearFade
{
    /// <summary>Metres from the camera to the middle line of his body: from here on he is whole, and at the other he is gone.</summary>
    public const float Whole = 1.1f;
    const float Gone = 0.4f;

    /// <summary>He may stand, fly or lie anywhere near what is called his place.</summary>
    static readonly (HumanBone From, HumanBone To)[] lines =
        [(HumanBone.Head, HumanBone.Hips), (HumanBone.Hips, HumanBone.LeftFoot), (HumanBone.Hips, HumanBone.RightFoot)];

    readonly Glass glass = new();
    SceneObject? person;
    Animator? animator;

    /// <param name="most">From 0 to 1: no more of him is to be seen, however far away he is.</param>
    public void Update(SceneObject? person, Vector3 eye, float most)
    {
        if (person != this.person)
        {
            End();
            (this.person, animator) = (person, BodyOf(person));
        }
        var cover = animator.Exists() ? MathF.Min(most, CoverOf(animator, eye)) : 1;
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
    public static Animator? BodyOf(SceneObject? person) =>
        (person.OrNull()?.Find<Animator>()).OrNull() is { } animator && animator.GetBone(HumanBone.Hips).Exists() ? animator : null;

    public static float CoverOf(Animator animator, Vector3 eye) => Maths.InverseLerp(Gone, Whole, DistanceTo(animator, eye));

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

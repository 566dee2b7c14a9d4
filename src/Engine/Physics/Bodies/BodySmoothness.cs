namespace Engine.Physics;

/// <summary>Even motion for the eye, at any number of frames a second. The simulation does not notice.</summary>
public sealed partial class Body
{
    /// <summary>
    /// Shown between its last two physics steps, so that it does not stutter before a camera that moves with the frames. Frame
    /// callbacks read that pose too; queries, forces and joints keep to the exact one. For whatever the eye follows.
    /// </summary>
    [Authored] public bool movesSmoothly { get; set { field = value; SmoothnessChanged(); } }

    /// <summary>There from the beginning: whoever falls has a dozen limbs that need one at once.</summary>
    readonly SmoothPose smooth;

    public Body() => smooth = new(this);

    /// <summary>What is shown of it, while it is enabled and moves smoothly.</summary>
    internal SmoothPose? Smooth { get; private set; }

    /// <summary>Where the simulation has it, whatever is shown.</summary>
    (Vector3 Position, Quaternion Rotation) ExactPose
    {
        get
        {
            SmoothMotion.Reveal(Object);
            var pose = (Transform.Position, Transform.Rotation);
            SmoothMotion.Cover();
            return pose;
        }
    }

    /// <summary>Also for free bodies below a smooth one, which would be shaken by what is shown of it.</summary>
    internal void MoveSmoothly()
    {
        if (Smooth is null)
            SmoothMotion.Add(Smooth = smooth);
    }

    /// <summary>Is the transform as far from the simulation's pose as these two are apart?</summary>
    /// <param name="likeness">The product of their rotations: 1 or -1 where they are turned alike.</param>
    internal bool IsAsFarOff(Vector3 way, float likeness) =>
        MathF.Abs(Vector3.Distance(Transform.Position, seenPosition) - way.Length()) < 1e-4f
        && MathF.Abs(MathF.Abs(Quaternion.Dot(Transform.Rotation, seenRotation)) - MathF.Abs(likeness)) < 1e-5f;

    void SmoothnessChanged()
    {
        if (!movesSmoothly)
            StopSmoothness();
        else if (Rigid is not null)
            MoveSmoothly();
    }

    /// <summary>What came before is not seen as a part of the way.</summary>
    void RestartSmoothness()
    {
        if (Smooth is null)
            return;
        SmoothMotion.Hide(Smooth);
        Smooth.Start();
    }

    void StopSmoothness()
    {
        if (Smooth is not null)
            SmoothMotion.Remove(Smooth);
        Smooth = null;
    }
}

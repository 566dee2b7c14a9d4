namespace App.Player;

/// <summary>How far the picture moves aside, without turning, to see the hero past somebody who stands before him.</summary>
sealed class LookPast
{
    /// <summary>Metres a second.</summary>
    const float Speed = 1.6f;

    /// <summary>Metres around the line of sight that have to be free. Whoever is closer to the hero than the second hides little.</summary>
    const float Width = 0.2f, Margin = 0.5f;

    /// <summary>Seconds for which the hero has been seen from the middle before the picture goes back there.</summary>
    const float Patience = 0.7f;

    /// <summary>Metres to the right, the shortest ways first.</summary>
    static readonly float[] steps = [0.5f, -0.5f, 1, -1];

    readonly RayHit[] hits = new RayHit[4];
    float aside, goal, hiddenAt;

    /// <summary>It is on its way, or has to come back.</summary>
    public bool IsAside => aside != 0;

    /// <summary>Several of them hide him wherever it goes. Past one, a part of him is seen.</summary>
    public bool FindsNoWay { get; private set; }

    /// <param name="isOver">Nobody is in the way any more: it goes back to the middle.</param>
    public float Update(Transform rig, Vector3 subject, bool isOver)
    {
        if (!isOver && IsHidden(rig, 0, subject))
            hiddenAt = Time.Now;
        FindsNoWay = false;
        if (isOver || Time.Now - hiddenAt > Patience)
            goal = 0;
        else if (IsHidden(rig, goal, subject))
            FindsNoWay = !TryChoose(rig, subject) && CountBefore(rig, aside, subject) > 1;
        return aside = Reach(rig, Maths.MoveTowards(aside, goal, Speed * Time.Delta));
    }

    bool TryChoose(Transform rig, Vector3 subject)
    {
        foreach (var step in steps)
            if (!IsHidden(rig, step, subject))
            {
                goal = step;
                return true;
            }
        return false;
    }

    /// <summary>As far as walls allow.</summary>
    static float Reach(Transform rig, float aside) =>
        MathF.CopySign(CameraObstacles.Room(rig.Position, rig.Right * MathF.Sign(aside), MathF.Abs(aside)), aside);

    bool IsHidden(Transform rig, float aside, Vector3 subject) =>
        Reach(rig, aside) != aside || CountBefore(rig, aside, subject) > 0;

    /// <summary>How many stand before him.</summary>
    int CountBefore(Transform rig, float aside, Vector3 subject)
    {
        var eye = rig.TransformPoint(Vector3.UnitX * aside);
        var way = subject - eye;
        return PhysicsQuery.SphereCastAll(eye, Width, way, hits, way.Length() - Margin, 1 << Layers.Enemy, Triggers.Ignore);
    }
}

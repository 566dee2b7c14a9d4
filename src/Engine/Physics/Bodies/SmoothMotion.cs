namespace Engine.Physics;

/// <summary>
/// Physics and pictures have rhythms of their own. After a frame's steps, smooth bodies are shown between their last two exact
/// poses; the exact ones are back for the next step, and for everyone who asks the simulation in between.
/// </summary>
internal static class SmoothMotion
{
    static readonly List<SmoothPose> all = new(1024);
    static readonly List<SmoothPose> revealed = new(64);
    static readonly List<PhysicsNode> disturbed = new(16_384);
    static bool isShowing;

    /// <summary>Transforms are being written for the eye; the simulation is not meant.</summary>
    public static bool IsWriting { get; private set; }

    public static void Add(SmoothPose pose)
    {
        all.Add(pose);
        pose.Start();
    }

    public static void Remove(SmoothPose pose)
    {
        Hide(pose);
        all.Remove(pose);
    }

    /// <summary>Back to the exact pose until the next frame.</summary>
    public static void Hide(SmoothPose pose)
    {
        if (!pose.IsShown)
            return;
        IsWriting = true;
        pose.Hide();
        Settle();
    }

    public static void BeginStep()
    {
        HideAll();
        foreach (var pose in all)
            pose.Start();
    }

    /// <summary>After the steps of a frame, if there were any.</summary>
    public static void Show()
    {
        if (all.Count == 0)
            return;
        // Whoever was put elsewhere since the last step begins there.
        PhysicsWorld.Sync();
        // Without a step between, only the game has moved whoever stood still.
        if (isShowing)
            foreach (var pose in all)
                if (!pose.IsShown)
                    pose.Start();
        HideAll();
        IsWriting = isShowing = true;
        foreach (var pose in all)
            pose.Show(Time.PhysicsFraction);
        Settle();
    }

    /// <summary>Brings an object to its exact place, until <see cref="Cover"/>.</summary>
    public static void Reveal(SceneObject at)
    {
        if (!isShowing)
            return;
        IsWriting = true;
        for (var above = at; above.Exists(); above = above.Parent)
            if (above.Transform.Watcher is PhysicsNode { Body.Smooth: { IsShown: true } pose })
            {
                pose.Hide();
                revealed.Add(pose);
            }
        IsWriting = false;
    }

    public static void Cover()
    {
        if (revealed.Count == 0)
            return;
        IsWriting = true;
        foreach (var pose in revealed)
            pose.ShowAgain();
        revealed.Clear();
        Settle();
    }

    /// <summary>Something on or below a smooth body was moved for the eye.</summary>
    public static void Disturb(PhysicsNode node) => disturbed.Add(node);

    public static void Reset()
    {
        all.Clear();
        isShowing = false;
    }

    static void HideAll()
    {
        if (!isShowing)
            return;
        IsWriting = true;
        foreach (var pose in all)
            if (pose.IsShown)
                pose.Hide();
        isShowing = false;
        Settle();
    }

    static void Settle()
    {
        foreach (var node in disturbed)
            node.Settle();
        disturbed.Clear();
        IsWriting = false;
    }
}

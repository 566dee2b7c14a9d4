namespace Engine.Timing;

/// <summary>The clocks of the game. Seconds; constant within one frame or one physics step.</summary>
public static class Time
{
    /// <summary>Many rules count steps, so this length is for good.</summary>
    public const float PhysicsStep = 0.02f;

    const float LongestFrame = 0.1f;
    const float ShortestFrame = 0.0001f;

    static double now, physicsNow, realNow, sceneLoadedAt, unspent;
    static float frameDelta = PhysicsStep;

    /// <summary>Speed of the game clock. Menus hold it at 0.0001, never at 0.</summary>
    public static float Scale { get; set; } = 1;

    public static bool InPhysicsStep { get; private set; }

    /// <summary>Inside a physics step the step's length, else the frame's, both in game time.</summary>
    public static float Delta => InPhysicsStep ? PhysicsStep : frameDelta;

    public static float RealDelta { get; private set; } = PhysicsStep;

    /// <summary>The frame's length with single slow frames smoothed away.</summary>
    public static float SmoothDelta { get; private set; } = PhysicsStep;

    public static float Now => (float)(InPhysicsStep ? physicsNow : now);

    public static float PhysicsNow => (float)physicsNow;

    public static float RealNow => (float)realNow;

    public static float SinceSceneLoaded => (float)(now - sceneLoadedAt);

    public static int FrameCount { get; private set; }

    /// <summary>How far this frame lies between the last physics step and the next one, 0 to 1.</summary>
    public static float PhysicsFraction => (float)(unspent / PhysicsStep);

    internal static double Exact => now;

    internal static double ExactReal => realNow;

    internal static void BeginFrame(float realDelta)
    {
        RealDelta = Math.Clamp(realDelta, ShortestFrame, LongestFrame);
        frameDelta = RealDelta * Scale;
        SmoothDelta += (frameDelta - SmoothDelta) * 0.2f;
        realNow += RealDelta;
        now += frameDelta;
        unspent += frameDelta;
        FrameCount++;
    }

    internal static bool TakePhysicsStep()
    {
        // Half a millionth of slack, so that frames of exactly one step get exactly one step.
        if (unspent < PhysicsStep - 5e-7)
            return false;
        unspent = Math.Max(0, unspent - PhysicsStep);
        physicsNow += PhysicsStep;
        return InPhysicsStep = true;
    }

    internal static void EndPhysicsStep() => InPhysicsStep = false;

    internal static void SceneLoaded() => sceneLoadedAt = now;

    internal static void Reset()
    {
        now = physicsNow = realNow = sceneLoadedAt = unspent = 0;
        frameDelta = RealDelta = SmoothDelta = PhysicsStep;
        Scale = 1;
        InPhysicsStep = false;
        FrameCount = 0;
    }
}

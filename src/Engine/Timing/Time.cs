namespace Engine.Timing;

/// <summary>The clocks of the game. Seconds; constant within one frame or one physics step.</summary>
public static class Time
{
    /// <summary>Many rules count steps, so this length is for good.</summary>
    public const float PhysicsStep = 0.02f;

    const float LongestFrame = 0.1f;
    const float ShortestFrame = 0.0001f;

    /// <summary>Frames of exactly one step get exactly one step.</summary>
    const double Slack = 5e-7;

    static double now, physicsNow, realNow, sceneLoadedAt, unspent, steppedFrameAt;
    static float frameDelta = PhysicsStep;
    static int steppedFrame;

    /// <summary>
    /// Time is told by a script, as in tests, and not by a clock. Then frames wait for what is built beside them, and long jobs are
    /// shared out by the piece, so that the same script leads to the same frames on every machine.
    /// </summary>
    public static bool IsScripted { get; set; }

    /// <summary>Speed of the game clock. Menus hold it at 0.0001, never at 0.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>A menu is open, or something else that holds the world.</summary>
    public static bool StandsStill => Scale < 0.01f;

    public static bool InPhysicsStep { get; private set; }

    /// <summary>Inside a physics step the step's length, else the frame's, both in game time.</summary>
    public static float Delta => InPhysicsStep ? PhysicsStep : frameDelta;

    public static float RealDelta { get; private set; } = PhysicsStep;

    /// <summary>The frame's length with single slow frames smoothed away.</summary>
    public static float SmoothDelta { get; private set; } = PhysicsStep;

    public static float Now => (float)ExactNow;

    public static float PhysicsNow => (float)physicsNow;

    public static float RealNow => (float)realNow;

    /// <summary>
    /// The same clocks for comparing moments. They tell two frames or steps apart after days of play, and under a menu.
    /// </summary>
    public static double ExactNow => InPhysicsStep ? physicsNow : now;

    public static double ExactPhysicsNow => physicsNow;

    public static double ExactRealNow => realNow;

    public static float SinceSceneLoaded => (float)(now - sceneLoadedAt);

    public static int FrameCount { get; private set; }

    /// <summary>How far this frame lies between the last physics step and the next one, 0 to 1.</summary>
    public static float PhysicsFraction => (float)(unspent / PhysicsStep);

    /// <summary>Physics steps that this frame still has, the present one included.</summary>
    internal static int StepsLeft => 1 + (int)((unspent + Slack) / PhysicsStep);

    /// <summary>
    /// Game seconds from the frame before the last steps to the frame before the present ones: what was moved in frames took so
    /// long for its way.
    /// </summary>
    internal static float BetweenSteppedFrames { get; private set; } = PhysicsStep;

    /// <summary>Game time as of the present frame, inside a physics step too.</summary>
    internal static double FrameTime => now;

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
        if (unspent < PhysicsStep - Slack)
            return false;
        if (steppedFrame != FrameCount)
            BeginSteps();
        unspent = Math.Max(0, unspent - PhysicsStep);
        physicsNow += PhysicsStep;
        return InPhysicsStep = true;
    }

    internal static void EndPhysicsStep() => InPhysicsStep = false;

    static void BeginSteps()
    {
        var before = now - frameDelta;
        BetweenSteppedFrames = before > steppedFrameAt ? (float)(before - steppedFrameAt) : PhysicsStep;
        (steppedFrame, steppedFrameAt) = (FrameCount, before);
    }

    internal static void SceneLoaded() => sceneLoadedAt = now;

    /// <summary>Lets time pass without frames, as if the game had been played for so long.</summary>
    internal static void Skip(double seconds)
    {
        now += seconds;
        physicsNow += seconds;
        realNow += seconds;
    }

    internal static void Reset()
    {
        now = physicsNow = realNow = sceneLoadedAt = unspent = steppedFrameAt = 0;
        steppedFrame = 0;
        BetweenSteppedFrames = PhysicsStep;
        frameDelta = RealDelta = SmoothDelta = PhysicsStep;
        Scale = 1;
        InPhysicsStep = false;
        FrameCount = 0;
    }
}

namespace Engine;

/// <summary>One frame of the game, in the order on which everybody relies.</summary>
public static class Loop
{
    /// <summary>A scene that was built in the background comes to life over several frames, in which the world stands still.</summary>
    static bool isSettling;

    /// <summary>The game has been asked to end; the window closes after this frame.</summary>
    public static bool IsOver { get; private set; }

    internal static bool InFrame { get; private set; }

    public static void Quit() => IsOver = true;

    public static void Frame(float realDelta)
    {
        InFrame = true;
        Preferences.BeginFrame();
        try
        {
            Step(realDelta);
        }
        finally
        {
            // Whoever plays on after a fault goes on as after any other frame, and what was earned is saved.
            Time.EndPhysicsStep();
            Preferences.EndFrame();
            InFrame = false;
        }
    }

    static void Step(float realDelta)
    {
        Time.BeginFrame(isSettling ? 0 : realDelta);
        Input.Update();
        // A new scene is work enough for one frame; its first physics steps follow in the next.
        var isBusy = SceneLoader.Update(out var comesSlowly);
        isSettling = comesSlowly || isSettling && !Settle();
        if (!isSettling)
            Play(isBusy);
        CanvasWorld.Update();
        if (!isSettling)
            EndOfFrame();
        SoundWorld.Update();
        World.DestroyDoomed();
        RenderWorld.Update();
    }

    /// <summary>Wakes some more of the new scene. Answers true when all of it is awake.</summary>
    static bool Settle() =>
        SceneLoader.Settle(SceneLoader.SettlingMilliseconds) && Life.RunFirstFrames(SceneLoader.SettlingMilliseconds);

    static void Play(bool isBusy)
    {
        while (!isBusy && Time.TakePhysicsStep())
            PhysicsStep();
        SmoothMotion.Show();

        CanvasWorld.DispatchPointers();
        Life.RunFirstFrames();
        ComponentClass.Call(Callbacks.Frame);
        DelayedCalls.Run();
        RoutineWorld.Step(RoutineMoment.Frame);
        NavigationWorld.Update();
        AnimationWorld.Update();
        ComponentClass.Call(Callbacks.LateFrame);
        ParticleWorld.Update();
    }

    static void EndOfFrame()
    {
        ComponentClass.Call(Callbacks.EndOfFrame);
        RoutineWorld.Step(RoutineMoment.EndOfFrame);
    }

    static void PhysicsStep()
    {
        SmoothMotion.BeginStep();
        Life.RunFirstFrames();
        ComponentClass.Call(Callbacks.PhysicsStep);
        Life.RunFirstFrames();
        PhysicsWorld.Step();
        RoutineWorld.Step(RoutineMoment.PhysicsStep);
        Time.EndPhysicsStep();
    }

    internal static void Reset()
    {
        InFrame = IsOver = isSettling = false;
        Time.Reset();
        Input.Reset();
        PhysicsWorld.Reset();
        CanvasWorld.Reset();
        NavigationWorld.Reset();
        AnimationWorld.Reset();
        ParticleWorld.Reset();
        SoundWorld.Reset();
        RenderWorld.Reset();
    }
}

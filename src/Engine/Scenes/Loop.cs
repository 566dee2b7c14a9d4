namespace Engine.Scenes;

/// <summary>One frame of the game, in the order on which everybody relies.</summary>
public static class Loop
{
    /// <summary>The game has been asked to end; the window closes after this frame.</summary>
    public static bool IsOver { get; private set; }

    internal static bool InFrame { get; private set; }

    public static void Quit() => IsOver = true;

    public static void Frame(float realDelta)
    {
        InFrame = true;
        Preferences.BeginFrame();
        Time.BeginFrame(realDelta);
        Input.Update();
        // A new scene is work enough for one frame; its first physics steps follow in the next.
        var isBusy = SceneLoader.Update();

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
        CanvasWorld.Update();
        ComponentClass.Call(Callbacks.EndOfFrame);
        RoutineWorld.Step(RoutineMoment.EndOfFrame);
        SoundWorld.Update();
        World.DestroyDoomed();
        RenderWorld.Update();
        Preferences.EndFrame();
        InFrame = false;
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
        InFrame = IsOver = false;
        Time.Reset();
        Input.Reset();
        PhysicsWorld.Reset();
        CanvasWorld.Reset();
        NavigationWorld.Reset();
        AnimationWorld.Reset();
        ParticleWorld.Reset();
        SoundWorld.Reset();
    }
}

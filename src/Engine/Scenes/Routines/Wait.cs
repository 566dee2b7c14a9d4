namespace Engine.Scenes;

/// <summary>
/// What a routine can yield to be left alone for a while. Holds no state of the wait, so one instance serves many.
/// </summary>
public abstract class Wait
{
    public virtual RoutineMoment Moment => RoutineMoment.Frame;

    public abstract bool IsOver(Routine routine);
}

public sealed class WaitSeconds(float seconds) : Wait
{
    public override bool IsOver(Routine routine) => Time.FrameTime - routine.WaitingSince >= seconds;
}

public sealed class WaitRealSeconds(float seconds) : Wait
{
    public override bool IsOver(Routine routine) => Time.ExactRealNow - routine.WaitingSinceReal >= seconds;
}

public sealed class WaitUntil(Func<bool> condition) : Wait
{
    public override bool IsOver(Routine routine) => condition();
}

public sealed class WaitEndOfFrame : Wait
{
    public static readonly WaitEndOfFrame Instance = new();

    public override RoutineMoment Moment => RoutineMoment.EndOfFrame;

    public override bool IsOver(Routine routine) => true;
}

public sealed class WaitPhysicsStep : Wait
{
    public static readonly WaitPhysicsStep Instance = new();

    public override RoutineMoment Moment => RoutineMoment.PhysicsStep;

    public override bool IsOver(Routine routine) => true;
}

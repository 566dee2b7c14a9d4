namespace App.AI;

/// <summary>Keeps to a post, and runs back when it was drawn away.</summary>
public sealed class GuardAIModule : PostAIModule
{
    /// <summary>Metres from the post beyond which it runs, and runs fast.</summary>
    const float RunDistance = 10, RunFastDistance = 20;

    Transform? guardPosition;
    bool isAgressive;

    protected override void OnEnabled() => guardPosition = Blackboard.GuardPosition;

    protected override void OnFrame()
    {
        isAgressive |= UpdateAgressiveBehaviour();
        if (isAgressive || !guardPosition.Exists())
            return;
        if (IsOnPosition)
            StandAt(guardPosition);
        else
            WalkTo(guardPosition, DistanceTo(guardPosition) switch
            {
                > RunFastDistance => NavmeshWalkerSpeed.RunFast,
                > RunDistance => NavmeshWalkerSpeed.Run,
                _ => NavmeshWalkerSpeed.Walk,
            });
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        isAgressive = false;
    }
}

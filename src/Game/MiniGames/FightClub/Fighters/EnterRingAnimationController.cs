namespace App.Minigames;

public delegate void EnterRignEventHandler(EnterRingAnimationController controller);

/// <summary>Brings a fighter from his door to his place in the ring, where he shows off before the fight.</summary>
public sealed class EnterRingAnimationController : Component
{
    /// <summary>Whoever has crossed these is in the ring. By x, in the world.</summary>
    public const float LEFT_TEAM_MAX_X = -9, RIGHT_TEAM_MIN_X = 2;

    /// <summary>What a fighter does who is looked at on a card, in place of an entrance.</summary>
    const int CameraPreview = -1;

    /// <summary>Far below the hall, in metres; no two stand close to each other there.</summary>
    const int PreviewDepth = -40, PreviewSpread = 1000;

    static readonly Vector3 eyes = new(0, 1.8f, 0);

    PlayerAnimatorHandler animatorHandler = null!;
    RigidbodyHelper rigidbody = null!;
    NavigationAgent agent = null!;
    NavmeshWalker walker = null!;
    EntranceTargetPoint? targetPosition;
    Transform? initPosition;
    bool isLeft;

    /// <summary>On his way, or giving his show.</summary>
    bool isEntering;

    public event EnterRignEventHandler? OnReachedDestination;

    public event EnterRignEventHandler? OnEntranceCompleted;

    public BaseFighter Fighter { get; private set; } = null!;

    /// <summary>For cameras that watch him come in.</summary>
    public Transform NpcLookAtTarget { get; private set; } = null!;

    bool HasCrossedLine => isLeft ? Transform.Position.X > LEFT_TEAM_MAX_X : Transform.Position.X < RIGHT_TEAM_MIN_X;

    bool HasArrived => agent.HasPath && !agent.PathPending && agent.RemainingDistance <= agent.stoppingDistance;

    /// <param name="instant">Is there at once, without a show.</param>
    public void MoveToRing(EntranceTargetPoint destination, bool isLeft, bool instant)
    {
        (targetPosition, this.isLeft, isEntering) = (destination, isLeft, true);
        if (instant)
        {
            WarpToDestionation();
            return;
        }
        agent.Enabled = walker.Enabled = true;
        walker.FollowTransform(this, destination.Transform, NavmeshWalkerSpeed.Run);
    }

    public void WarpToDestionation()
    {
        Transform.Position = targetPosition!.Transform.Position;
        DoneWalk(instant: true);
    }

    public void DoneWalk(bool instant)
    {
        if (targetPosition.OrNull() is not { } place)
            return;
        StopWalking();
        foreach (var show in animatorHandler.Animator.FindScripts<FightEntranceBehavior>())
            show.Exit = OnEntranceExit;
        Transform.Rotation = place.Transform.Rotation;
        OnReachedDestination?.Invoke(this);
        if (instant)
            OnEntranceExit();
        else
            ShowOff();
    }

    /// <summary>Once when he comes in, and for as long as the hall looks at him when he has won.</summary>
    public void ShowOff() =>
        (animatorHandler.Forward, animatorHandler.FightClubEntranceID) = (0, Chance.Range(1, animatorHandler.FightClubEntranceCount));

    public void OnEntranceExit()
    {
        if (!isEntering)
            return;
        ResetController();
        OnEntranceCompleted?.Invoke(this);
    }

    /// <summary>Whatever he was about to do in the ring.</summary>
    public void ResetController()
    {
        isEntering = false;
        StopWalking();
        StandStill();
    }

    /// <summary>Back to where he waits, or to another place.</summary>
    public void Prepare(Transform? spawnPoint)
    {
        initPosition = spawnPoint.OrNull() ?? initPosition;
        if (initPosition.Exists())
            Transform.SetPose(initPosition.Position, initPosition.Rotation);
    }

    public void SwitchToCameraPreviewMode()
    {
        ResetController();
        Transform.Position = new(Spread(), PreviewDepth, Spread());
        rigidbody.SetKinematic(true, this);
        animatorHandler.FightClubEntranceID = CameraPreview;

        static int Spread() => Chance.Range(-PreviewSpread, PreviewSpread);
    }

    public void SwitchToCameraFromPreviewMode()
    {
        Prepare(null);
        rigidbody.SetKinematic(false, this);
        StandStill();
    }

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        rigidbody = this.GetComponentSafe<RigidbodyHelper>()!;
        agent = this.GetComponentSafe<NavigationAgent>()!;
        walker = FindBelow<NavmeshWalker>(includeInactive: true)!;
        Fighter = this.GetComponentSafe<BaseFighter>()!;
        var point = new SceneObject("lookAtTarget") { Transform = { LocalPosition = eyes } };
        Object.Children.Add(point);
        NpcLookAtTarget = point.Transform;
        ResetController();
    }

    protected override void OnFrame()
    {
        if (targetPosition.Exists() && (HasArrived || HasCrossedLine))
            DoneWalk(instant: false);
    }

    void StopWalking()
    {
        targetPosition = null;
        walker.Stop();
        agent.Enabled = walker.Enabled = false;
    }

    void StandStill() => (animatorHandler.FightClubEntranceID, animatorHandler.Forward) = (0, 0);
}

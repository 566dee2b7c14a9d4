namespace App.Minigames.HairDressing;

/// <summary>Walks a customer from place to place, and tells when he is there.</summary>
public sealed class CustomerNavMeshWalker : Component
{
    static readonly NameHash forwardParamID = "Forward";

    /// <summary>Makes the legs walk.</summary>
    public float forwardParamValue = 0.5f;

    NavigationAgent navMeshAgent = null!;
    Animator animator = null!;
    bool isTargetInitialized, isLeavePoint;

    public Action? OnStandPosition { get; set; }

    public Action? OnLeavePosition { get; set; }

    bool IsThere => !navMeshAgent.PathPending && navMeshAgent.RemainingDistance <= navMeshAgent.stoppingDistance
        && (!navMeshAgent.HasPath || navMeshAgent.Velocity == Vector3.Zero);

    protected override void OnCreated()
    {
        (navMeshAgent, animator) = (Find<NavigationAgent>()!, Find<Animator>()!);
        animator.rootMotion = false;
    }

    protected override void OnFrame()
    {
        if (!isTargetInitialized)
            return;
        animator.SetFloat(forwardParamID, forwardParamValue);
        if (IsThere)
            Arrive();
    }

    public void MoveTo(Vector3 target, bool isLeavePoint)
    {
        this.isLeavePoint = isLeavePoint;
        navMeshAgent.Enabled = true;
        SetEnabled(true);
        navMeshAgent.SetDestination(target);
        isTargetInitialized = true;
    }

    /// <summary>Off, he turns, sits down and gets up by himself, and others still make way for him.</summary>
    public void SetEnabled(bool isEnabled) => navMeshAgent.IsStopped = !isEnabled;

    /// <summary>Steps are not heard on this floor.</summary>
    public void RightFootSplash() { }

    public void LeftFootSplash() { }

    void Arrive()
    {
        animator.SetFloat(forwardParamID, 0);
        isTargetInitialized = false;
        SetEnabled(false);
        (isLeavePoint ? OnLeavePosition : OnStandPosition)?.Invoke();
    }
}

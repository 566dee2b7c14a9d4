namespace App.AI;

/// <summary>What patrols and guards have in common: they stop at a place, face as it does, and may turn hostile.</summary>
public abstract class PostAIModule : AbstractAIScript
{
    /// <summary>Metres up to which somebody on foot is noticed.</summary>
    [Authored] float m_AggressiveRange = 20;

    const float ArrivedDistance = 0.5f;

    /// <summary>Degrees by which nobody turns.</summary>
    const float FacesAlready = 0.5f;

    PlayerModel player = null!;
    NavigationAgent? agent;

    protected NavmeshWalker Walker { get; private set; } = null!;

    protected AITransitions Transitions { get; private set; } = null!;

    protected EnemyBlackboard Blackboard => Transitions.Blackboard;

    protected bool IsOnPosition { get; set; }

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        agent = ComponentsRoot.Find<NavigationAgent>();
        Walker = this.GetComponentSafe<NavmeshWalker>()!;
        Transitions = this.GetComponentSafe<AITransitions>()!;
    }

    protected override void OnDisabled()
    {
        Walker.Stop();
        IsOnPosition = false;
    }

    /// <summary>Answers whether the player has just provoked this person by being here.</summary>
    protected bool UpdateAgressiveBehaviour()
    {
        if (!Blackboard.IsForceAgressive || !player.Transform.Exists() || player.Health.OrNull()?.Dead() == true
            || player.PlayerMonitor.OrNull()?.IsSittingInAnyVehicle() == true
            || Vector3.Distance(ComponentsRoot.Position, player.Transform.Position) > m_AggressiveRange)
            return false;
        Transitions.TurnHostile();
        return true;
    }

    protected float DistanceTo(Transform place) => Vector3.Distance(ComponentsRoot.Position, place.Position);

    protected void WalkTo(Transform place, NavmeshWalkerSpeed speed)
    {
        IsOnPosition = DistanceTo(place) <= ArrivedDistance;
        if (Walker.TargetTransform != place || Walker.Speed != speed)
            Walker.FollowTransform(this, place, speed);
    }

    protected void StandAt(Transform place)
    {
        Walker.Stop();
        var forward = Maths.SafeNormalize(Maths.Flat(place.Forward));
        if (forward == Vector3.Zero || Maths.Angle(ComponentsRoot.Forward, forward) < FacesAlready)
            return;
        agent.OrNull()?.updateRotation = false;
        ComponentsRoot.Forward = forward;
        agent.OrNull()?.updateRotation = true;
    }
}

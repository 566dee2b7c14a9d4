namespace App.Fighting;

/// <summary>Lets a body copy its figure in those states of a movement in which two bodies move as one.</summary>
sealed class FigureFollower
{
    /// <summary>
    /// Metres from his figure, or from the other one of a grab, at which somebody has got away, by a teleport, say. No grab takes the two
    /// so far apart.
    /// </summary>
    public const float Away = 2;

    readonly FightMovementHandler movement;
    readonly RigidbodyHelper? body;
    readonly AnimationSimulator? simulator;
    readonly bool isVictim;

    public FigureFollower(FightMovementHandler movement, RigidbodyHelper? body, AnimationSimulator? simulator, bool isVictim)
    {
        (this.movement, this.body, this.simulator, this.isVictim) = (movement, body, simulator, isVictim);
        movement.OnAnimationChange += Change;
    }

    /// <summary>After the animation of every frame. False for whoever has got away: nothing fetches him back.</summary>
    public bool Follow(Transform who)
    {
        if (movement.AnimationDefinition is not { kinematic: true } || !simulator.Exists())
            return true;
        var figure = (isVictim ? simulator.victimAnimator : simulator.animator).Transform;
        if (Vector3.Distance(who.Position, figure.Position) > Away)
            return false;
        who.SetPose(figure.Position, figure.Rotation);
        return true;
    }

    void Change(AnimationDefinition? old, AnimationDefinition? next)
    {
        if (old is { kinematic: true })
            Stop();
        body.OrNull()?.SetKinematic(next is { kinematic: true }, setBy: this);
        if (next is { kinematic: true })
            Run(next.Hash);
    }

    void Run(int state)
    {
        if (isVictim)
            simulator.OrNull()?.RunVictimSimulation(state);
        else
            simulator.OrNull()?.RunSimulation(state);
    }

    void Stop()
    {
        if (isVictim)
            simulator.OrNull()?.StopVictimSimulation();
        else
            simulator.OrNull()?.StopSimulation();
    }
}

namespace App.AI;

/// <summary>Takes somebody around what no path knows of, a car say, when he pushes against it in vain.</summary>
sealed class SideStep(AbstractAIScript person)
{
    /// <summary>Seconds of pushing after which he tries another way.</summary>
    const float Patience = 1.5f;

    /// <summary>Metres a second: below it somebody is held up.</summary>
    const float Standing = 0.25f;

    /// <summary>Seconds to the side, degrees, and metres that are free there.</summary>
    const float Duration = 1.4f, Sideways = 100, FreeWay = 0.6f;

    static readonly int obstacles = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Impact, Layers.Enemy);

    readonly DurationTimer heldUpTimer = new(), sideTimer = new();
    Vector3 course;

    /// <summary>Answers whether he has pushed against something long enough to try another way.</summary>
    public bool IsHeldUp(bool wantsToWalk, Vector3 velocity)
    {
        if (!wantsToWalk || velocity.Length() > Standing)
            heldUpTimer.Stop();
        else if (!heldUpTimer.Running())
            heldUpTimer.Run(Patience);
        if (!heldUpTimer.Done())
            return false;
        heldUpTimer.Stop();
        return true;
    }

    /// <summary>Steps to a side of where he wanted to go, or back when he is wedged in.</summary>
    public void Begin(Vector3 wanted)
    {
        var ahead = wanted == Vector3.Zero ? person.ComponentsRoot.Forward : Maths.SafeNormalize(wanted);
        var side = Chance.OneIn(2) ? Sideways : -Sideways;
        course = Turned(ahead, side);
        if (!IsFree(course))
            course = Turned(ahead, -side);
        if (!IsFree(course))
            course = -ahead;
        course *= 0.5f;
        sideTimer.Run(Duration);
    }

    public bool IsOn(out Vector3 course)
    {
        course = this.course;
        return sideTimer.InProgress();
    }

    public void End() => sideTimer.Stop();

    static Vector3 Turned(Vector3 course, float degrees) => Vector3.Transform(course, Maths.Euler(0, degrees));

    /// <summary>Whatever he touches already doesn't count, so it begins within his own body.</summary>
    bool IsFree(Vector3 course) => !PhysicsQuery.SphereCast(
        person.ComponentsRoot.Position + Vector3.UnitY, 0.1f, course, out _, FreeWay, obstacles, Triggers.Ignore);
}

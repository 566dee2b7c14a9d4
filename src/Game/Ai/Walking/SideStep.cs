namespace App.AI;

/// <summary>
/// Takes somebody around what no path knows of when he pushes against it in vain.
/// </summary>
sealed class SideStep(AbstractAIScript person, CharacterControl? body)
{
    /// <summary>Seconds of pushing after which he tries another way, and metres by which he
    /// gets on meanwhile if nothing is wrong.</summary>
    const float Patience = 2.2f, Headway = 0.9f;

    /// <summary>Seconds to the side, degrees, and metres that are free there.</summary>
    const float Duration = 1.4f, Sideways = 100, FreeWay = 0.6f;

    /// <summary>Metres of half of his width on either side, a little less than he needs.</summary>
    const float Shoulder = 0.135f;

    /// <summary>Metres to a vehicle that holds him up, and seconds in which he turns and steps back from it, or along it.</summary>
    const float Touching = 1, BackDuration = 1.6f, AlongDuration = 2.6f;

    /// <summary>The share of full speed at which he does all this: a walk, and its metres a second.</summary>
    const float Pace = 0.5f, Speed = 1.5f;

    static readonly int obstacles = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Impact, Layers.Enemy);

    readonly DurationTimer heldUpTimer = new(), sideTimer = new();
    Vector3 course, begin;

    /// <summary>Answers whether he has pushed against something long enough to try another way.
    /// Whoever slides along it gets nowhere, too.</summary>
    public bool IsHeldUp(bool wantsToWalk)
    {
        var here = person.ComponentsRoot.Position;
        if (!wantsToWalk || !heldUpTimer.Running() || Vector3.Distance(here, begin) > Headway)
        {
            begin = here;
            heldUpTimer.Run(Patience);
        }
        if (!heldUpTimer.Done())
            return false;
        heldUpTimer.Stop();
        return true;
    }

    /// <summary>Steps to a side of where he wanted to go, or back; when he is wedged in, he stands for a while.</summary>
    /// <param name="goal">What he sees of the way: his steps already follow whatever he pushes against.</param>
    public void Begin(Vector3 wanted, Vector3 goal)
    {
        if (StepsAwayFromVehicle(Maths.SafeNormalize(Maths.Flat(goal - person.ComponentsRoot.Position))))
            return;
        var ahead = wanted == Vector3.Zero ? person.ComponentsRoot.Forward : Maths.SafeNormalize(wanted);
        var side = Chance.OneIn(2) ? Sideways : -Sideways;
        course = Turned(ahead, side);
        if (!IsFree(course))
            course = Turned(ahead, -side);
        if (!IsFree(course))
            course = -ahead;
        if (!IsFree(course))
            course = Vector3.Zero;
        course *= Pace;
        sideTimer.Run(Duration);
    }

    public bool IsOn(out Vector3 course)
    {
        course = this.course;
        return sideTimer.InProgress();
    }

    public void End() => sideTimer.Stop();

    /// <summary>Nobody steps off a quay or a roof. It is where he looks that his legs take him, also while he still turns.</summary>
    /// <param name="span">Seconds until he asks again.</param>
    public bool HasGround(float span) => HasGround(person.ComponentsRoot.Forward * (FreeWay + Speed * span));

    /// <summary>Paths lead around vehicles, as he sees from one step behind. Of war machines they know nothing.</summary>
    bool StepsAwayFromVehicle(Vector3 ahead)
    {
        if (ahead == Vector3.Zero || !Meets(Vector3.Zero, 0.1f, ahead, Touching, out var hit)
            || !hit.Collider.TryFindAbove<VehicleComponents>(out var vehicle))
            return false;
        var isKnown = vehicle.Find<NavigationObstacle>().Exists();
        var way = isKnown ? -ahead : ToNearerSide(vehicle, ahead);
        if (!IsFree(way))
            return false;
        course = way * Pace;
        sideTimer.Run(isKnown ? BackDuration : AlongDuration);
        return true;
    }

    /// <summary>A little back as well: right along it his shoulder would touch it.</summary>
    Vector3 ToNearerSide(VehicleComponents vehicle, Vector3 ahead) => Turned(ahead,
        Vector3.Dot(person.ComponentsRoot.Position - vehicle.Transform.Position, Turned(ahead, 90)) < 0 ? -Sideways : Sideways);

    static Vector3 Turned(Vector3 course, float degrees) => Vector3.Transform(course, Maths.Euler(0, degrees));

    bool HasGround(Vector3 way) => !body.Exists() || body.TestWay(way);

    /// <summary>For both of his shoulders.</summary>
    bool IsFree(Vector3 course)
    {
        var right = Turned(course, 90) * Shoulder;
        return !Meets(right, Shoulder, course, FreeWay, out _) && !Meets(-right, Shoulder, course, FreeWay, out _)
            && HasGround(course * FreeWay);
    }

    /// <summary>Whatever he touches already doesn't count, so it begins within his own body.</summary>
    bool Meets(Vector3 aside, float radius, Vector3 course, float distance, out RayHit hit) => PhysicsQuery.SphereCast(
        person.ComponentsRoot.Position + Vector3.UnitY + aside, radius, course, out hit, distance, obstacles, Triggers.Ignore);
}

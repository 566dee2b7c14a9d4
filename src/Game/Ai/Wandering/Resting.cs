namespace App.AI;

/// <summary>The way of one person to a place to rest, what he does there, and off it again.</summary>
sealed class Resting
{
    /// <summary>Metres from the place to where a path ends, and a second for the last steps.</summary>
    const float ArrivedDistance = 0.9f, SmallStep = 0.6f;

    /// <summary>Metres up to which nobody turns round for a step to the side or back.</summary>
    const float OneStep = 0.3f;

    /// <summary>Degrees a second, those for which nobody turns, and those for which nobody does who is busy.</summary>
    const float TurnSpeed = 130, Exact = 3, Tolerance = 25;

    /// <summary>Metres up to which one is on the spot.</summary>
    const float OnTheSpot = 0.02f;

    /// <summary>Metres up to which the player is worth turning to.</summary>
    const float PlayerDistance = 28;

    /// <summary>Seconds until somebody gives a seat up that he can't reach.</summary>
    const float Patience = 25;

    static readonly int people = Layers.Mask(Layers.Player, Layers.Enemy);
    static readonly Collider[] near = new Collider[16];

    readonly DurationTimer timer = new();
    readonly Transform? player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
    readonly PastimeAIModule person;
    readonly NavmeshWalker walker;
    readonly PlayerAnimatorHandler? animator;
    readonly RigidbodyHelper? body;
    readonly CapsuleCollider? figure;
    readonly Activity activity;
    readonly Greeting greeting;
    RestingPlace? place;
    bool isThere, isBusy;

    public Resting(PastimeAIModule person, NavmeshWalker walker)
    {
        (this.person, this.walker) = (person, walker);
        animator = person.ComponentsRoot.Find<PlayerAnimatorHandler>();
        body = person.ComponentsRoot.Find<RigidbodyHelper>();
        figure = person.ComponentsRoot.Find<CapsuleCollider>();
        activity = new(person);
        greeting = new(person, activity);
    }

    /// <summary>Also somebody whose bench has just been broken has to get up first.</summary>
    public bool IsOver => !isThere && !place.Exists();

    /// <summary>Has been here for ever, and stays.</summary>
    public bool IsSettled { get; private set; }

    /// <summary>What the place is good for looking at.</summary>
    public Transform? Sight => isThere ? place.OrNull()?.sight : null;

    public void Begin(RestingPlace place)
    {
        (this.place, isThere) = (place, false);
        place.Guest = person;
        walker.GoToPosition(person, place.Approach, NavmeshWalkerSpeed.Walk);
        timer.Run(Patience);
    }

    /// <summary>Is there already.</summary>
    public void Settle(RestingPlace place)
    {
        this.place = place;
        place.Guest = person;
        person.ComponentsRoot.SetPose(place.Transform.Position, Facing(place));
        Arrive();
        IsSettled = true;
        if (!place.isSeat)
            BeBusy(place, isUnderWay: true);
    }

    public void Update()
    {
        if (!place.Exists())
            End();
        else if (isThere)
            Stay(place);
        else if (timer.Done())
            End();
        else if (Vector3.Distance(person.ComponentsRoot.Position, place.Approach) < ArrivedDistance)
            Arrive();
        else if (walker.State == NavmeshWalkerState.Stay)
            End();
    }

    public void End()
    {
        if (place.Exists())
            place.Guest = null;
        place = null;
        if (!isThere)
            return;
        isThere = IsSettled = false;
        StopBeingBusy(isFrightened: true);
        walker.Steps = Vector3.Zero;
        body.OrNull()?.SetKinematic(false, person);
    }

    void Arrive()
    {
        isThere = true;
        walker.Stop();
        body.OrNull()?.SetKinematic(true, person);
        timer.Run(Chance.Range(place!.shortestStay, place.longestStay));
    }

    void Stay(RestingPlace place)
    {
        if (place.IsDeserted || !IsSettled && timer.Done())
            Leave(place);
        else if (Vector3.Distance(person.ComponentsRoot.Position, place.Transform.Position) < OnTheSpot
            && Maths.Angle(person.ComponentsRoot.Rotation, Facing(place)) < (isBusy ? Tolerance : Exact))
            BeBusy(place, isUnderWay: false);
        else if (IsOnFeet())
            TryStep(place.Transform.Position, Facing(place));
    }

    void BeBusy(RestingPlace place, bool isUnderWay)
    {
        if (!isBusy)
        {
            isBusy = true;
            walker.Steps = Vector3.Zero;
            activity.Begin(Choose(place), place.isSeat, isUnderWay);
        }
        activity.Update();
        greeting.Update();
        if (animator.Exists())
            animator.SitDown = place.isSeat;
    }

    Occupation? Choose(RestingPlace place)
    {
        var occupation = place.occupations.Length == 0 ? null : Chance.Of(place.occupations);
        return (person.wearsSkirts ? occupation?.inSkirt : null) ?? (person.IsAthletic ? null : occupation?.unlessAthletic) ?? occupation;
    }

    void StopBeingBusy(bool isFrightened)
    {
        isBusy = false;
        activity.End(isFrightened);
        if (animator.Exists())
            animator.SitDown = false;
    }

    void Leave(RestingPlace place)
    {
        StopBeingBusy(isFrightened: false);
        if (!IsOnFeet())
            return;
        if (!TryStep(place.Approach, place.Transform.Rotation)
            || Vector3.Distance(person.ComponentsRoot.Position, place.Approach) < OnTheSpot)
            End();
    }

    /// <summary>Nobody turns or walks while he gets up or holds on to what he does.</summary>
    bool IsOnFeet()
    {
        activity.Pause();
        return !animator.Exists() || animator.GroundedState.Running;
    }

    /// <summary>Small steps, which the legs take as well. Stands and waits while somebody else is in the way.</summary>
    bool TryStep(Vector3 goal, Quaternion facing)
    {
        var root = person.ComponentsRoot;
        var way = Maths.Flat(goal - root.Position);
        var next = Maths.MoveTowards(root.Position, goal, SmallStep * Time.Delta);
        if (PressesSomebody(next))
        {
            walker.Steps = Vector3.Zero;
            return false;
        }
        // Legs only go ahead.
        if (way.Length() > OneStep)
            facing = Maths.LookRotation(way);
        // Feet go along with each step, and tread on the spot for a turn.
        walker.Steps = way.Length() > 0.05f ? Vector3.Normalize(way) * 0.2f : Vector3.Transform(Vector3.UnitZ, facing) * 0.01f;
        root.SetPose(next, Maths.RotateTowards(root.Rotation, facing, TurnSpeed * Time.Delta));
        return true;
    }

    /// <summary>
    /// Nothing holds up somebody who settles: he would push whoever stands beside him into the wall. From those he touches already
    /// he may still step away.
    /// </summary>
    bool PressesSomebody(Vector3 next)
    {
        if (!figure.Exists())
            return false;
        var (here, middle) = (person.ComponentsRoot.Position, next + figure.center);
        var reach = Vector3.UnitY * (figure.height / 2 - figure.radius);
        var count = PhysicsQuery.OverlapCapsule(middle - reach, middle + reach, figure.radius, near, people, Triggers.Ignore);
        foreach (var other in near.AsSpan(0, count))
            if (other.Object.Root is var somebody && somebody != person.ComponentsRoot.Object
                && Distance(somebody, next) < Distance(somebody, here))
                return true;
        return false;

        static float Distance(SceneObject somebody, Vector3 place) => Maths.Flat(somebody.Transform.Position - place).Length();
    }

    Quaternion Facing(RestingPlace place)
    {
        if (!place.facesPlayer || !player.Exists())
            return place.Transform.Rotation;
        var way = Maths.Flat(player.Position - place.Transform.Position);
        return way.Length() is > 1 and < PlayerDistance ? Maths.LookRotation(way) : place.Transform.Rotation;
    }
}

namespace App.AI;

/// <summary>The way of one person to a place to rest, down onto the seat if it is one, and off it again.</summary>
sealed class Resting(AbstractAIScript person, NavmeshWalker walker)
{
    /// <summary>Metres from the seat to where a path ends, and a second for the last steps.</summary>
    const float ArrivedDistance = 0.9f, SmallStep = 0.9f;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 200;

    /// <summary>Seconds until somebody gives a seat up that he can't reach.</summary>
    const float Patience = 25;

    readonly DurationTimer timer = new();
    readonly PlayerAnimatorHandler? animator = person.ComponentsRoot.Find<PlayerAnimatorHandler>();
    readonly RigidbodyHelper? body = person.ComponentsRoot.Find<RigidbodyHelper>();
    RestingPlace? place;
    bool isThere;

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

    /// <summary>Sits there already.</summary>
    public void Settle(RestingPlace place)
    {
        this.place = place;
        place.Guest = person;
        person.ComponentsRoot.SetPose(place.Transform.Position, place.Transform.Rotation);
        Arrive();
        IsSettled = true;
    }

    public void Update()
    {
        if (!place.Exists())
            End();
        else if (isThere)
            Sit(place);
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
        if (animator.Exists())
            animator.SitDown = false;
        body.OrNull()?.SetKinematic(false, person);
    }

    void Arrive()
    {
        isThere = true;
        walker.Stop();
        body.OrNull()?.SetKinematic(true, person);
        timer.Run(Chance.Range(place!.shortestStay, place.longestStay));
    }

    /// <summary>Small steps to the seat, then down; up again when the time is over.</summary>
    void Sit(RestingPlace place)
    {
        var root = person.ComponentsRoot;
        var isOver = !IsSettled && timer.Done();
        var seat = place.Transform;
        var isSeated = !isOver && Vector3.Distance(root.Position, seat.Position) < 0.02f && Maths.Angle(root.Rotation, seat.Rotation) < 3;
        if (animator.Exists())
            animator.SitDown = isSeated && place.isSeat;
        if (isSeated || isOver && animator.Exists() && !animator.GroundedState.Running)
            return;
        var goal = isOver ? place.Approach : seat.Position;
        root.SetPose(Maths.MoveTowards(root.Position, goal, SmallStep * Time.Delta),
            Maths.RotateTowards(root.Rotation, seat.Rotation, TurnSpeed * Time.Delta));
        if (isOver && root.Position == goal)
            End();
    }
}

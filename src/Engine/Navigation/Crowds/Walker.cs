using Engine.Navigation.Ground;
using Engine.Navigation.Routes;

namespace Engine.Navigation.Crowds;

/// <summary>The legs of an agent: its place on the mesh, the path it follows, and its steps from frame to frame.</summary>
internal sealed class Walker
{
    /// <summary>A body moves in physics steps; seen from frame to frame its velocity has to be smoothed.</summary>
    const float NewVelocityShare = 0.2f;

    /// <summary>Bodies that overlap part at this speed, in metres a second.</summary>
    const float PartingSpeed = 2.5f;

    /// <summary>Within this many metres of its goal, someone whom a crowd keeps from it gives up after so many seconds.</summary>
    const float CloseEnough = 2;
    const float Patience = 1.5f;

    /// <summary>Metres: who comes nearer by less doesn't get on, and a goal that moves by less is the same one.</summary>
    const float Headway = 0.1f;

    /// <summary>Seconds until somebody who squeezes past others needs all his room again, and
    /// the least share of his speed meanwhile.</summary>
    const float SqueezeTime = 3, SqueezePace = 0.4f;

    /// <summary>Seconds ahead in which a step aside must have ground, and the share of a speed that is none.</summary>
    const float Reach = 0.3f, Creep = 0.1f;

    readonly NavigationAgent agent;
    float leastRemaining;
    float patience;
    Vector3 searchedFor;
    Vector3 objectPosition;
    Vector2 parting;

    public Walker(NavigationAgent agent)
    {
        this.agent = agent;
        Body = new CrowdBody(agent);
    }

    public CrowdBody Body { get; }

    public GroundPlace Place { get; } = new();

    public PathFollower Follower { get; } = new();

    public Vector3 Destination { get; private set; }

    public bool PathPending { get; private set; }

    public bool HasArrived { get; private set; }

    /// <summary>Exactly zero when it stands.</summary>
    public Vector2 Velocity { get; private set; }

    public Vector2 DesiredVelocity { get; private set; }

    public float Remaining => Follower.Remaining(Place.Position);

    /// <summary>How near counts as there: a body moved by others never hits a point exactly.</summary>
    float Arrival => MathF.Max(agent.stoppingDistance, agent.updatePosition ? 0.02f : agent.radius);

    public bool Put(Vector3 position, float radius)
    {
        objectPosition = agent.Transform.Position;
        return Place.Place(position, radius, agent.areaMask);
    }

    public void GoTo(Vector3 destination)
    {
        SetOut(destination);
        RequestPath();
    }

    public void GoAlong(NavigationPath path)
    {
        PathPending = false;
        var goal = path.Corners[^1];
        // Somebody who is shown the way to the same place again and again loses his patience with others all the same.
        if (!Follower.HasPath || HasArrived || Vector3.Distance(goal, Destination) > Headway)
            SetOut(goal);
        Follow(path);
    }

    public void Forget()
    {
        PathPending = false;
        Follower.Clear();
        Stand();
    }

    public void Stand() => Velocity = DesiredVelocity = Vector2.Zero;

    /// <summary>Starts the search for its destination; false if there is no ground to search on.</summary>
    public bool BeginSearch(RouteFinder finder, WalkMesh mesh, NavigationPath path)
    {
        searchedFor = Destination;
        return finder.Begin(mesh, Place.Position, Destination, agent.areaMask, agent.AreaCosts, path);
    }

    public void Take(NavigationPath path)
    {
        if (!PathPending)
            return;
        PathPending = false;
        Follow(path);
        if (searchedFor != Destination)
            RequestPath();
    }

    /// <summary>First step of a frame: where does it stand, and what do others see?</summary>
    public void LookDown(float delta)
    {
        var now = agent.Transform.Position;
        var moved = now - objectPosition;
        objectPosition = now;
        Place.Refresh(agent.areaMask);
        if (!Place.IsOnMesh || moved != Vector3.Zero)
            Place.MoveTo(now, agent.areaMask);

        Body.Position = new(now.X, now.Z);
        Body.Height = now.Y;
        Body.Radius = agent.radius;
        Body.Girth = MathF.Min(1, Body.Girth + delta / SqueezeTime);
        Body.Velocity = agent.updatePosition
            ? Velocity
            : Vector2.Lerp(Body.Velocity, new Vector2(moved.X, moved.Z) / delta, NewVelocityShare);
    }

    /// <summary>Second step: where does it want to go, with all others in sight?</summary>
    public void LookAhead(Crowd crowd, List<CrowdBody> near, float delta)
    {
        DesiredVelocity = parting = Vector2.Zero;
        if (agent.IsStopped || HasArrived || !Follower.HasPath || !Place.IsOnMesh)
            return;
        var isOnCourse = Follower.Advance(Place, agent.areaMask, Velocity.Length() * delta);
        if (!isOnCourse && agent.replansByItself)
            RequestPath();

        crowd.FindNear(Body, GivingWay.SightFor(agent.speed), near);
        var remaining = Remaining;
        HasArrived = remaining <= Arrival
            || GivingWay.IsTaken(Follower.Path.Corners[^1], Body, near)
            || IsStuckInCrowd(remaining, near, delta);
        if (HasArrived)
            return;

        var braking = MathF.Sqrt(2 * agent.acceleration * (remaining - agent.stoppingDistance));
        var fastest = agent.speed * MathF.Max(SqueezePace, Body.Girth);
        // Whoever stands beside the mesh, between two cars, say, slips out to where his path runs.
        var way = Maths.SafeNormalize(Maths.Flat(Follower.NextCorner - Place.Position)) + Maths.Flat(Place.Position - objectPosition);
        var wish = Maths.SafeNormalize(way) * MathF.Min(fastest, braking);
        // A body on its own legs may be faster than the speed it is told in.
        var pace = agent.updatePosition || agent.speed <= 0 ? 1 : MathF.Max(1, Body.Velocity.Length() / agent.speed);
        DesiredVelocity = KeepToGround(GivingWay.Steer(Body, new Vector2(wish.X, wish.Z) * pace, near, delta) / pace);
        parting = GivingWay.Part(Body, near) * PartingSpeed;
    }

    /// <summary>Last step: moves and turns the object, as far as that is not left to others.</summary>
    public void Step(float delta)
    {
        if (agent.IsStopped || !Place.IsOnMesh)
            return;
        var change = DesiredVelocity - Velocity;
        var most = agent.acceleration * delta;
        Velocity = change.Length() <= most || HasArrived ? DesiredVelocity : Velocity + Vector2.Normalize(change) * most;
        if (agent.updatePosition)
            MoveObject(delta);
        if (agent.updateRotation && DesiredVelocity != Vector2.Zero && Velocity != Vector2.Zero)
            agent.Transform.Rotation = Maths.RotateTowards(
                agent.Transform.Rotation, Maths.LookRotation(new(Velocity.X, 0, Velocity.Y)), agent.angularSpeed * delta);
    }

    /// <summary>Nobody steps aside into a wall: he goes along it, or stands.</summary>
    Vector2 KeepToGround(Vector2 velocity)
    {
        if (Body.Aside == 0)
            return velocity;
        var (polygon, from) = (Place.Polygon, new Vector2(Place.Position.X, Place.Position.Z));
        var free = (Footstep.Move(NavigationMesh.Current!, ref polygon, from, from + velocity * Reach, agent.areaMask) - from) / Reach;
        return free.LengthSquared() < velocity.LengthSquared() * Creep * Creep ? Vector2.Zero : free;
    }

    void MoveObject(float delta)
    {
        if (Velocity != Vector2.Zero || parting != Vector2.Zero)
            Place.Walk((Velocity + parting) * delta, agent.areaMask);
        if (Place.Position == objectPosition)
            return;
        agent.Transform.Position = Place.Position;
        objectPosition = agent.Transform.Position;
    }

    void SetOut(Vector3 destination) => (Destination, leastRemaining, patience) = (destination, float.MaxValue, Patience);

    void Follow(NavigationPath path)
    {
        Follower.Follow(path);
        HasArrived = false;
    }

    /// <summary>
    /// Almost there, and others stand so close that it gets no further. Earlier on it tries the other side of them, and squeezes past.
    /// </summary>
    bool IsStuckInCrowd(float remaining, List<CrowdBody> near, float delta)
    {
        // Whoever only goes to and fro finds new ways all the time. One that is much longer is another one.
        if (remaining < leastRemaining - Headway || remaining > leastRemaining + CloseEnough || agent.speed <= 0)
            (leastRemaining, patience, Body.Side) = (remaining, Patience, 0);
        patience -= delta;
        if (patience >= 0 || near.Count == 0)
            return false;
        if (remaining < CloseEnough)
            return true;
        (patience, Body.Side) = (Patience, Body.Aside > 0 ? -1 : 1);
        // A body on its own legs can't. Things leave nobody more room: he goes round them at full speed.
        if (agent.updatePosition && near.Exists(static other => other.Owner is NavigationAgent))
            Body.Girth = 0;
        return false;
    }

    void RequestPath()
    {
        if (PathPending)
            return;
        PathPending = true;
        NavigationWorld.Paths.Add(this);
    }
}

namespace App.Player;

/// <summary>
/// Vehicles that come between the picture and what it follows turn to glass until they are past, and so do people and monsters who stay
/// there.
/// Those right before the lens fade, the more the nearer they are.
/// </summary>
sealed class ClearSight
{
    /// <summary>Metres about the line of sight that stay free of vehicles: behind a person, behind a vehicle, and before both.</summary>
    const float Width = 0.15f, VehicleWidth = 0.6f, Margin = 0.4f;

    /// <summary>Metres about the line to his chest in which somebody covers a part of the hero, and from the hips up to there.</summary>
    const float PersonWidth = 0.3f, ChestHeight = 0.3f;

    /// <summary>Metres from the middle of a person to his side.</summary>
    const float Shoulder = 0.27f;

    /// <summary>
    /// What is left of a vehicle in the way, also of one towards which he backs off, and of somebody, whose head would seem to be the
    /// hero's.
    /// </summary>
    const float Clearest = 0.22f, ClearestBehind = 0.4f, ClearestPerson = 0.07f;

    /// <summary>Metres before him within which the vehicle that he gets into is only touched by him, and hides nothing.</summary>
    const float Touch = 1.5f;

    /// <summary>Seconds for which somebody may hide the hero: whoever only walks past stays as he is.</summary>
    const float PassingBy = 0.5f;

    static readonly int wreckage = Layers.Mask(Layers.Default, Layers.Climbable);

    readonly RayHit[] hits = new RayHit[16];
    readonly Collider[] around = new Collider[16];
    readonly Obstacle[] obstacles = [new(), new(), new(), new(), new(), new(), new(), new(), new(), new()];
    float vehicleCover;

    /// <param name="own">The vehicle that the picture follows.</param>
    /// <param name="entered">The one that he is getting into: it stays a vehicle, unless it stands between him and the eye.</param>
    /// <param name="hero">Stays as he is where he sits in one that does not.</param>
    /// <param name="hips">His: he may be at the door yet, or in the hands of the police.</param>
    /// <param name="keepsPeople">They stay as they are.</param>
    /// <param name="isBackingOff">He has to see what holds him.</param>
    public void Update(Vector3 eye, Vector3 subject, SceneObject? own, SceneObject? entered, SceneObject? hero, Transform? hips,
        bool keepsPeople, bool isBackingOff = false)
    {
        vehicleCover = isBackingOff ? ClearestBehind : Clearest;
        var way = subject - eye;
        LookPastVehicles(eye, way, own, entered, hero);
        // One that stands low behind his own hides its wheels, and the street on which they go. The sphere that looks for it ends on the
        // street: there its middle is as high as its radius.
        if (own.Exists())
        {
            LookPastVehicles(eye, own.Transform.Position + Vector3.UnitY * VehicleWidth - eye, own, entered, hero);
            LookPastWreckage(eye, way);
        }
        LookPastMonsters(eye, way, hero);
        if (!keepsPeople)
            LookPastPeople(eye, hips.Exists() ? hips.Position + Vector3.UnitY * ChestHeight - eye : way, hero);
        FadeThoseAtTheLens(eye);
        foreach (var obstacle in obstacles)
            obstacle.Update();
    }

    public void End()
    {
        foreach (var obstacle in obstacles)
            obstacle.End();
    }

    void LookPastVehicles(Vector3 eye, Vector3 way, SceneObject? own, SceneObject? entered, SceneObject? hero)
    {
        var count = PhysicsQuery.SphereCastAll(eye, own.Exists() ? VehicleWidth : Width, way, hits, way.Length() - Margin,
            1 << Layers.Impact, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (hits[i].Collider.Body.Exists() && VehicleOf(hits[i].Collider) is var vehicle && vehicle != own && !IsSlight(vehicle)
                && (vehicle != entered || hits[i].Distance < way.Length() - Touch))
                ObstacleOf(vehicle, hero)?.Hide(vehicleCover, patience: 0);
    }

    /// <summary>What he has torn out of the ground flies over his roof, or lies behind him.</summary>
    void LookPastWreckage(Vector3 eye, Vector3 way)
    {
        var count = PhysicsQuery.SphereCastAll(eye, VehicleWidth, way, hits, way.Length() - Margin, wreckage, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (hits[i].Collider.Body.Exists() && hits[i].Collider.TryFindAbove(out BreakableItem? thing))
                ObstacleOf(thing.Object, hero: null)?.Hide(Clearest, patience: 0);
    }

    /// <summary>A leg alone can fill the picture, so what one sees of a monster counts.</summary>
    void LookPastMonsters(Vector3 eye, Vector3 way, SceneObject? hero)
    {
        var count = PhysicsQuery.SphereCastAll(eye, Width, way, hits, way.Length() - Margin, 1 << Layers.Silhouette);
        for (var i = 0; i < count; i++)
            if (PersonOf(hits[i].Collider) is var monster && monster.Tag == Tags.Boss)
                ObstacleOf(monster, hero)?.Hide(Clearest, PassingBy);
    }

    void LookPastPeople(Vector3 eye, Vector3 way, SceneObject? hero)
    {
        var count = PhysicsQuery.SphereCastAll(eye, PersonWidth, way, hits, way.Length() - PersonWidth, 1 << Layers.Enemy, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (PersonOf(hits[i].Collider) is var person && person != hero && person.Tag == Tags.Enemy
                && Covers(hits[i].Collider, eye, way))
                ObstacleOf(person, hero)?.Hide(ClearestPerson, PassingBy);
    }

    /// <summary>The nearer he is to the eye, the more he hides, and the farther beside the hero he is seen.</summary>
    static bool Covers(Collider person, Vector3 eye, Vector3 way)
    {
        var (to, right) = (person.Bounds.Center - eye, Maths.SafeNormalize(Vector3.Cross(way, Vector3.UnitY)));
        return MathF.Abs(Vector3.Dot(to, right)) < Shoulder * (1 + Vector3.Dot(to, way) / way.LengthSquared());
    }

    /// <summary>A crowd brings several.</summary>
    void FadeThoseAtTheLens(Vector3 eye)
    {
        var count = PhysicsQuery.OverlapSphere(eye, NearFade.Whole, around, 1 << Layers.Enemy, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (PersonOf(around[i]) is var person && NearFade.BodyOf(person).OrNull() is { } body
                && NearFade.CoverOf(body, eye) is < 1 and var cover && ObstacleOf(person, hero: null) is { } obstacle)
                obstacle.Nearness = cover;
    }

    /// <summary>Whoever rides belongs to what he rides; people of an errand stand below its book.</summary>
    public static SceneObject PersonOf(Collider part) =>
        part.TryFindAbove(out VehicleComponents? vehicle) ? vehicle.Object : part.TryFindAbove(out Health? person) ? person.Object
            : part.Object.Root;

    /// <summary>One that stands in a row of others is not the whole row.</summary>
    static SceneObject VehicleOf(Collider part) =>
        part.TryFindAbove(out VehicleComponents? hub) ? hub.Object : part.Object.Root;

    /// <summary>Bicycles and boards hide no more than a walker; whoever rides by on one would look like a ghost.</summary>
    static bool IsSlight(SceneObject vehicle) => vehicle.TryFind(out VehicleComponents? hub) && hub.IsStreetVehicle;

    /// <summary>None where too much is in the way already.</summary>
    Obstacle? ObstacleOf(SceneObject thing, SceneObject? hero)
    {
        var free = default(Obstacle);
        foreach (var obstacle in obstacles)
            if (obstacle.Thing == thing)
                return obstacle;
            else if (!obstacle.Thing.Exists())
                free = obstacle;
        free?.Begin(thing, hero);
        return free;
    }

    /// <summary>What is in the way, or was a moment ago.</summary>
    sealed class Obstacle
    {
        /// <summary>How much its look changes in a second.</summary>
        const float Rate = 4;

        /// <summary>Seconds for which it stays clear, so that it does not flicker while somebody moves behind it.</summary>
        const float Rest = 0.5f;

        readonly Glass glass = new();
        SceneObject? spared;
        float clearest, clearFrom, lastSeen, cover;
        bool isClear;

        public SceneObject? Thing { get; private set; }

        /// <summary>What its place before the lens leaves of it in this frame.</summary>
        public float Nearness { get; set; }

        public void Begin(SceneObject thing, SceneObject? spared) =>
            (Thing, this.spared, lastSeen, cover, isClear, Nearness) = (thing, spared, float.MinValue, 1, false, 1);

        /// <param name="patience">Seconds for which it may stay as it is.</param>
        public void Hide(float clearest, float patience)
        {
            if (IsPast && cover == 1)
                clearFrom = Time.Now + patience;
            (this.clearest, lastSeen) = (clearest, Time.Now);
        }

        public void Update()
        {
            // What was taken away meanwhile has to come back whole.
            if (!Thing.Exists() || !Thing.Active)
            {
                End();
                return;
            }
            isClear = !IsPast && (isClear || lastSeen == Time.Now && Time.Now >= clearFrom);
            cover = Maths.MoveTowards(cover, isClear ? clearest : 1, Rate * Time.Delta);
            var shown = MathF.Min(cover, Nearness);
            Nearness = 1;
            if (shown < 1 && !glass.IsOn)
                glass.Begin(Thing, spared);
            if (glass.IsOn)
                glass.Cover = shown;
            if (shown < 1)
                return;
            glass.End();
            if (IsPast)
                Thing = null;
        }

        public void End()
        {
            glass.End();
            Thing = null;
        }

        bool IsPast => Time.Now - lastSeen >= Rest;
    }
}

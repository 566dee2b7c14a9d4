namespace App.Player;

/// <summary>
/// Vehicles that come between the picture and what it follows turn to glass until they are past, and so do people who stay there.
/// </summary>
sealed class ClearSight
{
    /// <summary>Metres about the line of sight that stay free for a person and for a vehicle, and before what is followed.</summary>
    const float Width = 0.15f, VehicleWidth = 0.6f, Margin = 0.4f;

    /// <summary>
    /// What is left of a vehicle in the way, and of somebody, whose head would seem to be the hero's; and how much it changes in a second.
    /// </summary>
    const float Clearest = 0.22f, ClearestPerson = 0.07f, Rate = 4;

    /// <summary>Seconds for which it stays clear, so that it does not flicker while somebody moves behind it.</summary>
    const float Patience = 0.5f;

    /// <summary>Seconds for which somebody may hide the hero: whoever only walks past stays as he is.</summary>
    const float PassingBy = 0.4f;

    /// <summary>More never stand one behind the other there.</summary>
    const int Most = 4;

    readonly RayHit[] hits = new RayHit[16];
    readonly Glass[] panes = [new(), new(), new(), new()];
    readonly float[] clearUntil = new float[Most];
    SceneObject? person;
    float standsSince;

    /// <param name="own">The vehicle that the picture follows.</param>
    /// <param name="hero">Stays as he is where he sits in one that does not.</param>
    /// <param name="hips">His: he may be at the door yet, or in the hands of the police.</param>
    /// <param name="keepsPeople">They stay as they are.</param>
    public void Update(Vector3 eye, Vector3 subject, SceneObject? own, SceneObject? hero, Transform? hips, bool keepsPeople)
    {
        var way = subject - eye;
        LookPastVehicles(eye, way, own, hero);
        // One that stands low behind his own hides its wheels, and the street on which they go.
        if (own.Exists())
            LookPastVehicles(eye, own.Transform.Position + Vector3.UnitY * VehicleWidth - eye, own, hero);
        if (!keepsPeople)
            LookPastPeople(eye, own.Exists() && hips.Exists() ? hips.Position - eye : way, hero);
        for (var i = 0; i < Most; i++)
            Change(panes[i], Time.Now >= clearUntil[i] ? 1 : panes[i].Covers(person) ? ClearestPerson : Clearest);
    }

    public void End()
    {
        foreach (var pane in panes)
            pane.End();
    }

    void LookPastVehicles(Vector3 eye, Vector3 way, SceneObject? own, SceneObject? hero)
    {
        var count = PhysicsQuery.SphereCastAll(eye, own.Exists() ? VehicleWidth : Width, way, hits, way.Length() - Margin,
            1 << Layers.Impact, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (hits[i].Collider.Body.Exists() && VehicleOf(hits[i].Collider) is var vehicle && vehicle != own && !IsSlight(vehicle))
                Open(vehicle, hero);
    }

    void LookPastPeople(Vector3 eye, Vector3 way, SceneObject? hero)
    {
        // Up to his middle: the police wait for him where he gets out.
        var other = PhysicsQuery.Ray(eye, way, out var hit, way.Length(), 1 << Layers.Enemy, Triggers.Ignore)
            ? PersonOf(hit.Collider) : null;
        if (other != person)
            (person, standsSince) = (other, Time.Now);
        if (person.Exists() && person != hero && person.Tag == Tags.Enemy && Time.Now - standsSince > PassingBy)
            Open(person, hero);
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

    void Open(SceneObject vehicle, SceneObject? hero)
    {
        var free = -1;
        for (var i = 0; i < Most; i++)
            if (panes[i].Covers(vehicle))
            {
                clearUntil[i] = Time.Now + Patience;
                return;
            }
            else if (!panes[i].IsOn)
                free = i;
        if (free < 0)
            return;
        panes[free].Begin(vehicle, spared: hero);
        clearUntil[free] = Time.Now + Patience;
    }

    static void Change(Glass pane, float cover)
    {
        if (!pane.IsOn)
            return;
        pane.Cover = Maths.MoveTowards(pane.Cover, cover, Rate * Time.Delta);
        if (pane.Cover >= 1 || pane.IsGone)
            pane.End();
    }
}

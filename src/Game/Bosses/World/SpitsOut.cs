using System.Collections;

namespace App.Bosses;

/// <summary>The bottom of a hole. Whoever lies there is thrown back into the street after a moment.</summary>
public sealed class SpitsOut : Component
{
    public float seconds = 1.2f;

    /// <summary>What the fall costs.</summary>
    public float damage = 30;

    /// <summary>Metres a second.</summary>
    public float up = 15, aside = 6;

    /// <summary>Metres that must be free where he comes down, and of his own breadth and height.</summary>
    const float Room = 5, Girth = 0.5f, Waist = 1;

    /// <summary>Metres that he flies until he is clear of the hole, and around it in which he is put down if he can't.</summary>
    const float WayOut = 7, Farthest = 14;

    const int Sides = 8;

    const int Obstacles = 1 << Layers.Default | 1 << Layers.Climbable | 1 << Layers.Impact;

    readonly List<Health> caught = new(4);
    FallThroughHoleTrigger? mouth;
    Collider bottom = null!;

    protected override void OnCreated()
    {
        mouth = FindAbove<GameplayEffect>(includeInactive: true).OrNull()?.FindBelow<FallThroughHoleTrigger>(includeInactive: true);
        bottom = this.GetComponentSafe<Collider>()!;
    }

    /// <summary>In each step: whoever slid back or was held fast is thrown once more.</summary>
    protected override void OnTriggerStay(Contact contact)
    {
        if (!contact.Other.isTrigger && contact.Other.FindAbove<Health>().OrNull() is { Object.Tag: Tags.Player or Tags.Enemy } person
            && caught.AddUnique(person))
            StartRoutine(Hold(person));
    }

    protected override void OnDisabled() => caught.Clear();

    IEnumerator Hold(Health person)
    {
        yield return new WaitSeconds(seconds);
        caught.Remove(person);
        // Whoever has flown out or teleported meanwhile is left alone.
        if (!person.Exists() || !person.Object.ActiveInHierarchy
            || !bottom.Bounds.Grown(Girth).Contains(person.Object.Whereabouts))
            yield break;
        // From the wall he would only rise along it, so he flies across the pit, or begins in its middle.
        var toMiddle = Maths.Flat(Transform.Position - person.Object.Whereabouts);
        var across = toMiddle.Length() > Girth ? Vector3.Normalize(toMiddle) : Transform.Forward;
        var way = FreeSide(across);
        // Any way but across the pit begins in its middle.
        var start = Vector3.Dot(way, across) < 0.99f ? toMiddle : Vector3.Zero;
        var velocity = Vector3.UnitY * up + way * aside;
        if (mouth.Exists() && IsCovered(person.Object.Whereabouts + start, velocity))
            mouth.PutDown(person, RoomBeside(mouth.Transform.Position, way));
        // Only the player jumps; others would cling to the ground.
        else if (person.Object.Tag == Tags.Player && person.TryFind(out CharacterControl? walker)
            && person.Find<RagdollHelper>().OrNull()?.VeryRagdolled != true)
        {
            person.Transform.Position += start;
            walker.Leap(velocity);
        }
        else
            mouth.OrNull()?.ThrowOut(person, velocity);
        person.ApplyDamage(damage, 0, null);
    }

    /// <summary>By the car out of which he got, say: it would throw him back.</summary>
    static bool IsCovered(Vector3 feet, Vector3 velocity) => PhysicsQuery.SphereCast(
        feet + Vector3.UnitY * Waist, Girth, Vector3.Normalize(velocity), out _, WayOut, Obstacles, Triggers.Ignore);

    static Vector3 RoomBeside(Vector3 hole, Vector3 way) => PhysicsUtils.GetValidSpherePosition(
        hole + Vector3.UnitY * Waist, way, Girth, Room, Farthest, 360f / Sides, Obstacles) - Vector3.UnitY * Waist;

    /// <summary>Beside the hole may stand a house: the first side with room from there on, or the one with most of it.</summary>
    Vector3 FreeSide(Vector3 wanted)
    {
        var (best, farthest) = (wanted, 0f);
        var from = (mouth.Exists() ? mouth.Transform : Transform).Position + Vector3.UnitY * Waist;
        for (var i = 0; i < Sides && farthest < Room; i++)
        {
            var way = Vector3.Transform(wanted, Maths.Euler(0, i * 360f / Sides));
            var room = PhysicsQuery.SphereCast(from, Girth, way, out var wall, Room, Obstacles, Triggers.Ignore) ? wall.Distance : Room;
            if (room > farthest)
                (best, farthest) = (way, room);
        }
        return best;
    }
}

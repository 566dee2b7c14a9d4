namespace App.Player;

/// <summary>
/// For somebody who stands firm: goes a step aside for the hero who walks against him and for a car that leans on him, and comes back
/// when there is room again.
/// </summary>
public sealed class GivesWay : Component
{
    /// <summary>Metres from his place, and metres a second.</summary>
    const float Farthest = 2, OneStep = 0.5f, Speed = 1.8f;

    /// <summary>The share of a step that leads away from the other, not only out of his way.</summary>
    const float Back = 0.2f;

    /// <summary>Seconds that a step goes on after the last touch, and that he then waits.</summary>
    const float Step = 0.35f, Pause = 1;

    /// <summary>Metres around his place in which nobody may stand, and no car; and to a wall at which he stops.</summary>
    const float Room = 0.55f, Girth = 0.3f, ArmsLength = 0.5f;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Impact);
    static readonly Collider[] inTheWay = new Collider[8];

    readonly DurationTimer stepTimer = new(useFixedTime: true), pauseTimer = new(useFixedTime: true);
    RagdollHelper? ragdoll;
    Vector3 aside;

    /// <summary>In the space of his parent, which may be turned, or a boat that takes him along.</summary>
    Vector3 place;

    /// <summary>Neither the hero nor a car stands there.</summary>
    public bool IsPlaceFree => !IsTaken(Layers.Player, Room) && !IsTaken(Layers.Impact, Girth);

    /// <summary>To the side of the other on which somebody stands already: straight back he would only be pushed on and on.</summary>
    public static Vector3 PastShoulder(Transform person, Transform other) =>
        Vector3.Dot(person.Position - other.Position, other.Right) < 0 ? -other.Right : other.Right;

    protected override void OnCreated() => (place, ragdoll) = (Transform.LocalPosition, Find<RagdollHelper>());

    protected override void OnCollisionEnter(Collision collision) => Feel(collision);

    protected override void OnCollisionStay(Collision collision) => Feel(collision);

    protected override void OnPhysicsStep()
    {
        if (ragdoll.OrNull() is { Ragdolled: true })
            return;
        var wayBack = Maths.Flat(place - Transform.LocalPosition);
        if (stepTimer.InProgress())
            GoAside(wayBack);
        else if (wayBack != Vector3.Zero && wayBack.Length() < Farthest + OneStep && !pauseTimer.InProgress() && IsPlaceFree)
            Transform.LocalPosition = Maths.MoveTowards(Transform.LocalPosition, place, Speed * Time.PhysicsStep);
    }

    void Feel(in Collision collision)
    {
        if (!collision.OtherBody.Exists() || collision.OtherBody.isKinematic || MathF.Abs(collision.Normal.Y) > 0.5f
            || collision.OtherObject.Tag is not (Tags.Player or Tags.Vehicle))
            return;
        aside = Maths.SafeNormalize(Maths.Flat(collision.Normal * Back + PastShoulder(Transform, collision.OtherBody.Transform)));
        stepTimer.Run(Step);
        pauseTimer.Run(Pause);
    }

    void GoAside(Vector3 wayBack)
    {
        if (wayBack.Length() < Farthest
            && !PhysicsQuery.Ray(Transform.Position + Vector3.UnitY, aside, out _, ArmsLength, walls, Triggers.Ignore))
            Transform.Position += aside * (Speed * Time.PhysicsStep);
    }

    bool IsTaken(int layer, float girth)
    {
        var feet = Transform.Parent.OrNull()?.TransformPoint(place) ?? place;
        var count = PhysicsQuery.OverlapSphere(feet + Vector3.UnitY, girth, inTheWay, 1 << layer, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (inTheWay[i].Body.OrNull()?.Object.Tag is Tags.Player or Tags.Vehicle)
                return true;
        return false;
    }
}

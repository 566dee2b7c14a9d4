namespace App.AI;

/// <summary>A place where somebody likes to stay for a while, looking ahead.</summary>
public sealed class RestingPlace : Component
{
    /// <summary>One sits here. The object stands where the feet are, the seat is behind them.</summary>
    public bool isSeat;

    /// <summary>One of these is done here; else one only stands or sits.</summary>
    public Occupation[] occupations = [];

    /// <summary>What there is to look at, if anything.</summary>
    public Transform? sight;

    /// <summary>Turns to the player instead, as long as he is near.</summary>
    public bool facesPlayer;

    /// <summary>Only for those who have always been here, not for passers-by.</summary>
    public bool isForRegulars;

    /// <summary>Nobody is here alone: all who share the parent object and this wish come together, and leave when left alone.</summary>
    public bool needsCompany;

    /// <summary>Metres to the wall that belongs here, ahead or, with a minus, behind; 0 for a place in the open.</summary>
    public float wall;

    /// <summary>Seconds.</summary>
    public float shortestStay = 8, longestStay = 24;

    /// <summary>In the spot's own space: where one comes from. No path leads right up to a seat.</summary>
    public Vector3 approach;

    /// <summary>Metres: of a person, and that a wall may be off its place.</summary>
    const float Girth = 0.2f, Chest = 1.2f, WallSlack = 0.7f;

    static readonly int solids = Layers.Mask(Layers.Default, Layers.Climbable);
    static readonly Collider[] inTheWay = new Collider[1];

    RestingPlace[]? company;
    bool? isUsable;

    /// <summary>Whoever is here or on the way.</summary>
    public Component? Guest { get; set; }

    public bool IsFree => !Guest.Exists() && !IsShowMissing;

    public Vector3 Approach => Transform.TransformPoint(approach);

    /// <summary>The places of those who belong together, this one included.</summary>
    public RestingPlace[] Company => company ??= !needsCompany || !Object.Parent.Exists() ? [this]
        : [.. Object.Parent.FindAllBelow<RestingPlace>().Where(static place => place.needsCompany)];

    /// <summary>Whoever there is to look at has gone, or hasn't come yet.</summary>
    public bool IsShowMissing => (sight.OrNull()?.Find<RestingPlace>()).OrNull() is { Guest: var guest } && !guest.Exists();

    public bool IsDeserted
    {
        get
        {
            if (IsShowMissing)
                return true;
            foreach (var other in Company)
                if (other != this && other.Guest.Exists())
                    return false;
            return needsCompany;
        }
    }

    /// <summary>Whoever looks for a place asks all of them.</summary>
    protected override void OnFirstFrame() => _ = Company;

    /// <summary>Nothing stands here, and the wall is where it should be. The city doesn't change, so one look is enough.</summary>
    public bool IsUsable => isUsable ??= isSeat || FindWall() && HasRoom();

    /// <summary>Houses have bays and niches: the place moves up to the wall that is really there.</summary>
    bool FindWall()
    {
        if (wall == 0)
            return true;
        var way = Transform.Forward * MathF.Sign(wall);
        if (!PhysicsQuery.Ray(Transform.Position + Vector3.UnitY * Chest, way, out var hit, MathF.Abs(wall) + WallSlack, solids,
            Triggers.Ignore))
            return false;
        Transform.Position += way * (hit.Distance - MathF.Abs(wall));
        return true;
    }

    bool HasRoom() => PhysicsQuery.OverlapCapsule(Transform.Position + Vector3.UnitY * (Girth * 2),
        Transform.Position + Vector3.UnitY * (Chest + Girth), Girth, inTheWay, solids, Triggers.Ignore) == 0;
}

namespace App.AI;

/// <summary>Turns the head to the player who comes by, or else to what there is to see.</summary>
public sealed class Glance : Component
{
    /// <summary>Metres, and degrees to either side.</summary>
    public float distance = 4.5f;
    public float widest = 75;

    /// <summary>Metres up to which somebody is looked after who flies or races past; 0 for who has seen everything.</summary>
    public float awe;

    /// <summary>Metres a second that nobody runs.</summary>
    const float AmazingSpeed = 9;

    /// <summary>Above the feet.</summary>
    const float EyeHeight = 1.6f;

    /// <summary>Shares a second: of the way from one sight to the next, and of a turn of the head.</summary>
    const float Following = 6, Turning = 2.5f;

    Animator animator = null!;
    PastimeAIModule? pastime;
    Transform? player;
    Body? playersBody;
    Vector3 looksAt;
    float interest;

    protected override void OnCreated()
    {
        animator = Find<Animator>()!;
        pastime = FindBelow<PastimeAIModule>(includeInactive: true);
        player = World.FindByTag(Tags.Player).OrNull()?.Transform;
        playersBody = player.OrNull()?.Find<Body>();
    }

    protected override void OnAnimatorGoals(int layer)
    {
        if (layer != 0)
            return;
        var sight = IsNear(player) ? player : pastime.OrNull()?.Sight;
        // Nobody turns his head in the ice.
        if (sight.Exists() && animator.speed > 0)
        {
            var from = interest == 0 ? Ahead(sight) : looksAt;
            looksAt = Maths.Lerp(from, sight.Position + Vector3.UnitY * EyeHeight, Following * Time.Delta);
        }
        interest = Maths.MoveTowards(interest, sight.Exists() ? 1 : 0, Turning * Time.Delta);
        // Not all the way: the eyes do the rest.
        animator.SetLookGoal(looksAt, Maths.SmoothStep(interest) * 0.85f);
    }

    /// <summary>The head begins to turn from where it looks now.</summary>
    Vector3 Ahead(Transform sight) => Transform.Position + Vector3.UnitY * EyeHeight
        + Transform.Forward * Vector3.Distance(sight.Position, Transform.Position);

    bool IsAmazing => awe > distance && playersBody.Exists() && playersBody.Velocity.Length() > AmazingSpeed;

    bool IsNear(Transform? other) => other.Exists()
        && Vector3.Distance(other.Position, Transform.Position) < (IsAmazing ? awe : distance)
        && Maths.Angle(Transform.Forward, other.Position - Transform.Position) < widest;
}

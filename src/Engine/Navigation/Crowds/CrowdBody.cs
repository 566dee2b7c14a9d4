namespace Engine.Navigation.Crowds;

/// <summary>What others see of an agent or a moving obstacle when they make way. Seen from above.</summary>
internal sealed class CrowdBody(Component owner)
{
    public Component Owner { get; } = owner;

    public Vector2 Position { get; set; }

    public float Height { get; set; }

    public Vector2 Velocity { get; set; }

    public float Radius { get; set; }

    /// <summary>The share of its radius that it needs among people: less while it squeezes past them.</summary>
    public float Girth { get; set; } = 1;

    /// <summary>From the middle to the end of something long; zero for people.</summary>
    public Vector2 Length { get; set; }

    /// <summary>How fast it steps aside to its right at the moment.</summary>
    public float Aside { get; set; }

    /// <summary>Steps aside to the right (1) or left (-1) whoever comes; 0: to where there is more room.</summary>
    public int Side { get; set; }

    /// <summary>Metres from its middle to somebody's who doesn't touch it. Nobody squeezes past a vehicle.</summary>
    public float RoomTo(CrowdBody other) => Radius * (other.Owner is NavigationAgent ? Girth : 1) + other.Radius;

    /// <summary>The point of its middle line nearest to someone.</summary>
    public Vector2 Nearest(Vector2 to)
    {
        var length = Length.LengthSquared();
        return length == 0 ? Position : Position + Length * Math.Clamp(Vector2.Dot(to - Position, Length) / length, -1, 1);
    }
}

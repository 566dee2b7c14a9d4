namespace Engine.Navigation.Crowds;

/// <summary>
/// How people pass each other: they see a bump coming, step aside early, each to his own right when they meet head on, and fall
/// in behind whoever is in front.
/// </summary>
internal static class GivingWay
{
    /// <summary>How far ahead people look, in seconds.</summary>
    const float Foresight = 2.5f;

    /// <summary>Room people like to keep between their bodies.</summary>
    const float Comfort = 0.15f;

    /// <summary>Nobody changes his mind about the side on which to pass faster than in this time.</summary>
    const float Decision = 0.25f;

    /// <summary>In how many seconds someone would close up to whoever walks in front.</summary>
    const float FollowTime = 0.35f;

    /// <summary>The share of both bodies' width that is enough to get past, and metres a second of somebody who stands.</summary>
    const float Squeeze = 0.8f, Standing = 0.2f;

    /// <summary>Metres around a place in which its ground is looked for, and to ground that is right there.</summary>
    const float GroundReach = 0.5f, GroundSlack = 0.03f;

    public static float SightFor(float speed) => 1.5f + speed * Foresight;

    /// <summary>Changes the wished velocity so that nobody is run into.</summary>
    public static Vector2 Steer(CrowdBody self, Vector2 wish, List<CrowdBody> near, float delta)
    {
        var speed = wish.Length();
        if (speed < 1e-3f || near.Count == 0 && self.Aside == 0)
            return wish;
        var ahead = wish / speed;
        var right = new Vector2(ahead.Y, -ahead.X);
        var (aside, forward) = (0f, speed);
        foreach (var other in near)
        {
            var way = other.Nearest(self.Position) - self.Position;
            var room = self.RoomTo(other);
            aside += StepAside(self, other, way, wish - other.Velocity, right) * speed;
            forward = MathF.Min(forward, Follow(way, other.Velocity, ahead, right, room, speed));
        }
        aside = self.Aside += (Math.Clamp(aside, -speed * 0.8f, speed * 0.8f) - self.Aside) * MathF.Min(1, delta / Decision);
        if (MathF.Abs(aside) < 1e-3f)
            self.Aside = 0;
        aside = Math.Clamp(aside, -speed, speed);
        forward = MathF.Min(forward, MathF.Sqrt(speed * speed - aside * aside));
        return ahead * forward + right * aside;
    }

    /// <summary>Away from everyone whose body overlaps one's own.</summary>
    public static Vector2 Part(CrowdBody self, List<CrowdBody> near)
    {
        var push = Vector2.Zero;
        foreach (var other in near)
        {
            var way = self.Position - other.Nearest(self.Position);
            var (distance, room) = (way.Length(), self.RoomTo(other));
            if (distance < room && distance > 0)
                push += way / distance * (1 - distance / room);
        }
        return push;
    }

    /// <summary>Someone already stands where this one is going, and it has come as near as it can.</summary>
    public static bool IsTaken(Vector3 destination, CrowdBody self, List<CrowdBody> near)
    {
        var goal = new Vector2(destination.X, destination.Z);
        foreach (var other in near)
        {
            var room = self.RoomTo(other);
            if (other.Velocity == Vector2.Zero
                && Vector2.Distance(other.Nearest(goal), goal) < other.Radius
                && Vector2.Distance(other.Nearest(self.Position), self.Position) < room + Comfort)
                return true;
        }
        return false;
    }

    /// <summary>Above zero to the right. Stronger the sooner and the more squarely two would meet.</summary>
    static float StepAside(CrowdBody self, CrowdBody other, Vector2 way, Vector2 approach, Vector2 right)
    {
        var closing = approach.LengthSquared();
        if (closing < 1e-4f)
            return 0;
        var seconds = Vector2.Dot(way, approach) / closing;
        if (seconds is <= 0 or > Foresight)
            return 0;
        var miss = way - approach * seconds;
        var (distance, room) = (miss.Length(), self.RoomTo(other) + Comfort);
        if (distance >= room)
            return 0;
        var side = self.Side != 0 ? self.Side : other.Velocity.Length() < Standing ? OpenSide(self, other, way, right) : 0;
        // Head on there is no nearer side: everyone keeps to the right.
        if (side == 0)
            side = Vector2.Dot(miss, right) > 0.1f * room ? -1 : 1;
        return side * (1 - distance / room * 0.5f) * (1 - seconds / Foresight);
    }

    /// <summary>The only one on which somebody fits past whoever stands beside a wall; 0 where there is no difference.</summary>
    static int OpenSide(CrowdBody self, CrowdBody other, Vector2 way, Vector2 right)
    {
        var beside = right * (self.RoomTo(other) * Squeeze + GroundSlack);
        return (HasGround(self, way + beside) ? 1 : 0) - (HasGround(self, way - beside) ? 1 : 0);
    }

    static bool HasGround(CrowdBody self, Vector2 way)
    {
        var place = new Vector3(self.Position.X + way.X, self.Height, self.Position.Y + way.Y);
        return NavigationMesh.SamplePosition(place, GroundReach, out var ground)
            && Maths.Flat(ground.Position - place).Length() < GroundSlack;
    }

    /// <summary>The speed at which someone does not tread on the heels of a person in front.</summary>
    static float Follow(Vector2 way, Vector2 velocity, Vector2 ahead, Vector2 right, float room, float speed)
    {
        var (distance, beside) = (Vector2.Dot(way, ahead), MathF.Abs(Vector2.Dot(way, right)));
        if (distance <= 0 || beside >= room * Squeeze)
            return speed;
        var gap = distance - MathF.Sqrt(room * room - beside * beside);
        return MathF.Max(0, Vector2.Dot(velocity, ahead) + gap / FollowTime);
    }
}

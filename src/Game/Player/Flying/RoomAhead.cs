namespace App.Player;

/// <summary>Whoever lies in the air pulls himself up before a wall, so that his head never goes into it.</summary>
static class RoomAhead
{
    /// <summary>Metres from the middle of the body to a wall, for somebody upright and for one laid out flat.</summary>
    const float Upright = 0.45f, Stretched = 1.3f;

    /// <summary>So early he begins.</summary>
    const float SecondsBefore = 0.4f;

    /// <returns>0 for none, 1 for as much as anybody needs.</returns>
    public static float Share(Transform person, float speed, int walls)
    {
        var needed = Stretched + MathF.Max(speed, 0) * SecondsBefore;
        return PhysicsQuery.Ray(person.Position + person.Up, person.Forward, out var wall, needed, walls, Triggers.Ignore)
            ? Maths.InverseLerp(Upright, needed, wall.Distance) : 1;
    }
}

namespace App.Showpieces;

static class Pinch
{
    /// <summary>By how many pixels two fingers have come closer in this frame.</summary>
    public static float Closing(Touch one, Touch other) =>
        Vector2.Distance(one.Position - one.Movement, other.Position - other.Movement) - Vector2.Distance(one.Position, other.Position);
}

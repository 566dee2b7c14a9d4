namespace Content.Places.Club;

/// <summary>Behind the stage: meteors fall across a night sky that breathes with the beat.</summary>
sealed class MeteorWall : LightTiles
{
    const int Meteors = 5;

    /// <summary>In lamps.</summary>
    const float Tail = 17, Thickness = 1.1f;

    /// <summary>From the upper right to the lower left.</summary>
    static readonly Vector2 way = Vector2.Normalize(new(-2, -1));

    protected override Color LightOf(int column, int row)
    {
        var height = (float)row / rows;
        var sky = Color.Lerp(ClubColors.Purple, ClubColors.Night, height) * (0.35f + 0.3f * Beat.Pulse * Beat.Mood);
        for (var i = 0; i < Meteors; i++)
        {
            var flight = (Beat.Count / 8 + i * 0.382f) % 1;
            var head = new Vector2(columns * (0.35f + i * 0.27f), rows + 3) + way * (flight * (columns + Tail));
            var behind = head - new Vector2(column, row);
            var along = Vector2.Dot(behind, way);
            var aside = MathF.Abs(behind.X * way.Y - behind.Y * way.X);
            var light = along < -0.5f || along > Tail ? 0 : (1 - along / Tail) * Math.Clamp(1.5f - aside / Thickness, 0, 1);
            sky = Color.Lerp(sky, Color.Lerp(Color.White, ClubColors.Light(i), along / 4), light);
        }
        return sky;
    }
}

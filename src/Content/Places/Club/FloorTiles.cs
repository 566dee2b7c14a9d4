/*
 * Colours the tiles of a floor by the beat. LightOf makes a tile white near the player's feet;
 * otherwise one of four patterns returns a colour step and a brightness, from which the tile's
 * colour is blended.
 */
namespace Content.Places.Club;

/// <summary>
/// The dance floor. Its picture changes with every beat and its kind with every other bar; where the player steps it lights up.
/// </summary>
sealed class FloorTiles : LightTiles
{
    /// <summary>
    /// A picture holds for 16 beats, so all four take 64; beat 40 gives 40 / 16 = 2, the bands.
    /// </summary>
    const int BeatsInPicture = 16, Pictures = 4;

    const float StepReach = 0.75f;

    Transform? player;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        player = World.FindByTag(Tags.Player).OrNull()?.Transform;
    }

    protected override Color LightOf(int column, int row)
    {
        // Counted in tiles from the middle of the floor: with 8 columns the first is at -3.5.
        var place = new Vector2(column - (columns - 1) / 2f, row - (rows - 1) / 2f);
        if (player.Exists())
        {
            var feet = Transform.InverseTransformPoint(player.Position);
            if (feet.Y < 1 && Vector2.Distance(new(feet.X, feet.Z), place) < StepReach)
                return Color.White;
        }
        var beat = (int)Beat.Count;
        var (step, light) = (beat / BeatsInPicture % Pictures) switch
        {
            0 => Checks(column, row, beat),
            1 => Rings(place, beat),
            2 => Bands(column + row, beat),
            _ => Scattered(column, row, beat),
        };
        return Color.Lerp(ClubColors.Plum, ClubColors.Light(step), light * (0.45f + 0.35f * Beat.Mood + 0.2f * Beat.Pulse));
    }

    static (float Step, float Light) Checks(int column, int row, int beat) =>
        ((column / 2 + row / 2 + beat) % 2 == 0 ? beat / 4 : beat / 4 + 2, (column + row + beat) % 2 == 0 ? 1 : 0.35f);

    static (float Step, float Light) Rings(Vector2 place, int beat)
    {
        // Taking the larger distance makes the rings square. ring - beat falls below zero, but a
        // multiple of 3 leaves 0 there as well.
        var ring = (int)MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Y));
        return (ring - beat, (ring - beat) % 3 == 0 ? 1 : 0.4f);
    }

    static (float Step, float Light) Bands(int diagonal, int beat) =>
        ((diagonal + beat) / 3, (diagonal + beat) % 3 == 0 ? 1 : 0.5f);

    /// <summary>Looks like chance, and is the same for everybody.</summary>
    static (float Step, float Light) Scattered(int column, int row, int beat)
    {
        // The shift keeps the upper 16 of 32 bits, so the number lies between 0 and 65535 and
        // depends only on tile and beat.
        var number = (uint)(column * 73856093 ^ row * 19349663 ^ beat * 83492791) * 2654435761 >> 16;
        return (number % 5, number % 3 == 0 ? 1 : 0.3f);
    }
}

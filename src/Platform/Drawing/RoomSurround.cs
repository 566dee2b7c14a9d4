namespace Platform.Drawing;

/// <summary>
/// Covers what lies beside a room whose wall is left out, so that one looks into it as into a doll's house: as if the room went on to
/// behind the eye, with dark walls. It costs nothing: drawn first, it spares all that is behind it.
/// </summary>
internal sealed class RoomSurround(QuadPainter quads)
{
    /// <summary>
    /// Metres behind the eye to where it goes on, and by which its floor is higher than the room's: that hides what lies flat outside.
    /// </summary>
    public const float Behind = 0.5f, OverFloor = 0.04f;

    /// <summary>Metres by which the opening is wider than the room that the camera knows, which ends before the curtains.</summary>
    const float Beside = 0.18f;

    static readonly Color shade = Palette.Ink.Lighter(0.04f);

    readonly QuadBatch cover = new(new Material { Name = "Around a room", glow = 1, haze = false });

    public void Draw(in Bounds room, CameraView view)
    {
        cover.Begin(view.Camera);
        var eye = view.Eye;
        var (x, z) = (Reach.From(eye.X, room.Min.X, room.Max.X), Reach.From(eye.Z, room.Min.Z, room.Max.Z));
        var (bottom, top) = (MathF.Min(room.Min.Y + OverFloor, eye.Y - Behind), MathF.Max(room.Max.Y, eye.Y + Behind));
        if (x.IsLonger)
            GoOn(x, z.All, static (along, height, across) => new(along, height, across));
        if (z.IsLonger)
            GoOn(z, x.All, static (along, height, across) => new(across, height, along));
        quads.Draw(cover);

        // Beyond one wall: floor, ceiling, sides and end.
        void GoOn(Reach way, (float From, float To) wide, Func<float, float, float, Vector3> at)
        {
            var (wall, end, from, to) = (way.Wall, way.End, wide.From, wide.To);
            foreach (var height in (ReadOnlySpan<float>)[bottom, top])
                cover.Quad(at(wall, height, from), at(end, height, from), at(end, height, to), at(wall, height, to), shade);
            foreach (var side in (ReadOnlySpan<float>)[from, to])
                cover.Quad(at(wall, bottom, side), at(end, bottom, side), at(end, top, side), at(wall, top, side), shade);
            cover.Quad(at(end, bottom, from), at(end, top, from), at(end, top, to), at(end, bottom, to), shade);
        }
    }

    /// <summary>Of the room along one axis, and on to behind the eye where that is outside.</summary>
    readonly record struct Reach(float Wall, float End, (float From, float To) All)
    {
        public bool IsLonger => Wall != End;

        public static Reach From(float eye, float min, float max) =>
            eye < min ? new(min, eye - Behind, (eye - Behind, max + Beside))
            : eye > max ? new(max, eye + Behind, (min - Beside, eye + Behind))
            : new(0, 0, (min - Beside, max + Beside));
    }
}

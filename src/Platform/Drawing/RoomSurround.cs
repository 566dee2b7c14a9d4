namespace Platform.Drawing;

/// <summary>
/// Covers what lies beside a room whose wall is left out, so that one looks into it as into a doll's house. It lies where that wall was,
/// and costs nothing: drawn first, it spares all that is behind it.
/// </summary>
internal sealed class RoomSurround(QuadPainter quads)
{
    /// <summary>Metres beyond the room.</summary>
    const float Reach = 200;

    /// <summary>Metres by which the opening is wider than the room that the camera knows, which ends before the curtains.</summary>
    const float Beside = 0.2f;

    /// <summary>Metres behind the plane in which walls are cut off.</summary>
    const float Behind = 0.01f;

    static readonly Color shade = Palette.Ink.Lighter(0.04f);

    readonly QuadBatch cover = new(new Material { Name = "Around a room", glow = 1, haze = false });

    public void Draw(ScenePass pass)
    {
        if (pass.View.Camera.Room is not { } room)
            return;
        cover.Begin(pass.View.Camera);
        var eye = pass.View.Eye;
        var (x, z) = (Side(eye.X, room.Min.X, room.Max.X), Side(eye.Z, room.Min.Z, room.Max.Z));
        if (x != 0)
            Surround((x < 0 ? room.Min.X : room.Max.X) - x * Behind, room.Min.Z, room.Max.Z, z, room, false);
        if (z != 0)
            Surround((z < 0 ? room.Min.Z : room.Max.Z) - z * Behind, room.Min.X, room.Max.X, x, room, true);
        quads.Draw(cover);
    }

    /// <summary>-1 and 1 on either side of the room, 0 between its walls.</summary>
    static int Side(float eye, float min, float max) => eye < min ? -1 : eye > max ? 1 : 0;

    /// <param name="wall">Where it was, across it.</param>
    /// <param name="corner">On that side another wall is left out, too: the cover ends there.</param>
    void Surround(float wall, float from, float to, int corner, in Bounds room, bool isAlongX)
    {
        (from, to) = (from - (corner < 0 ? 0 : Beside), to + (corner > 0 ? 0 : Beside));
        var (first, last) = (corner < 0 ? from : from - Reach, corner > 0 ? to : to + Reach);
        Panel(first, last, room.Max.Y, room.Max.Y + Reach);
        Panel(first, last, room.Min.Y - Reach, room.Min.Y);
        Panel(first, from, room.Min.Y, room.Max.Y);
        Panel(to, last, room.Min.Y, room.Max.Y);

        void Panel(float left, float right, float bottom, float top) =>
            cover.Quad(At(left, bottom), At(left, top), At(right, top), At(right, bottom), shade);

        Vector3 At(float along, float height) => isAlongX ? new(along, height, wall) : new(wall, height, along);
    }
}

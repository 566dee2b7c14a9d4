using Content.City.Buildings.Fronts;

namespace Content.Places.AirTracks.Courses;

/// <summary>A board with one word or two, read by whoever comes from -z. It hangs down from height 0.</summary>
static class GateSign
{
    const int PixelsPerMetre = 64;

    public static SceneObject Build(string text, float width, Color ground)
    {
        const float Height = 1.1f, Letters = 0.5f;
        var letters = MathF.Min(Letters, (width - 0.6f) / Brush.Measure(text, 1));
        var picture = Texture.Painted((int)(width * PixelsPerMetre), (int)(Height * PixelsPerMetre), canvas =>
        {
            using var brush = new Brush(canvas, 0, 0, (int)(width * PixelsPerMetre), (int)(Height * PixelsPerMetre), new(width, Height));
            brush.Fill(Palette.Chalk).Box(0.08f, 0.08f, width - 0.16f, Height - 0.16f, ground)
                .Text(text, width / 2, (Height - letters) / 2, letters, Palette.Chalk);
        });
        var half = width / 2;
        var board = new MeshBuilder().Quad(new(-half, -Height, -0.06f), new(-half, 0, -0.06f), new(half, 0, -0.06f), new(half, -Height, -0.06f))
            .NextMaterial().Add(Shapes.Box(width, Height, 0.1f).Moved(0, -Height / 2, 0)).Build(text);
        return new("Sign")
        {
            Components =
            {
                new MeshRenderer { mesh = board, materials = [new Material { Name = text, texture = picture }, Palette.Ink], isStatic = true },
            },
        };
    }
}

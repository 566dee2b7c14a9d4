namespace Content.Weapons.Models;

/// <summary>What weapons are made of, given by colour, place and size.</summary>
static class Parts
{
    public static readonly Color Black = Palette.Ink.Lighter(0.06f), Gunmetal = Palette.Iron.Darker(0.1f), Silver = Palette.Steel,
        Stock = Palette.DarkWood, Olive = Color.Hex(0x5F6B43);

    /// <param name="z">The middle of the part.</param>
    public static Mesh Part(Color color, float width, float height, float length, float y, float z, float x = 0, float pitch = 0) =>
        Shapes.Block(width, height, length, MathF.Min(width, MathF.Min(height, length)) * 0.22f).Turned(pitch: pitch).Moved(x, y, z)
            .Tinted(color);

    /// <summary>A round part along the gun.</summary>
    public static Mesh Tube(Color color, float radius, float length, float y, float z, float x = 0, int sides = 10, float? end = null) =>
        Shapes.Cylinder(radius, length, sides, end).Turned(pitch: 90).Moved(x, y, z).Tinted(color);

    /// <summary>A flat part cut to an outline, seen from the side: z and y.</summary>
    public static Mesh Plate(Color color, float width, params Vector2[] outline) =>
        Shapes.Extrusion(outline, width).Turned(yaw: -90).Tinted(color);
}

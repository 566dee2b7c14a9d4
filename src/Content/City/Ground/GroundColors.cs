/*
 * Gives kerbs, roads, paint, pavements and block grounds their colours as shades of the shared
 * palette, so that meshes built apart, as in OpenGround, PavementSlabs and RoadPaint, draw on one
 * set of shades.
 */
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>Of streets and blocks, the same in the city and on its map.</summary>
static class GroundColors
{
    public static readonly Color Kerb = Palette.Concrete.Lighter(0.2f);
    public static readonly Color Road = Palette.Asphalt;
    public static readonly Color Paint = Palette.Chalk;

    /// <summary>
    /// Null, which OpenGround passes for the outer pavement, ends in plain concrete, as does a
    /// district without an arm of its own, such as the beach.
    /// </summary>
    public static Color Pavement(District? district) => district switch
    {
        District.Downtown or District.Casino => Palette.Concrete.Lighter(0.05f),
        District.OldTown => Palette.Sand.Darker(0.08f),
        District.Warehouses or District.Harbour => Palette.Stone.Lighter(0.1f),
        _ => Palette.Concrete,
    };

    /// <summary>The ground of a block within its pavements.</summary>
    public static Color Inside(District? district) => district switch
    {
        District.Downtown or District.Casino or District.Stadium => Palette.Concrete.Lighter(0.15f),
        District.OldTown => Palette.Sand.Darker(0.04f),
        District.Warehouses or District.Harbour or District.SkatePark => Palette.Stone.Lighter(0.15f),
        District.Beach => Palette.Sand.Lighter(0.15f),
        District.Landfill => Palette.Soil,
        _ => Palette.Grass,
    };
}

/*
 * Builds the mesh of an awning from eight sloping stripes, the given colour and chalk in turn,
 * each ending in a point of the hem.
 */
namespace Content.City.Buildings.Fronts;

static class Awnings
{
    const float Width = 3.7f, Reach = 1.3f, Drop = 0.55f, Hem = 0.22f;
    const int Stripes = 8;

    /// <summary>Cloth with a hem of points, its upper edge at height 0.</summary>
    public static Mesh Striped(Color color)
    {
        var cloth = new MeshBuilder();
        for (var stripe = 0; stripe < Stripes; stripe++)
        {
            // Worked out from the number of the stripe, so neighbours meet without a gap: stripe 0
            // runs from -1.85 to -1.3875.
            var (left, right) = (Width * stripe / Stripes - Width / 2, Width * (stripe + 1) / Stripes - Width / 2);
            var (a, b, c, d) = (new Vector3(left, -Drop, -Reach), new Vector3(left, 0, 0), new Vector3(right, 0, 0),
                new Vector3(right, -Drop, -Reach));
            cloth.Color = stripe % 2 == 0 ? color : Palette.Chalk;
            cloth.Quad(a, b, c, d).Triangle(a, d, new((left + right) / 2, -Drop - Hem, -Reach));
            cloth.Color = cloth.Color.Darker(0.3f);
            // The same corners in reverse order face down, which gives the cloth a darker
            // underside.
            cloth.Quad(d, c, b, a);
        }
        return cloth.Build("Awning");
    }
}

using Content.City.Plan;
using static Content.Yard.Placing;

namespace Content.City.Props;

/// <summary>What stands along the kerbs, by street and district.</summary>
static class StreetFurniture
{
    /// <summary>Everything in the frame of the pavement.</summary>
    public static IEnumerable<SceneObject> Along(Pavement pavement)
    {
        for (var x = 12 - pavement.Length / 2; x < pavement.Length / 2; x += 24)
            if (pavement.IsFree(x, 0.7f))
                yield return Lamp().At(x, 0, 0.7f);
    }

    /// <summary>On the green strip in the middle of the avenue, in the strip's frame.</summary>
    public static IEnumerable<SceneObject> OnMedian(Frontage strip) => [];

    [Template("City/Props/Lamp")]
    static SceneObject Lamp() => Solid("Lamp", lampMesh, new(0.3f, 5, 0.3f));

    static readonly Mesh lampMesh = Shapes.Combine(
        Shapes.Cylinder(0.09f, 5, 6).Standing().Tinted(Palette.Iron),
        Shapes.Box(0.4f, 0.2f, 0.9f).Moved(0, 5, -0.4f).Tinted(Palette.Chalk));
}

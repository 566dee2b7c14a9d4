/*
 * Models a cocktail glass as one tinted mesh, which all drinks share, and puts it into the hand of
 * a person.
 */
using Content.Bystanders;

namespace Content.Places.Casino.Company;

/// <summary>Something pink with an olive, held by the stem.</summary>
static class Drinks
{
    /// <summary>
    /// The pink surface at 0.122 stays under the rim at 0.13, and the olive, centred at 0.126 with
    /// a radius of 0.01, dips into it.
    /// </summary>
    static readonly Mesh cocktail = Shapes.Combine(
        Shapes.Lathe([new(0.045f, 0.13f), new(0.006f, 0.07f), new(0.005f, 0.006f), new(0.03f, 0)], 8).Tinted(Palette.Chalk),
        Shapes.Lathe([new(0, 0.122f), new(0.04f, 0.122f), new(0.008f, 0.078f)], 8).Tinted(Palette.Rose),
        Shapes.Sphere(0.01f, 4).Moved(0.012f, 0.126f, 0).Tinted(Palette.Leaf));

    /// <summary>Upright while the forearm points ahead.</summary>
    public static SceneObject WithDrink(this SceneObject person)
    {
        var glass = new SceneObject("Drink") { Components = { new MeshRenderer { mesh = cocktail, material = Decor.Polish,
            castsShadow = false } } };
        glass.Transform.SetLocalPose(new(-0.01f, -0.085f, -0.05f), Maths.Euler(90, 0));
        return person.Holding(glass);
    }
}

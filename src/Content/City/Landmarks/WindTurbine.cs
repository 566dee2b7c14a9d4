/*
 * Builds a turbine from a still tower and a wheel that is an object of its own at the tower's top,
 * so that it can turn by itself. The meshes are made once and shared by each turbine.
 */
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Landmarks;

/// <summary>Looks towards z, into the wind.</summary>
static class WindTurbine
{
    const float Height = 42, BladeLength = 19;

    static readonly Mesh tower = Shapes.Combine(
        Shapes.Cylinder(1.5f, Height, 10, 0.8f).Standing(),
        Shapes.Block(1.8f, 1.8f, 5, 0.4f).Moved(0, Height, -0.6f)).Tinted(Palette.Chalk);

    static readonly Mesh[] blades = [Blade(), Blade().Turned(roll: 120), Blade().Turned(roll: 240)];

    /// <summary>
    /// Has to come after the blades: static fields are set in the order they are written.
    /// </summary>
    static readonly Mesh rotor = Shapes.Combine([Shapes.Sphere(1, 10), .. blades]).Tinted(Palette.Chalk);

    public static SceneObject Build()
    {
        var turbine = Shaped("Wind turbine", tower);
        var wheel = new SceneObject("Rotor")
        {
            Components = { new MeshRenderer { mesh = rotor }, new Rotor(), new Body { isKinematic = true } },
        };
        // A convex collider fills hollows, so one for the whole rotor would close the gaps between
        // the blades.
        foreach (var blade in blades)
            wheel.Components.Add(new MeshCollider { mesh = blade, convex = true });
        turbine.Children.Add(wheel.At(0, Height, 2.4f));
        return turbine;
    }

    static Mesh Blade() =>
        Shapes.Extrusion([new(-0.3f, 0), new(-0.9f, 4), new(-0.1f, BladeLength), new(0.2f, BladeLength), new(0.4f, 0)], 0.25f);
}

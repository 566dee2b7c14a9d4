/*
 * Makes strings of bulbs, merged into one mesh for each group, and hands the groups to a
 * RunningLights component that darkens them in turn.
 */
namespace Content.Places.Casino.Lighting;

static class Bulbs
{
    /// <summary>Bulbs at all these places, along which light seems to run; they throw no shadow.</summary>
    public static SceneObject Running(string name, IReadOnlyList<Vector3> places, float size = 0.07f, int groups = 3)
    {
        var bulb = Shapes.Sphere(size, 4);
        // Every groups-th bulb falls into the same mesh: with 3, bulbs 0, 3, 6 and so on. ToArray
        // matters, as a lazy query would create other renderers for the loop below than
        // RunningLights holds.
        var renderers = Enumerable.Range(0, groups).Select(group => new MeshRenderer
        {
            mesh = Shapes.Combine([.. places.Where((_, i) => i % groups == group).Select(at => bulb.Moved(at.X, at.Y, at.Z))]),
            material = Palette.LampLight, castsShadow = false,
        }).ToArray();
        var lights = new SceneObject(name) { Components = { new RunningLights { groups = renderers } } };
        foreach (var renderer in renderers)
            lights.Components.Add(renderer);
        return lights;
    }
}

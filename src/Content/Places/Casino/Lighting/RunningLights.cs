/*
 * Darkens one group of bulbs at a time, moving on with the clock. OnCreated gives each renderer
 * overrides of its own, and OnFrame only changes their colours, so the lamp material they share
 * stays as it is.
 */
namespace Content.Places.Casino.Lighting;

/// <summary>Bulbs in groups that go out one after the other, so that light seems to run along them.</summary>
sealed class RunningLights : Component
{
    /// <summary>
    /// Has to be filled before OnCreated, which reads it once. At least one group is needed, since
    /// OnFrame takes a remainder by the length.
    /// </summary>
    public MeshRenderer[] groups = [];

    public float secondsPerStep = 0.16f;

    static readonly Color off = Palette.Orange.Darker(0.5f);

    /// <summary>
    /// Runs parallel to groups: the same index means the same group.
    /// </summary>
    readonly List<MaterialOverrides> shades = [];

    /// <summary>Bulbs at all these places; they throw no shadow.</summary>
    public static SceneObject Build(string name, IReadOnlyList<Vector3> places, float size = 0.07f, int groups = 3)
    {
        var bulb = Shapes.Sphere(size, 4);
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

    protected override void OnCreated()
    {
        foreach (var group in groups)
        {
            shades.Add(new());
            group.Overrides = shades[^1];
        }
    }

    protected override void OnFrame()
    {
        // At 1 second, 1 / 0.16 = 6.25 becomes step 6, and with three groups 6 % 3 = 0 is dark.
        var dark = (int)(Time.Now / secondsPerStep) % groups.Length;
        for (var group = 0; group < shades.Count; group++)
            shades[group].color = group == dark ? off : Color.White;
    }
}

namespace App.Scenery;

/// <summary>Bulbs in groups that go out one after the other, so that light seems to run along them.</summary>
public sealed class RunningLights : Component
{
    public MeshRenderer[] groups = [];

    public float secondsPerStep = 0.16f;

    static readonly Color off = Palette.Orange.Darker(0.5f);

    readonly List<MaterialOverrides> shades = [];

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
        var dark = (int)(Time.Now / secondsPerStep) % groups.Length;
        for (var group = 0; group < shades.Count; group++)
            shades[group].color = group == dark ? off : Color.White;
    }
}

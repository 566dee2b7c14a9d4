namespace Game.Tests.Screens;

public sealed class MapLegendTests : GameTest
{
    readonly ScriptedInput hands = new();

    static List<string> Named => [.. World.FindAll<MapLegend>().SelectMany(static card => card.FindAllBelow<Label>())
        .Select(static label => label.text)];

    [Fact]
    public void The_legend_names_what_the_map_shows_now()
    {
        Input.Source = hands;
        LoadQuietCity();
        hands.Tap(Key.M);
        Run(0.2f);
        var all = Named;
        World.Find<MapViewController>()!.ZoomMap(10_000);
        Run(0.2f);
        var near = Named;
        Assert.Contains("You", near);
        Assert.InRange(near.Count, 1, all.Count - 5);
        Assert.All(near, sign => Assert.Contains(sign, all));
        Assert.DoesNotContain("Patient", all);
    }
}

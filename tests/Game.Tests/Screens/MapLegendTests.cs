/*
 * Opens the large map in a quiet city and checks its legend, its first picture, its keys and its
 * zoom. Most tests set up a quest through QuestManager, move the hero and then open the map,
 * because the picture is chosen at opening from where the hero and his goals are. The order
 * matters: a map that is already open has to be closed before a new place can count.
 */
namespace Game.Tests.Screens;

public sealed class MapLegendTests : GameTest
{
    static List<string> Named => [.. World.FindAll<MapLegend>().SelectMany(static card => card.FindAllBelow<Label>())
        .Select(static label => label.text)];

    [Fact]
    public void The_legend_names_what_the_map_shows_now()
    {
        LoadQuietCity();
        Hands.Tap(Key.M);
        Run(0.2f);
        var all = Named;
        // A positive amount zooms in, and one this large goes to the nearest view, where fewer
        // things remain to be named.
        World.Find<MapViewController>()!.ZoomMap(10_000);
        Run(0.2f);
        var near = Named;
        Assert.Contains("You", near);
        // At least five names must have gone, but the legend may not be empty.
        Assert.InRange(near.Count, 1, all.Count - 5);
        Assert.All(near, sign => Assert.Contains(sign, all));
        Assert.DoesNotContain("Patient", all);
    }

    [Fact]
    public void The_map_opens_with_the_hero_his_errand_and_his_job_in_the_picture()
    {
        LoadQuietCity();
        var (quests, views) = (World.Find<QuestManager>()!, World.Find<ViewsManager>()!);
        quests.StartQuest("insurance");
        views.ShowLastGameplayView();
        var (missions, hero) = (World.Find<MissionManager>()!, ServiceLocator.GetPlayerModel().Transform!);
        // The hero stands 900 from the quest's goal and the job lies 500 further on, so the
        // picture has to span 1400 along one axis.
        hero.Position = quests.CurrentQuest!.CurrentObjective!.Position + new Vector3(900, 1, 0);
        missions.SetMapTarget(missions.StartMission("", null), hero.Position + new Vector3(500, 0, 0), TargetCursorType.Taxi);
        Run(0.1f);
        Hands.Tap(Key.M);
        Run(0.2f);

        var (plane, map) = (World.Find<MapPlane>()!, World.Find<MapView>()!.FindBelow<MapWindow>()!);
        // Both the picture and the colour of a mark are compared, so another mark with the same
        // picture does not count.
        Assert.All((MapMark[])[plane.objectiveIcon!.Find<MapMark>()!, plane.taxiTargetIcon!.Find<MapMark>()!],
            goal => Assert.True(map.Shows(goal.picture, goal.color)));
        Assert.Contains("You", Named);
    }

    [Fact]
    public void A_goal_is_on_the_map_also_when_the_window_was_just_turned_upright()
    {
        LoadQuietCity();
        var (quests, views) = (World.Find<QuestManager>()!, World.Find<ViewsManager>()!);
        quests.StartQuest("insurance");
        views.ShowLastGameplayView();
        ServiceLocator.GetPlayerModel().Transform!.Position = quests.CurrentQuest!.CurrentObjective!.Position + new Vector3(500, 1, 0);
        Run(0.1f);
        PressM();
        // Closes the map again. It has then been open once in the wide window, and the third press
        // opens it directly after the resize.
        PressM();
        var (width, height) = (Screen.Width, Screen.Height);
        Screen.Resize(720, 1280);
        PressM();
        var goal = World.Find<MapPlane>()!.objectiveIcon!.Find<MapMark>()!;
        // The result is kept until the old size is back, since a failed assertion before that
        // would leave the upright window to other tests.
        var isShown = World.Find<MapView>()!.FindBelow<MapWindow>()!.Shows(goal.picture, goal.color);
        Screen.Resize(width, height);
        Assert.True(isShown);

        void PressM()
        {
            Hands.Tap(Key.M);
            Run(0.2f);
        }
    }

    [Fact]
    public void The_map_waits_for_a_new_press_when_it_is_opened_at_a_run()
    {
        LoadQuietCity();
        // W is already down when the map opens, so it belongs to running and must not push the
        // map.
        Hands.Hold(Key.W);
        Run(0.5f);
        Hands.Tap(Key.M);
        Run(0.1f);
        var eye = ((MapViewController)World.Find<ViewsManager>()!.GetView(PanelType.Map)!.GetController()!).mapCamera.Transform;
        var place = eye.Position;
        Run(0.5f);
        // Compared exactly: even a small drift during this half second would fail.
        Assert.Equal(place, eye.Position);

        Hands.Release(Key.W);
        Run(0.1f);
        Hands.Hold(Key.W);
        Run(0.5f);
        // Only after being released and pressed again does the key move the map.
        Assert.True(eye.Position.Z > place.Z + 50);
    }

    [Fact]
    public void A_far_goal_widens_the_map_only_for_as_long_as_it_is_far()
    {
        LoadQuietCity();
        var (quests, views) = (World.Find<QuestManager>()!, World.Find<ViewsManager>()!);
        var map = (MapViewController)views.GetView(PanelType.Map)!.GetController()!;
        quests.StartQuest("insurance");
        var goal = quests.CurrentQuest!.CurrentObjective!.Position;
        var usual = SizeFrom(goal);
        // The size is below zero here, so a wider picture has a smaller value; that is why far
        // away means less than usual.
        Assert.True(SizeFrom(goal - new Vector3(900, 0, 0)) < usual - 50);
        Assert.Equal(usual, SizeFrom(goal));

        // What the player chooses himself stays.
        map.ZoomMap(100);
        // The 100 chosen by hand is kept on top of the usual size when the map is opened again.
        Assert.Equal(usual + 100, SizeFrom(goal));

        float SizeFrom(Vector3 place)
        {
            // Leaves the map first, so that showing it below is a real opening that works out the
            // size for the new place.
            views.ShowLastGameplayView();
            Run(0.1f);
            ServiceLocator.GetPlayerModel().Transform!.Position = place;
            views.ShowView(PanelType.Map);
            return map.GetOrthographicSize();
        }
    }
}

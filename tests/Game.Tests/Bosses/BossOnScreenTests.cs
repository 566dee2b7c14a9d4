/*
 * Checks in the boss arena what the player sees of a fight: health bar, camera, radar marker and
 * the dog that returns. The tests load the scene and run 0.2 s before they look anything up. They
 * then spawn the boss through BossManager and wait for a sign such as ShowsBossStats or the end of
 * the preview. Unlike the fights on the small ground, these use the scene's own camera and views.
 */
using App.Bosses;
using App.Dogs;
using App.Effects;

namespace Game.Tests.Bosses;

public sealed class BossOnScreenTests : GameTest
{
    [Fact]
    public void His_health_is_seen_on_whatever_the_hero_fights_him_from()
    {
        SceneLoader.Load(SceneNames.BossArena);
        Run(0.2f);
        var (views, bar) = (World.Find<ViewsManager>()!, World.Find<SharedGui>()!.bossStatsSnippet.uiTransform!.Object);
        PanelType[] screens =
        [
            PanelType.Game, PanelType.Flying, PanelType.Swiming, PanelType.Vehicle, PanelType.Bicycle, PanelType.Tank, PanelType.Mech,
            PanelType.Helicopter, PanelType.Airplane,
        ];
        // Without a boss the bar must be hidden on all these screens, or the check after his
        // arrival would prove nothing.
        Assert.All(screens, screen => Assert.False(IsShownOn(screen)));

        World.Find<BossManager>()!.SpawnBoss("karcinomorph");
        RunUntil(() => World.Find<BossManager>()!.ShowsBossStats);
        Assert.All(screens, screen => Assert.True(IsShownOn(screen)));

        bool IsShownOn(PanelType screen)
        {
            views.ShowView(screen);
            Run(0.05f);
            // Makes sure the view really changed, as the bar would otherwise be judged on the
            // screen shown before.
            Assert.Equal(screen, views.GetActiveView()!.GetViewType());
            return bar.ActiveInHierarchy;
        }
    }

    [Fact]
    public void Whoever_calls_him_over_his_shoulder_sees_him_come_when_the_picture_is_back()
    {
        SceneLoader.Load(SceneNames.BossArena);
        Run(0.2f);
        var (hero, gate) = (World.FindByTag(Tags.Player)!.Transform, World.Find<BossSpawnPoint>()!);
        // The hero stands 19 m beyond the gate and looks on in the same direction, so the boss
        // arrives behind his back.
        hero.SetPose(gate.Transform.Position + new Vector3(0, 0.1f, 19), Quaternion.Identity);
        World.Find<CameraRigController>()!.LookAhead(hero);
        Run(0.5f);

        var boss = World.Find<BossManager>()!.SpawnBoss("karcinomorph");
        // The start of the preview is awaited first. Otherwise the wait for its end would be over
        // at once, before it had begun.
        RunUntil(() => gate.BossPreviewAnimation!.IsPlaying);
        RunUntil(() => !gate.BossPreviewAnimation!.IsPlaying, 15);
        Run(0.2f);

        var eye = ServiceLocator.GetCamera()!.Transform;
        // When the preview ends the camera must point to within 30 degrees of the boss, although
        // the hero had looked the other way.
        Assert.InRange(Maths.Angle(eye.Forward, boss.Transform.Position - eye.Position), 0, 30);
    }

    [Fact]
    public void Whoever_flies_far_above_him_sees_where_he_is()
    {
        SceneLoader.Load(SceneNames.BossArena);
        Run(0.2f);
        var hero = World.FindByTag(Tags.Player)!;
        var boss = World.Find<BossManager>()!.SpawnBoss("karcinomorph");
        RunUntil(() => World.Find<BossManager>()!.ShowsBossStats);
        // The camera has come back to the hero.
        Run(10);
        hero.Find<FlyController>()!.Run();
        // The direction is flattened, so that the hero ends up 25 m back and 30 m up whatever the
        // tilt of the camera. The boss then lies ahead, about 50 degrees below the horizon.
        var ahead = Maths.SafeNormalize(Maths.Flat(ServiceLocator.GetCamera()!.Transform.Forward));
        hero.Transform.Position = boss.Transform.Position + Vector3.UnitY * 30 - ahead * 25;
        Run(1);

        var marker = World.Find<BossHUDRadarItem>()!;
        Assert.Equal(1, marker.Alpha);
        Assert.InRange(marker.Transform.Position.X, 1, Screen.Width);
        Assert.InRange(marker.Transform.Position.Y, 1, Screen.Height);

        // Even in a window as narrow as a finger.
        var (width, height) = (Screen.Width, Screen.Height);
        Screen.Resize(100, height);
        Run(0.1f);
        // The size goes back before the assertion, so a failure does not leave a narrow window to
        // later tests.
        Screen.Resize(width, height);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_falls_into_a_hole_is_seen_from_above()
    {
        SceneLoader.Load(SceneNames.BossArena);
        Run(0.2f);
        var hero = World.FindByTag(Tags.Player)!.Transform;
        hero.Position = new(0, 0.05f, 17);
        var hole = Resources.Load<SceneObject>("Effects/Hole")!.Instantiate();
        hole.Find<GameplayEffect>()!.Activate(hero.Position);

        // The hero must be well below the street before the camera is judged.
        RunUntil(() => hero.Position.Y < -4);

        var view = ServiceLocator.GetCamera()!;
        // The camera stays 3 to 8 m above the street and looks down at him, instead of following
        // him into the hole.
        Assert.InRange(view.Transform.Position.Y, 3, 8);
        Assert.InRange(Maths.Angle(view.Transform.Forward, hero.Position - view.Transform.Position), 0, 15);
        // The street above him is left out.
        Assert.Equal(-Vector3.UnitY, view.Cut!.Value.First.Normal);

        RunUntil(() => hero.Position.Y > 0.5f);
        Run(0.1f);
        // Once he is out again the camera must have let go of the room it used for the hole.
        Assert.Null(view.Room);
    }

    [Fact]
    public void A_dog_that_comes_back_during_the_fight_does_so_out_of_his_reach()
    {
        SceneLoader.Load(SceneNames.BossArena);
        Run(0.2f);
        var hero = World.FindByTag(Tags.Player)!;
        var dog = hero.Find<DogManager>()!.Dogs[0];
        var boss = World.Find<BossManager>()!.SpawnBoss("karcinomorph");
        RunUntil(() => World.Find<BossManager>()!.ShowsBossStats);
        dog.Health!.Kill(0, null);
        Run(0.1f);

        ((SetClock)Clock.Source).Now += TimeSpan.FromMinutes(6);
        // The clock was just put forward by six minutes, so the dog's return is due without
        // running that time.
        RunUntil(() => dog.IsAlive);

        var (fromHero, fromBoss) = (DistanceOf(hero.Transform), DistanceOf(boss.Transform));
        // The dog must come back more than 8 m from the hero, and on the side where the boss is
        // farther off than the hero.
        Assert.True(fromHero > 8 && fromBoss > fromHero, $"{fromHero} m from the hero, {fromBoss} m from the boss");

        float DistanceOf(Transform other) => Vector3.Distance(dog.Position, other.Position);
    }
}

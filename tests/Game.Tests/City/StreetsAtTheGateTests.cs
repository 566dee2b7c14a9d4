/*
 * Loads the game at a given graphics quality and lets the player stand still, while once a second
 * the walkers and driven cars in the camera's picture are noted. Note gathers them in sets over
 * time and returns the present number, from which the test counts the busy seconds.
 */
namespace Game.Tests.City;

public sealed class StreetsAtTheGateTests : GameTest
{
    /// <summary>Metres at which one still recognises somebody, and a second of a car that drives.</summary>
    const float Sight = 60, Driving = 2;

    const int Seconds = 75;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground);

    /// <summary>
    /// Refilled by each call of Note.
    /// </summary>
    readonly List<SceneObject> found = [];
    readonly HashSet<SceneObject> people = [], cars = [];

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void Somebody_who_only_stands_and_looks_sees_walkers_and_traffic_go_by(int quality)
    {
        Choose(quality);
        var before = Log.Errors.Count();
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.1f);
        // Makes sure that the chosen quality has survived the change of scenes.
        Assert.Equal(quality, ServiceLocator.Get<SaveEntities>()!.SettingsSave.graphicQuality);

        var (busy, second) = (0, 0);
        // Ends early once four different people and four different cars were seen and more than 37
        // seconds were busy, so after 38 seconds at the earliest. Reaching 75 means failure.
        for (; second < Seconds && !(people.Count >= 4 && cars.Count >= 4 && busy > Seconds / 2); second++)
        {
            Run(1);
            var (walkers, driven) = (Note(Tags.Enemy, people, static _ => true), Note(Tags.Vehicle, cars, IsDriven));
            busy += walkers + driven > 0 ? 1 : 0;
        }

        Assert.True(second < Seconds, $"{people.Count} people and {cars.Count} cars; somebody in {busy} of {Seconds} seconds");
        Assert.Empty(Log.Errors.Skip(before));
    }

    /// <summary>As a player does in the options.</summary>
    static void Choose(int quality)
    {
        var saves = Place(new SaveEntities());
        (saves.SettingsSave.graphicQuality, saves.HistorySave.optionsViewDisplayed) = (quality, true);
        saves.SettingsSave.Save();
        saves.HistorySave.Save();
        ChangeScene();
    }

    /// <summary>
    /// A parked car doesn't count, nor does one that rolls without a driver.
    /// </summary>
    static bool IsDriven(SceneObject car) => car.Find<VehicleComponents>().OrNull()?.Driver.Exists() == true
        && car.Find<Body>()!.Velocity.Length() > Driving;

    /// <summary>Answers how many of them are in the picture now.</summary>
    int Note(string tag, HashSet<SceneObject> seen, Func<SceneObject, bool> counts)
    {
        World.FindAllByTag(tag, found);
        // Looks for a point one metre above the feet.
        var now = found.FindAll(one => one.ActiveInHierarchy && counts(one) && IsInPicture(one.Transform.Position + Vector3.UnitY));
        seen.UnionWith(now);
        return now.Count;
    }

    static bool IsInPicture(Vector3 place)
    {
        var camera = ServiceLocator.GetCamera()!;
        var way = place - camera.Transform.Position;
        // Half the horizontal angle, from the vertical one: 60 degrees at 16:9 give about 46 to
        // each side.
        var halfWidth = MathF.Atan(MathF.Tan(camera.fieldOfView / 2 * Maths.DegreesToRadians) * camera.Aspect) * Maths.RadiansToDegrees;
        return way.Length() < Sight && Maths.Angle(camera.Transform.Forward, way) < halfWidth
            && !PhysicsQuery.Line(camera.Transform.Position, place, out _, walls, Triggers.Ignore);
    }
}

namespace Game.Tests.Journeys;

/// <summary>The player stands at the origin and looks along z; his camera is 4 m behind him.</summary>
public sealed class SensorTests : GameTest
{
    /// <param name="places">Ground position and reach of each thing.</param>
    [Theory]
    [InlineData(0, 0f, 3f, 0f)] // no reach of its own: the usual 3 m, to the last centimetre
    [InlineData(-1, 0f, 3.1f, -1f)]
    [InlineData(0, 0f, 9f, 9f)]
    [InlineData(1, 1f, 0.5f, 3f, 0.1f, 2.5f, 3f)] // straighter ahead, though farther
    [InlineData(0, 1f, 1f, 3f, -1f, 1f, 3f)] // equally straight: the first known
    [InlineData(-1, 0f, -9f, 20f)] // behind the camera
    public void The_player_can_use_what_lies_straightest_ahead_within_reach(int expected, params float[] places)
    {
        World.Place(new SceneObject("Eye")
        {
            Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 0, -4) }, Components = { new Camera() },
        });
        var sensor = Place(new PlayerMonitor(), Tags.Player).InteractiveObjectSensor;
        var things = places.Chunk(3).Select(place =>
        {
            var thing = Place(new InteractiveObject { interactionDistance = place[2] });
            thing.Transform.Position = new(place[0], 0, place[1]);
            thing.Register();
            return thing;
        }).ToList();

        Run(0.1f);
        Assert.Equal(expected, things.IndexOf(sensor.InteractiveObject!));

        foreach (var thing in things)
            thing.Object.Active = false;
        Run(0.4f);
        Assert.Null(sensor.InteractiveObject);
    }
}

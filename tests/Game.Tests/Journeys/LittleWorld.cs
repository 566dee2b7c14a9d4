using Game.Tests.Boot;

namespace Game.Tests.Journeys;

/// <summary>A city with two doors to a casino and a button to the loot room, as small as they can be.</summary>
public sealed class LittleWorld : IDisposable
{
    /// <summary>
    /// Differs from every point that Before yields, so a player who was not moved on arrival is
    /// told from one who was.
    /// </summary>
    public static readonly Vector3 Start = new(9, 0, 9);

    /// <summary>
    /// Both doors to the casino share type, goal and kind of spawn point, so just id and place tell
    /// them apart.
    /// </summary>
    readonly StandInScene city = new(SceneNames.GameScene, Scene(new MiniGameTriggerZoneManager(),
        Way<EnterMiniGameTriggerZone>(SceneType.Game, SceneType.CasinoMiniGame, TeleportSpawnPointType.CasinoSpawnPoint, 1),
        Way<EnterMiniGameTriggerZone>(SceneType.Game, SceneType.CasinoMiniGame, TeleportSpawnPointType.CasinoSpawnPoint, 2),
        Way<ImmediateEnterTriggerZone>(SceneType.Game, SceneType.LootScene, TeleportSpawnPointType.LootSpawnPoint, 3)));

    readonly StandInScene casino = new(SceneNames.Casino, Scene(new MiniGameTriggerZoneManager(),
        Way<ExitMiniGameTriggerZone>(SceneType.CasinoMiniGame, SceneType.Game, TeleportSpawnPointType.CasinoSpawnPoint, 4)));

    readonly StandInScene lootRoom = new(SceneNames.LootScene, Scene(new LootSceneMiniGameTriggerZoneManager(),
        Way<PingPongExitTriggerZone>(SceneType.LootScene, SceneType.Game, TeleportSpawnPointType.LootSpawnPoint, 5)));

    public static Transform Player => World.FindByTag(Tags.Player)!.Transform;

    /// <summary>
    /// Sees the active scene only; Single throws if the id is missing there or given twice.
    /// </summary>
    public static MiniGameTriggerZoneBase Way(byte id) =>
        World.FindAll<MiniGameTriggerZoneBase>().Single(zone => zone.TeleportData.teleportID == id);

    /// <summary>Where someone stands who comes out of that door.</summary>
    public static Vector3 Before(byte door) => new(door * 10, 0, 2);

    public void Dispose()
    {
        city.Dispose();
        casino.Dispose();
        lootRoom.Dispose();
    }

    static SceneObject Scene(MiniGameTriggerZoneManager manager, params SceneObject[] ways) => new("Little scene")
    {
        Components = { new SceneLoadManager(), manager },
        Children = { new SceneObject("Player") { Tag = Tags.Player, Transform = { LocalPosition = Start } }, ways },
    };

    /// <summary>
    /// The id sets the place: door 2 stands at x = 20, and its arrival point, a child 2 m along z,
    /// at (20, 0, 2). Before repeats this sum, so change both together.
    /// </summary>
    static SceneObject Way<T>(SceneType from, SceneType to, TeleportSpawnPointType kind, byte id)
        where T : MiniGameTriggerZoneBase, new()
    {
        // One object in two roles: the zone refers to it, and the child below carries it and so
        // gives it its position.
        var arrival = new SpawnPoint();
        return new("Way")
        {
            Transform = { LocalPosition = new(id * 10, 0, 0) },
            Components =
            {
                new T
                {
                    teleportData = new()
                    {
                        from = new() { sceneType = from, miniGameSpawnPointType = kind },
                        to = new() { sceneType = to, miniGameSpawnPointType = kind },
                        teleportID = id,
                    },
                    teleportSpawnPoints = [new() { spawnPoint = arrival }],
                },
            },
            Children = { new SceneObject("Arrival") { Transform = { LocalPosition = new(0, 0, 2) }, Components = { arrival } } },
        };
    }
}

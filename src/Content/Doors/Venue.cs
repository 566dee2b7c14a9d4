namespace Content.Doors;

/// <summary>A place that is a scene of its own, behind a door.</summary>
/// <param name="Point">The kind of spot where people go in and come out.</param>
/// <param name="Name">Number of the text that tells where a door leads.</param>
/// <param name="Around">Where one is after leaving it.</param>
/// <param name="IsAnywhere">Has no door: one goes in from any spot, and comes back to it.</param>
sealed record Venue(SceneType Scene, TeleportSpawnPointType Point, int Name, string Icon, SceneType Around = SceneType.Game,
    bool IsAnywhere = false);

namespace App.AirTracks;

/// <summary>A car and its place in the line.</summary>
public sealed record CarRelativeSpawnPoint(VehicleComponents Vehicle, Body CarRigidBody, SceneObject RelativeSpawnPoint);

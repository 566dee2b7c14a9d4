namespace App.Vehicles;

/// <summary>A place where trains stop.</summary>
/// <param name="Distance">Along the track, where the middle of the train comes to stand; metres.</param>
/// <param name="Wait">Seconds.</param>
/// <param name="Reverses">The train leaves it the way it came.</param>
public readonly record struct RailroadStation(float Distance, float Wait, bool Reverses);

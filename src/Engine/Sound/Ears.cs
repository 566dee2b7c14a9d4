namespace Engine.Sound;

/// <summary>Where the world is heard from.</summary>
readonly record struct Ears(Vector3 Position, Vector3 Right);

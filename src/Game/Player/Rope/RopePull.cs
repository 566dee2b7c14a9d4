namespace App.Player;

/// <summary>What hangs on the rope and comes to the hero.</summary>
/// <param name="Object">Its hips or the vehicle itself.</param>
/// <param name="StopDistance">Metres from the hand at which it is near enough.</param>
/// <param name="Speed">Metres a second.</param>
readonly record struct RopePull(Transform Object, Body Body, float StopDistance, float Speed);

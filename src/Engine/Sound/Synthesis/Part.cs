namespace Engine.Sound.Synthesis;

/// <summary>
/// One voice of a piece for strings: notes such as "C4", "F#3" or "Bb2", each an eighth long in the counting but ringing on;
/// "." lets ring, bar lines are for the reader.
/// </summary>
/// <param name="Strength">How hard it is played, 0..1; also how bright.</param>
public sealed record Part(string Notes, float Strength = 0.5f);

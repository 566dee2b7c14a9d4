namespace Content.Music;

/// <summary>Times in quarter notes.</summary>
/// <param name="Pitch">In half tones: 69 is the A at 440 hertz.</param>
/// <param name="Strength">How hard it is struck; 1 for an accent.</param>
readonly record struct Note(float Start, float Length, int Pitch, float Strength);

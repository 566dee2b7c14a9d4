namespace Content.Music;

/// <summary>Times in quarter notes.</summary>
readonly record struct Note(float Start, float Length, int Pitch, float Strength);

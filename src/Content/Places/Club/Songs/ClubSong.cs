using App.Dancing;
using Content.Music;

namespace Content.Places.Club.Songs;

/// <summary>A song to dance to, and what it asks of the player.</summary>
/// <param name="Moods">How wild each section is, 0 to 1; full power comes with a bang.</param>
sealed record ClubSong(Song Score, float[] Moods, DropboxMusic Terms);

namespace App.Core;

/// <summary>The spots where a traveller between scenes can arrive.</summary>
public enum TeleportSpawnPointType : byte
{
    None = 0,
    HairDresserSpawnPoint = 1,
    RouletteSpawnPoint = 2,
    CasinoSpawnPoint = 3,
    BlackJackSpawnPoint = 4,
    LootSpawnPoint = 5,
    DancingGameSpawnPoint = 6,
    MenuSpawnPoint = 7,
    AirTracksSpawnPoint = 11,
    PrisonFightSpawnPoint = 12,
}

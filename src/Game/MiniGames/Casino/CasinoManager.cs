namespace App.Minigames.CasinoMiniGames;

/// <summary>Marks the hall between the tables.</summary>
public sealed class CasinoManager : Component;

namespace App.GUI;

/// <summary>In the casino's hall, between the tables.</summary>
public sealed class CasinoGameViewController : WalkedPlaceControllerBase<CasinoGameView>;

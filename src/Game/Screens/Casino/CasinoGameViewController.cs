namespace App.GUI;

public sealed class CasinoGameViewController : WalkedPlaceControllerBase<CasinoGameView>;

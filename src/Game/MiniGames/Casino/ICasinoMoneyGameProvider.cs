namespace App.Minigames.CasinoMiniGames;

/// <summary>The chips that lie between a player and the house. Whoever bets asks first whether there are enough.</summary>
public interface ICasinoMoneyGameProvider
{
    void Win(int quantity);

    void Bet(int quantity);

    bool CanBet(int quantity);

    int GetQuantity();

    void PlayCashSound();

    void PlayFailedSound();
}

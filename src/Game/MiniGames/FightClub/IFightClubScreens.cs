namespace App.Minigames;

/// <summary>What the player reads when a fight is over.</summary>
public interface IFightClubScreens : IEngineObject
{
    /// <summary>With the reward that the doubled-reward manager holds.</summary>
    void ShowWinMoneyPopup();

    void ShowLostPopup(FightSource fight);

    void ShowTournamentContinuePopup();

    /// <summary>To fight a lost bout of the tournament once more.</summary>
    void OfferRetry();
}

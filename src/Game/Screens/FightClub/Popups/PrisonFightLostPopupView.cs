/*
 * Tells in two lines how a fight was lost and what is gone, then leads back to the main menu of
 * the fight club. A lost bet reads as a bad bet and lost money, a tournament bout as a lost fight
 * and a lost tournament. Explain sets the text and so belongs before each showing.
 */
namespace App.GUI;

/// <summary>After a lost fight in the ring hall.</summary>
public sealed class PrisonFightLostPopupView : PrisonFightPopupView
{
    const int lostFightTextId = 19223, tournamentLostTextId = 19224, moneyLostTextId = 19225, badBetTextId = 19226;

    public Button closeButton = null!;
    public Label messageText = null!;

    protected override PanelType Next => PanelType.PrisonFightMainMenu;

    /// <summary>What happened, and what it has cost.</summary>
    public void Explain(FightSource fight) => messageText.text =
        LocalizationManager.GetLocalizedText(fight == FightSource.Bet ? badBetTextId : lostFightTextId) + "\n"
        + LocalizationManager.GetLocalizedText(fight == FightSource.Tournament ? tournamentLostTextId : moneyLostTextId);

    protected override void Initialize()
    {
        base.Initialize();
        closeButton.AddClickListener(GoOn);
    }
}

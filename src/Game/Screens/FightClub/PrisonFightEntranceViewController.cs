namespace App.GUI;

/// <summary>While the fighters come into the ring: a way to skip it.</summary>
public sealed class PrisonFightEntranceViewController : BaseAnimatedController<PrisonFightEntranceView>
{
    PrisonFightManager fightManager = null!;

    protected override void OnInitialize()
    {
        fightManager = ServiceLocator.Get<PrisonFightManager>(showError: true)!;
        view.skipButton.AddClickListener(SkipClick);
        Hear(MessageID.PrisonFightClub.EntranceDone, OnEntranceDone);
    }

    /// <summary>After a fight the screen comes back below the news of its end.</summary>
    protected override void OnShow(bool resume) => view.skipButton.Object.Active = !fightManager.IsMenu;

    void SkipClick() => fightManager.SkipEntrance();

    /// <summary>Whoever has bet goes on watching.</summary>
    void OnEntranceDone()
    {
        if (fightManager.CurrentFightSource == FightSource.Bet)
            view.skipButton.Object.Active = false;
        else
            viewsManager.ShowView(PanelType.Game);
    }
}

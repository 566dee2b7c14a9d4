namespace App.GUI;

/// <summary>Perhaps there is something in one of the player's boxes.</summary>
public sealed class LootsRoomOfferControl : IAPOfferControlBase
{
    LootRoomQuestion question = null!;

    protected override void OnStart()
    {
        base.OnStart();
        question = new(FindBelow<ImmediateEnterTriggerZone>(includeInactive: true)!);
        Object.Active = GameConfigProvider.Instance.GameConfig.IsAllowedLoots;
    }

    protected override void OnClick()
    {
        ViewsManager.BackNestedView();
        if (LootRoomQuestion.IsOnErrand)
            question.Ask(LootRoomQuestion.PlainText);
        else
            question.Enter();
    }
}

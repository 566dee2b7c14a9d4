namespace App.GUI;

/// <summary>For whoever has too few coins: the way to the vault, where perhaps some lie in one of his boxes.</summary>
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
        if (LostErrand.IsAtStake)
            question.Ask(LootRoomQuestion.PlainText);
        else
            question.Enter();
    }
}

/*
 * Asks the place what it allows whenever the view is shown, and passes the player's choice back to
 * it. One button serves both saving and clearing the spawn position: its caption and its action go
 * by whether one is set. After a choice the last gameplay view comes back.
 */
namespace App.GUI;

/// <summary>At a place to rest: what one can do there.</summary>
public sealed class RestOfferViewController : BaseController<RestOfferView, IRestContext>
{
    public int savePositionTextID = 4047, cleanSavedPositionTextID = 4048;

    readonly List<RestType> availableRestTypes = new(2);

    protected override void OnShow(bool resume)
    {
        view.Close = () => viewsManager.ShowLastGameplayView();
        view.RestLieDown = () => Rest(RestType.LieDown);
        view.RestSitDown = () => Rest(RestType.SitDown);
        view.RestEat = () => Rest(RestType.Eat);
        view.Save = OnSavePosition;
        if (context.Exists())
            SetAvailability(context);
    }

    void SetAvailability(IRestContext place)
    {
        // The list is reused, so what the last place offered must go before it is filled again.
        availableRestTypes.Clear();
        place.GetRestTypes(availableRestTypes);
        view.canLieDown.Value = availableRestTypes.Contains(RestType.LieDown);
        view.canSitDown.Value = availableRestTypes.Contains(RestType.SitDown);
        view.canEat.Value = availableRestTypes.Contains(RestType.Eat);
        view.saveButtonText.Value =
            LocalizationManager.GetLocalizedText(place.IsSpawnPositionSet ? cleanSavedPositionTextID : savePositionTextID);
        view.canSavePosition.Value = place.CanSaveSpawnPosition;
    }

    void Rest(RestType type)
    {
        if (context.Exists())
            context.Rest(type);
        viewsManager.ShowLastGameplayView();
    }

    void OnSavePosition()
    {
        // Held in a local before the view is left, so that the rest doesn't depend on context
        // still being set.
        var place = context;
        viewsManager.ShowLastGameplayView();
        if (!place.Exists())
            return;
        if (place.IsSpawnPositionSet)
            place.CleanSpawnPosition();
        else
            place.SetSpawnPosition();
    }
}

namespace App.Player;

/// <summary>Brings a hero into scenes that have none yet.</summary>
[CreationOrder(WakeOrder.Hero)]
public sealed class PlayerCreator : Component
{
    /// <summary>One for each stored number of a character.</summary>
    public SceneObject[] playerTemplates = [];

    protected override void OnCreated()
    {
        var save = ServiceLocator.Get<SaveEntities>().OrNull()?.PlayerSave;
        var template = playerTemplates.Chosen(save?.characterIndex ?? 0);
        if (World.FindByTag(Tags.Player).Exists() || !template.Exists())
            return;
        var place = (ServiceLocator.GetGameObject(Tags.PlayerInitPosition, showError: true).OrNull() ?? Object).Transform;
        ChosenHero.Introduce(template.Instantiate(place.Position, place.Rotation), save?.colorIndex ?? 0);
    }
}

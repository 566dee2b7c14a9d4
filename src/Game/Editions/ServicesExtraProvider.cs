/*
 * Instantiates the services template of the running edition as soon as the component is created.
 * Initialize reads the title from GameConfigProvider, which throws while no edition is chosen,
 * hence the creation order one past that of ConfigContainer. CreateConfig then picks the matching
 * entry.
 */
namespace App.Core;

/// <summary>Creates the running edition's extra services in its scene.</summary>
[CreationOrder(WakeOrder.Edition + 1)]
public sealed class ServicesExtraProvider : Component
{
    public ServicesExtraType[] servicesExtras = [];

    public void Initialize() => CreateConfig(GameConfigProvider.Instance.GameConfig.GameTitle);

    public void CreateConfig(GameTitle gameTitle)
    {
        if (servicesExtras.Length == 0)
            return;
        var services = Array.Find(servicesExtras, extra => extra.GameTitle == gameTitle);
        if (services is null)
        {
            // The check for an empty array above guarantees that there is a first entry.
            services = servicesExtras[0];
            Log.Error($"ServicesExtra selector missing definition for gameTitle = {gameTitle}"
                + $" creating instead first defined ServicesExtra for game = {services.GameTitle}.");
        }
        services.Template.OrNull()?.Instantiate();
    }

    protected override void OnCreated() => Initialize();
}

namespace App.Save;

/// <summary>Lets an object disappear for good once the hero has touched it. It stays until the scene is entered again.</summary>
public sealed class saveHidingScript : Component
{
    /// <summary>The preference that remembers it, for all editions.</summary>
    public string Nazev = "";

    protected override void OnCreated()
    {
        if (Preferences.GetInt(Nazev) == 1)
            Object.Active = false;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (ServiceLocator.GetPlayerModel().HeroObject.OrNull() is { } hero && contact.Other.Object.IsBelow(hero))
            Preferences.SetInt(Nazev, 1);
    }
}

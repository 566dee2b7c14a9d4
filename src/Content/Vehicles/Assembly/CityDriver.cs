namespace Content.Vehicles.Assembly;

/// <summary>Drives a vehicle through the traffic when neither the player nor nobody does. Off until then.</summary>
static class CityDriver
{
    public static SceneObject Build() => new("AI");
}

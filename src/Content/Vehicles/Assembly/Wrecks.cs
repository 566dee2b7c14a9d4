namespace Content.Vehicles.Assembly;

/// <summary>What is left of a vehicle that has exploded.</summary>
static class Wrecks
{
    public const string CommonPath = "Vehicles/Wreck";

    public static string PathOf(string id) => CommonPath;

    [Template(CommonPath)]
    static SceneObject Wreck() => new("Wreck")
    {
        Tag = Tags.FallenVehiclePart, Layer = Layers.Impact,
        Components =
        {
            new BoxCollider { center = new(0, 0.6f, 0), size = new(1.7f, 0.8f, 4.2f) }, new Body { mass = 900, angularDrag = 0.5f, movesSmoothly = true },
            new WreckDestroyer(), new FireManager(),
        },
    };
}

namespace Content.Vehicles.Assembly;

/// <summary>The method's vehicle has a light form, too.</summary>
sealed class PlainVehicleAttribute(string id) : ResourceAttribute(PathOf(id))
{
    public const string Folder = "PlainVehicles";

    public static string PathOf(string id) => $"{Folder}/{id}";

    public override object? Finish(object? built) => PlainVehicle.Of((SceneObject)built!);
}

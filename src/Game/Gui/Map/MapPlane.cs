namespace App.GUI;

/// <summary>The city's map, lying flat somewhere in the world, with all signs that stand on it.</summary>
public sealed class MapPlane : Component
{
    /// <summary>The map itself; north is at the top.</summary>
    public Picture? picture;

    /// <summary>The ground that the picture shows, in metres (x and z).</summary>
    public Vector2 southWest, northEast;

    // Where jobs lead
    public SceneObject? taxiTargetIcon, fireTargetIcon, busStopTargetIcon, containerTargetIcon, landfillTargetIcon;
    public SceneObject? ambulanceTargetIcon, policeTargetIcon;

    public SceneObject? hangarIcon, objectiveIcon;

    // Vehicles that stand about
    public SceneObject?[] tankIcons = [null, null], mechIcons = [null, null], helicopterIcons = [null, null];
    public SceneObject?[] specialVehicleIcons = [null, null];

    public SceneObject?[] questProviderIcons = [], atmIcons = [];

    /// <summary>Counts for nothing yet.</summary>
    public SceneObject?[] hairDressingSaloons = [null, null], skateShops = [null, null];

    /// <summary>Where the errand and the job lead that the player is busy with.</summary>
    public IEnumerable<Vector3> Goals =>
        from icon in JobIcons.Append(objectiveIcon) where icon.Exists() && icon.Active select icon.Transform.Position;

    internal SceneObject?[] JobIcons => field ??=
    [
        taxiTargetIcon, fireTargetIcon, busStopTargetIcon, containerTargetIcon, landfillTargetIcon, ambulanceTargetIcon,
        policeTargetIcon,
    ];

    internal SceneObject? IconOf(TargetCursorType type) => type switch
    {
        TargetCursorType.Fire => fireTargetIcon,
        TargetCursorType.Ambulance => ambulanceTargetIcon,
        TargetCursorType.Container => containerTargetIcon,
        TargetCursorType.Landfill => landfillTargetIcon,
        TargetCursorType.Objective => objectiveIcon,
        TargetCursorType.BusStop => busStopTargetIcon,
        TargetCursorType.Police => policeTargetIcon,
        _ => taxiTargetIcon,
    };
}

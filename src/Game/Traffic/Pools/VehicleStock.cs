namespace App.Spawn;

/// <summary>
/// Has the city's vehicles made before the first drives past, so that none has to be made while the streets live. Later it only
/// replaces those that were lost, and those whose template has made room for another.
/// </summary>
public sealed class VehicleStock : Component, IFirstFilling
{
    /// <summary>As many as are ever out at the same time, and some more. Small computers make the first of them only.</summary>
    public VehicleCategory[] vehicles =
    [
        .. Enumerable.Repeat<VehicleCategory[]>(
        [
            .. Enumerable.Repeat(VehicleCategory.CommonCar, 11), .. Enumerable.Repeat(VehicleCategory.SportCar, 3),
            VehicleCategory.TaxiCar, VehicleCategory.TaxiCar, VehicleCategory.PoliceCar, VehicleCategory.Motorbike,
            VehicleCategory.Bicycle, VehicleCategory.Gyroboard, VehicleCategory.Skateboard, VehicleCategory.AmbulanceCar,
            VehicleCategory.GarbageTruckCar, VehicleCategory.FiretruckCar,
        ], 4).SelectMany(static round => round),
    ];

    /// <summary>The traffic for which all of them are made.</summary>
    const float FullTraffic = 30;

    /// <summary>Frames for which a new one is out, so that it finds all that it needs.</summary>
    const int FirstOuting = 3;

    /// <summary>Vehicles a frame while nobody sees the world.</summary>
    const int Haste = 3;

    /// <summary>Most that are out at a time.</summary>
    const int Birthplaces = (FirstOuting + 1) * Haste + 1;

    /// <summary>Out at sea, high above the water, where nobody is.</summary>
    static readonly Vector3 birthplace = new(-1300, 400, -1300);

    /// <summary>Metres from one that is out to the next.</summary>
    const float Apart = 20;

    readonly List<PrefabsManager.Data> choices = new(32);
    readonly Queue<VehicleComponents> outside = new(Birthplaces);
    readonly Action make;
    VehicleComponents?[] made = [];
    SceneObject?[] forms = [];
    VehiclePool? pool;
    SmartPooler? pooler;
    PrefabsManager? templates;
    QualitySchemeManager? quality;
    int next;

    public VehicleStock() => make = Make;

    public bool IsFilled { get; private set; }

    /// <summary>The part of them that this computer's traffic needs.</summary>
    int Count => (int)MathF.Ceiling(vehicles.Length
        * MathF.Min(1, quality.OrNull()?.GetScheme().vehicleSpawn.maxVehicleCount1 / FullTraffic ?? 1));

    /// <summary>Whoever finds none of this kind waiting takes something else.</summary>
    public bool Covers(VehicleCategory category) => IsFilled && Array.IndexOf(vehicles, category) >= 0;

    protected override void OnCreated()
    {
        made = new VehicleComponents?[vehicles.Length];
        forms = new SceneObject?[vehicles.Length];
        pool = ServiceLocator.Get<VehiclePool>();
        pooler = ServiceLocator.Get<SmartPooler>();
        templates = ServiceLocator.Get<PrefabsManager>();
        quality = ServiceLocator.Get<QualitySchemeManager>();
    }

    /// <summary>One a frame once the player looks, so that none gets long.</summary>
    protected override void OnFrame()
    {
        var atOnce = LoadingScreen.CoversWorld ? Haste : 1;
        for (var i = 0; i < atOnce; i++)
            LookAtNext(FirstOuting * atOnce);
    }

    void LookAtNext(int mostOutside)
    {
        var isThrough = next >= vehicles.Length;
        if (!isThrough && forms[next].OrNull() is { } form && !templates!.IsVehicleLoaded(form))
            pooler!.Discard(form);
        if (next < Count && !made[next].Exists())
            Chance.Aside(next, make);
        if (outside.Count > (isThrough ? 0 : mostOutside))
            pool!.TakeBack(outside.Dequeue());
        if (!isThrough)
            next++;
        else if (outside.Count == 0)
            (IsFilled, next) = (true, 0);
    }

    void Make()
    {
        forms[next] = null;
        if (!templates.Exists() || !pooler.Exists() || ChooseForm(vehicles[next], templates).OrNull() is not { } template)
            return;
        var vehicle = pooler.Make(template, birthplace + Vector3.UnitX * (next % Birthplaces * Apart), Quaternion.Identity);
        (made[next], forms[next]) = (vehicle.Find<VehicleComponents>(), template);
        outside.Enqueue(made[next]!);
        VehiclePool.MakeRoomForPeople(made[next]!);
    }

    /// <summary>As many of one kind as of another: whatever was rare would hardly ever be seen.</summary>
    SceneObject? ChooseForm(VehicleCategory category, PrefabsManager templates)
    {
        templates.GetVehicles(category, choices);
        SceneObject? rarest = null;
        var least = int.MaxValue;
        foreach (var choice in choices)
            if (choice.Prefab.Exists() && forms.Count(form => form == choice.Prefab) is var count && count < least)
                (rarest, least) = (choice.Prefab, count);
        choices.Clear();
        return rarest.OrNull() ?? templates.GetRandomVehicle(category);
    }
}

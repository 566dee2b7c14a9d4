namespace App.Traffic;

/// <summary>Lets aeroplanes come and go at an airport while the player is near, one at a time. The flights are below it.</summary>
public sealed class AirTrafficManager : Component
{
    /// <summary>Ids of the aeroplanes that fly here.</summary>
    public List<string> airplanes = [];

    /// <summary>Around the manager's place.</summary>
    public Bounds activationBounds;

    /// <summary>Seconds from the player's coming to the first flight, and from one flight to the next.</summary>
    public FloatRange startAfterZoneEnter = new(5, 10), nextTrafficStart = new(30, 60);

    /// <summary>Seconds until a busy runway is looked at again.</summary>
    const float CHECK_AVAILABILITY_INTERVAL = 5;

    readonly List<AirTraffic> common = [], fallback = [];
    readonly DurationTimer timer = new();
    PlayerModel player = null!;
    PrefabsManager? prefabs;
    AirTraffic? activeTraffic;
    bool isActive;

    public void StopAllTraffics()
    {
        foreach (var traffic in common)
            traffic.Stop(force: true);
    }

    protected override void OnFirstFrame()
    {
        player = ServiceLocator.GetPlayerModel();
        prefabs = ServiceLocator.Get<PrefabsManager>(showError: true);
        foreach (var traffic in FindAllBelow<AirTraffic>())
        {
            traffic.Initalize(OnTrafficFinished);
            (traffic is FlybyAirTraffic ? fallback : common).Add(traffic);
        }
    }

    protected override void OnFrame()
    {
        var isNear = player.Transform.Exists() && activationBounds.Contains(player.Transform.Position - Transform.Position);
        if (isActive != isNear)
            SetActive(isNear);
        if (!isActive || activeTraffic.Exists())
            return;
        if (!timer.Running())
            timer.Run(startAfterZoneEnter.GetRandomValue());
        if (timer.Done())
            Begin();
    }

    void SetActive(bool isNear)
    {
        isActive = isNear;
        if (isNear)
            return;
        timer.Stop();
        activeTraffic.OrNull()?.Stop(force: true);
        activeTraffic = null;
    }

    void Begin()
    {
        var traffic = ChooseReady(common).OrNull() ?? ChooseReady(fallback);
        var template = !traffic.Exists() || airplanes.Count == 0 ? null : prefabs.OrNull()?.GetVehicle(Chance.Of(airplanes));
        if (!template.Exists() || !template.TryFind(out AirplaneAIController? airplane))
        {
            timer.Run(CHECK_AVAILABILITY_INTERVAL);
            return;
        }
        activeTraffic = traffic;
        traffic!.Run(airplane);
    }

    void OnTrafficFinished(AirTraffic traffic)
    {
        traffic.Stop(force: false);
        activeTraffic = null;
        timer.Run(nextTrafficStart.GetRandomValue());
    }

    static AirTraffic? ChooseReady(List<AirTraffic> traffics)
    {
        traffics.Shuffle();
        return traffics.Find(static traffic => traffic.IsReady());
    }
}

namespace App.Util.Ads;

/// <summary>Stands in for a network, and does nothing: the game shows pictures of its own and speaks to nobody outside.</summary>
public static class GadsmeSDK
{
    public static void SetMainCamera(Camera camera) { }

    public static void Init() { }

    public static void SetGdprConsentString(string consent) { }

    public static void SetInteractionsEnabled(bool isEnabled) { }
}

/// <summary>Never raised.</summary>
public static class GadsmeEvents
{
    public static event Action<GadsmePlacement> PlacementLoadedEvent { add { } remove { } }

    public static event Action<GadsmePlacement> PlacementFailedEvent { add { } remove { } }

    public static event Action<GadsmePlacement> PlacementNoAdEvent { add { } remove { } }
}

public sealed record GadsmePlacement;

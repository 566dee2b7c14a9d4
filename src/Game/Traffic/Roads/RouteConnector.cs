namespace App.Traffic;

/// <summary>Where a street's lane meets a crossing. A mother lane that ends here goes on in one of
/// the children, a child in the mother.</summary>
public sealed class RouteConnector : Component
{
    public TrafficRoute? motherRoute;

    /// <summary>Lanes across the crossing.</summary>
    public TrafficRoute[] childRoutes = [];
}

using Content.City.Plan;

namespace Content.City.Roads;

/// <summary>Where a street's lane meets a crossing.</summary>
/// <param name="Heading">Of the traffic on the lane.</param>
sealed record LaneEnd(StreetPiece Street, TrafficRoute Route, RouteConnector Connector, Vector3 Position, Vector3 Heading);

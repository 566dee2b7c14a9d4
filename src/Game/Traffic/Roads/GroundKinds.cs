namespace App.Traffic;

/// <summary>Kinds of ground in the city's navigation mesh, beyond what every mesh has.</summary>
public static class GroundKinds
{
    /// <summary>People avoid it, unless they flee. A zebra crossing counts as pavement.</summary>
    public const int Road = 3;

    /// <summary>How much longer than it is a way along the road feels to somebody who isn't in danger.</summary>
    public const float RoadCost = 5;

    /// <summary>Gardens and courts: nobody begins a walk here, since many are closed all round.</summary>
    public const int Yard = 4;

    /// <summary>The bed of a pond: one wades out of it, and only goes in for lack of another way.</summary>
    public const int Pond = 5;
    const float PondCost = 8;

    /// <summary>Somebody's rooms and terraces: whoever has no business there goes around.</summary>
    public const int Home = 6;
    const float HomeCost = 30;

    /// <summary>Rooms, and what lies close around them: monsters and war machines stay out, and everybody else comes and goes.</summary>
    public const int Room = 7;

    /// <summary>People keep to the pavement, out of ponds and out of each other's homes.</summary>
    public static void Respect(NavigationAgent legs)
    {
        legs.SetAreaCost(Road, RoadCost);
        legs.SetAreaCost(Pond, PondCost);
        legs.SetAreaCost(Home, HomeCost);
    }

    /// <summary>Monsters and war machines have no room in houses, and keep to the road, if they can: beside it they stick.</summary>
    /// <param name="offRoad">How much longer than it is a way beside the road feels to them.</param>
    public static void KeepToRoad(NavigationAgent legs, float offRoad)
    {
        legs.areaMask = ~(1 << Room | 1 << Home);
        legs.SetAreaCost(NavigationAreas.Walkable, offRoad);
        legs.SetAreaCost(Yard, offRoad);
        legs.SetAreaCost(Pond, offRoad);
    }
}

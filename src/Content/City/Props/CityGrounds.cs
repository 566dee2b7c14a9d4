using Content.City.Plan;
using Content.City.Props.Grounds;

namespace Content.City.Props;

/// <summary>Blocks that are furnished as a whole, and the courts behind the houses.</summary>
static class CityGrounds
{
    /// <summary>In the frame of the block: the origin is the middle of its ground, z points north.</summary>
    public static SceneObject Build(Block block) => block.District switch
    {
        District.Park => ParkGround.Build(block),
        District.SkatePark => SkateGround.Build(block),
        District.Stadium => HallGround.Build(block),
        District.Casino => CasinoGround.Build(block),
        District.Beach => BeachGround.Build(block),
        District.Harbour => HarbourGround.Build(block),
        District.Airfield => AirfieldGround.Build(block),
        _ => LandfillGround.Build(block),
    };

    /// <summary>In the frame of the court: the origin is its middle, z points north.</summary>
    public static SceneObject Court(Block block, Area court) => Courtyard.Build(block, court);
}

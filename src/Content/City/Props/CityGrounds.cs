using Content.City.Plan;

namespace Content.City.Props;

/// <summary>Blocks that are furnished as a whole, and the courts behind the houses.</summary>
static class CityGrounds
{
    /// <summary>In the frame of the block: the origin is the middle of its ground, z points north.</summary>
    public static SceneObject Build(Block block) => new(block.Name);

    /// <summary>In the frame of the court: the origin is its middle, z points north.</summary>
    public static SceneObject Court(Block block, Area court) => new($"Court {block.Name}");
}

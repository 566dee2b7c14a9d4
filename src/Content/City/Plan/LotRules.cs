/*
 * Supplies the widths, depth and spacing by which LotCutter divides a block; districts without
 * their own arm get detached lots 34 to 42 wide.
 */
namespace Content.City.Plan;

/// <summary>How a district cuts its blocks into lots. Metres.</summary>
public readonly record struct LotRules(float Narrowest, float Widest, float Depth, bool Detached = false)
{
    public static LotRules Of(District district) => district switch
    {
        District.Downtown => new(36, 42, 38),
        District.OldTown => new(9, 15, 14),
        District.Housing => new(22, 34, 15),
        District.Villas => new(24, 30, 36, Detached: true),
        _ => new(34, 42, 36, Detached: true),
    };
}

namespace Content.City.Plan;

/// <summary>The use of a block, and so its character.</summary>
public enum District
{
    // Lined with lots, one building each
    Downtown,
    OldTown,
    Housing,
    Villas,
    Warehouses,

    // One ground, furnished as a whole
    Park,
    SkatePark,
    Stadium,
    Casino,
    Beach,
    Harbour,
    Airfield,
    Landfill,
}

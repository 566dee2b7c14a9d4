namespace Engine.Navigation.Baking;

/// <summary>Walkable ground without a gap in one row of cells.</summary>
internal struct Run
{
    public int Row;
    public float Left, Right;

    /// <summary>More ground lies directly beyond this end: another area or another tile.</summary>
    public bool LeftIsOpen, RightIsOpen;

    public int Area;

    /// <summary>The one run ahead that this one flows into, with nothing branching off; -1 where there is none.</summary>
    public int Next;

    /// <summary>The run whose <see cref="Next"/> is this one, or -1.</summary>
    public int Behind;

    /// <summary>The leftmost floor of the run.</summary>
    public int Floor;
}

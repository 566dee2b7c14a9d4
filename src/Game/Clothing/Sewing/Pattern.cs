namespace App.Clothing;

/// <summary>From what a piece of a dressed body is cut.</summary>
public abstract class Pattern : Asset
{
    /// <summary>What lies below it and is left out: a bit for each part of a body.</summary>
    public abstract int Hides { get; }

    /// <param name="hidden">By all that is worn.</param>
    /// <param name="coarse">For eyes far away.</param>
    public abstract Mesh Cut(int hidden, bool coarse);
}

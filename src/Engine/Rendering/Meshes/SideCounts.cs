using System.Runtime.CompilerServices;

namespace Engine.Rendering;

/// <summary>One number for each <see cref="Facing"/>.</summary>
[InlineArray(Length)]
internal struct SideCounts
{
    public const int Length = (int)Facing.Up + 1;

    int first;
}

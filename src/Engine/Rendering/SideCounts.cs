using System.Runtime.CompilerServices;

namespace Engine.Rendering;

/// <summary>One number for each <see cref="Side"/>.</summary>
[InlineArray(Length)]
internal struct SideCounts
{
    public const int Length = (int)Side.Up + 1;

    int first;
}

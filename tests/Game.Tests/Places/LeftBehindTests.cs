using System.Runtime.CompilerServices;
using Content.Things;

namespace Game.Tests.Places;

/// <summary>Places behind doors build their things anew for every visit.</summary>
public sealed class LeftBehindTests : GameTest
{
    [Fact]
    public void Whoever_has_left_a_place_keeps_nothing_of_what_could_break_there()
    {
        var things = Enumerable.Range(0, 5).Select(static _ => Visit()).ToArray();
        GC.Collect();
        // One may still lie in some register.
        Assert.InRange(things.Count(static thing => thing.IsAlive), 0, 1);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit()
    {
        var mesh = Shapes.Box(1, 1, 1);
        Assert.NotNull(Shattering.Pieces(mesh, mass: 1));
        Assert.Same(mesh, MeshCache.Of(mesh).Shared);
        return new(mesh);
    }
}

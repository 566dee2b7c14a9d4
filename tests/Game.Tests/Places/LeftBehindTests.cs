using System.Runtime.CompilerServices;
using Content.Things;

namespace Game.Tests.Places;

/// <summary>Places behind doors build their things anew for every visit, and after a pile-up the wrecks are towed away.</summary>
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

    [Fact]
    public void Few_of_the_dented_forms_of_a_pile_up_are_kept()
    {
        var mesh = Shapes.Box(1, 1, 1);
        var dented = Dent(MeshCache.Of(mesh), 9);
        GC.Collect();
        // None, where the new copies were ready before these came back.
        Assert.InRange(dented.Count(static thing => thing.IsAlive), 0, 4);
        GC.KeepAlive(mesh);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference[] Dent(MeshCache forms, int count)
    {
        var lent = Enumerable.Range(0, count).Select(_ => forms.LendCopy()).ToArray();
        Array.ForEach(lent, forms.TakeBack);
        return Array.ConvertAll(lent, static form => new WeakReference(form));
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

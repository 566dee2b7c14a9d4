/*
 * Checks how IntVar, FloatVar, StringVar and ObjectVar tell whether they have changed since a
 * given moment. Each test fetches a stamp from DirtyStamp, assigns values and then asks IsDirty
 * against that stamp, so the order of these steps matters.
 */
namespace Game.Tests.Screens;

public sealed class VariableTests : GameTest
{
    [Fact]
    public void Only_a_change_counts_and_each_change_is_newer_than_all_before()
    {
        var (number, part, words) = (new IntVar(3), new FloatVar(), new StringVar(null));
        var seen = DirtyStamp.FetchStamp();
        (number.Value, part.Value, words.Value) = (3, 0, null);
        Assert.False(number.IsDirty(seen) || part.IsDirty(seen) || words.IsDirty(seen));

        (number.Value, part.Value, words.Value) = (4, float.NaN, "");
        Assert.True(number.IsDirty(seen) && part.IsDirty(seen) && words.IsDirty(seen));
        seen = DirtyStamp.FetchStamp();
        // NaN is not equal to itself under ==, and assigning it over NaN counts as another change.
        part.Value = float.NaN;
        Assert.True(part.IsDirty(seen));
        Assert.False(number.IsDirty(seen));
    }

    [Fact]
    public void A_destroyed_object_is_as_good_as_none()
    {
        var thing = Place(new Camera());
        var held = new ObjectVar<Camera>(thing);
        thing.Object.DestroyNow();
        var seen = DirtyStamp.FetchStamp();
        // The camera was destroyed before the stamp, so null in its place is no change.
        held.Value = null;
        Assert.False(held.IsDirty(seen));
        held.Value = Place(new Camera());
        Assert.True(held.IsDirty(seen));
    }
}

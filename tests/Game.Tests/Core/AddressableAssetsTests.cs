/*
 * Checks that requests for one prefab share a single load, which the registered factory counts.
 * The callbacks write into one list, so it shows both who was told and in which order.
 */
namespace Game.Tests.Core;

public sealed class AddressableAssetsTests : GameTest
{
    [Fact]
    public void One_load_serves_everybody_who_asked_and_later_ones_at_once()
    {
        var loads = 0;
        Resources.Register("Test/Effect", () => { loads++; return new SceneObject("effect"); });
        var effect = new AssetReference("Test/Effect");
        var assets = Place(new AddressableAssetsManager());
        List<string> told = [];
        Action<AssetReference, SceneObject?> first = (_, template) => told.Add($"first {template.OrNull()?.Name}");

        assets.GetPrefab(effect, cacheResult: true, first);
        assets.GetPrefab(effect, cacheResult: true, first);
        assets.GetPrefab(effect, cacheResult: true, (_, template) => told.Add($"second {template.OrNull()?.Name}"));
        // Nobody may be called back from within GetPrefab itself, even though the factory could
        // answer at once.
        Assert.Empty(told);
        Run(0.1f);
        assets.GetPrefab(effect, cacheResult: true, (_, _) => told.Add("late"));
        assets.GetPrefab(new AssetReference("Test/Missing"), cacheResult: true,
            (_, template) => told.Add($"missing {template.OrNull()?.Name}"));
        Run(0.1f);

        // The first callback was handed in twice but is told once. The missing asset still gets
        // its answer, with null, which leaves the name blank.
        Assert.Equal(["first effect", "second effect", "late", "missing "], told);
        Assert.Equal(1, loads);
    }
}

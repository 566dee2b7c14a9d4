namespace Game.Tests.City;

/// <summary>The whole city, loaded once for all tests that only look at it.</summary>
public sealed class LoadedCity : GameTest
{
    public LoadedCity()
    {
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.1f);
    }

    public IEnumerable<string> Errors => Log.Errors;
}

[CollectionDefinition("city")]
public sealed class CityCollection : ICollectionFixture<LoadedCity>;

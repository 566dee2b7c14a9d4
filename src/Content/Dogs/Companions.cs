using static App.Dogs.DogManager;
using static Content.Things.Placing;

namespace Content.Dogs;

/// <summary>What makes a hero the master of dogs: places at his side, out of his way and out of his sight ahead.</summary>
static class Companions
{
    /// <param name="areDogsThere">Else he only has them.</param>
    public static SceneObject Accompanied(this SceneObject hero, bool areDogsThere = true)
    {
        var effect = Resources.Load<SceneObject>("Effects/LevelUp")!.Find<GameplayEffect>();
        hero.Components.Add(new DogManager { disableDogSpawn = !areDogsThere, levelUpEffect = effect });
        hero.Children.Add([Spot(DogSlot.Primary, 2, 0.3f), Spot(DogSlot.Secondary, -2, 0.3f), Spot(DogSlot.Tertiary, -3.5f, 1.2f)]);
        return hero;
    }

    static SceneObject Spot(DogSlot slot, float aside, float ahead) =>
        new SceneObject($"Dog spot {slot}") { Components = { new DogSpot { slot = slot } } }.At(aside, 0, ahead);
}

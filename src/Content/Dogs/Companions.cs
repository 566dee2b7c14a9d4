using static Content.Things.Placing;

namespace Content.Dogs;

/// <summary>What makes a hero the master of dogs: places at his side, out of his way and out of his sight ahead.</summary>
static class Companions
{
    public static SceneObject Accompanied(this SceneObject hero)
    {
        hero.Components.Add(new DogManager { levelUpEffect = Resources.Load<SceneObject>("Effects/LevelUp")!.Find<GameplayEffect>() });
        hero.Children.Add([Spot(DogManager.DogSlot.Primary, 2, 0.3f), Spot(DogManager.DogSlot.Secondary, -2, 0.3f),
            Spot(DogManager.DogSlot.Tertiary, 2.8f, -1.6f)]);
        return hero;
    }

    static SceneObject Spot(DogManager.DogSlot slot, float aside, float ahead) =>
        new SceneObject($"Dog spot {slot}") { Components = { new DogSpot { slot = slot } } }.At(aside, 0, ahead);
}

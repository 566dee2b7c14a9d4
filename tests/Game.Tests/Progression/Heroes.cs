/*
 * Builds the smallest hero the progression tests need: a save object, then a tagged player object
 * with an agent and health, whose agent is returned. Calling it again after a scene change gives a
 * new hero who reads the stored progress.
 */
namespace Game.Tests.Progression;

/// <summary>A hero who can learn, and nothing else.</summary>
static class Heroes
{
    public static PlayerAgent Place()
    {
        World.Place(new SceneObject("Saves") { Components = { new SaveEntities() } });
        var hero = new PlayerAgent();
        World.Place(new SceneObject("Hero") { Tag = Tags.Player, Layer = Layers.Player, Components = { hero, new Health() } });
        return hero;
    }
}

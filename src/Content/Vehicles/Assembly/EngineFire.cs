/*
 * Hangs a copy of a loaded effect under an inactive object whose scale sets its size, so a fire
 * shows only once that object is activated.
 */
namespace Content.Vehicles.Assembly;

/// <summary>The two stages of a burning engine.</summary>
static class EngineFire
{
    public static SceneObject Small() => Fire("Small fire", "Effects/Smoke", 1);

    public static SceneObject Big() => Fire("Big fire", "Effects/Fire", 0.8f);

    static SceneObject Fire(string name, string effect, float size) => new(name)
    {
        Active = false, Transform = { LocalScale = new(size) },
        Children = { Resources.Load<SceneObject>(effect)!.Copy() },
    };
}

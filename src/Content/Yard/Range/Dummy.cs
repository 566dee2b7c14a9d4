using Content.People;

namespace Content.Yard.Range;

static class Dummy
{
    /// <summary>Can be fought with, has a rifle, and no will of his own.</summary>
    [Template("Yard/Sparring")]
    static SceneObject Build() => Resources.Load<SceneObject>("People/Man05")!.Copy().Acting(GunType.Qk47);
}

using Content.People;

namespace Content.Yard;

/// <summary>People who let themselves be fought with.</summary>
static class SparringPartners
{
    [Template("Yard/Sparring")]
    static SceneObject Build() => Resources.Load<SceneObject>("People/Man05")!.Copy().Acting();
}

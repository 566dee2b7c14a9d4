using Content.People;

namespace Content.Yard.Range;

static class Dummy
{
    /// <summary>Can be fought with, has a rifle, and no will of his own.</summary>
    [Template("Yard/Sparring")]
    static SceneObject Build() => Person("Man05", GunType.Qk47);

    /// <summary>Can be struck, shot and burnt.</summary>
    public static SceneObject Person(string look, params GunType[] weapons)
    {
        var person = Resources.Load<SceneObject>("People/" + look)!.Copy().Acting(weapons);
        return person.Flammable(person.Find<AudioSource>()!);
    }
}

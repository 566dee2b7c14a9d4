using App;
using App.Dogs;
using Views.Effects;

namespace Views.Dogs;

/// <summary>Each breed beside the running hero, and what dogs do while he waits.</summary>
public sealed class DogsView : View
{
    static readonly List<Dog> all = [];

    public override string Scene => "Square";

    public override IReadOnlyList<Step> Steps =>
    [
        Put(new(3, 0.02f, -11), 0), Wait(1.5f), Picture("companion"),
        Do(Gather), Do(SideOfDog.Begin), .. Run(0, "shepherd"), .. Run(1, "bulldog"), .. Run(2, "husky"),
        Do(LineUp), Film("rest", 12, 1.2f),
    ];

    static Step[] Run(int breed, string name) =>
    [
        Put(new(-11, 0.02f, -13.5f), 90), Face(90), Do(() => Leave(breed)), Wait(0.3f), Hold(Key.W), Wait(2.6f), Film(name, 6, 0.07f), Release(Key.W),
    ];

    static void Gather()
    {
        all.Clear();
        var manager = World.Find<DogManager>()!;
        foreach (var own in manager.dogs)
            own.Despawn();
        manager.LoadAllDogs(all);
    }

    static void Leave(int breed)
    {
        foreach (var dog in all)
            if (dog.IsSpawned)
                dog.Despawn();
        all[breed].Spawn();
        SideOfDog.Dog = all[breed].Object;
    }

    static void LineUp()
    {
        World.Find<SideOfDog>()!.Object.Active = false;
        var hero = World.FindByTag(Tags.Player)!.Transform.Position;
        for (var i = 0; i < all.Count; i++)
        {
            if (!all[i].IsSpawned)
                all[i].Spawn();
            all[i].Transform.SetPose(hero + new Vector3(i * 1.2f, 0, 1), Maths.Euler(0, 150));
        }
        Watching.From(hero + new Vector3(1.6f, 1, -2.2f), 0, 10);
    }
}

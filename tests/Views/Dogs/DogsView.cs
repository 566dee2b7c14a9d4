/*
 * Films the dogs in one long run: the hero's own companion, each breed running, a fight, a death
 * and a row at rest. Gather must come before everything that uses the shared list, since Leave,
 * Fight and LineUp index into it. SideOfDog follows the dog that Leave picked until LineUp
 * switches it off and hands the picture back to the player's camera.
 */
using App;
using App.Core;
using App.Dogs;
using App.Util;
using Views.Effects;

namespace Views.Dogs;

/// <summary>Each breed beside the running hero, and what dogs do while he waits.</summary>
public sealed class DogsView : View
{
    /// <summary>
    /// Indices count: Run takes 0, 1 and 2 for shepherd, bulldog and husky, and the fight and the
    /// death both use 2.
    /// </summary>
    static readonly List<Dog> all = [];

    public override string Scene => "Square";

    public override IReadOnlyList<Step> Steps =>
    [
        Put(new(3, 0.02f, -11), 0), Wait(1.5f), Picture("companion"),
        Do(Gather), Do(SideOfDog.Begin), .. Run(0, "shepherd"), .. Run(1, "bulldog"), .. Run(2, "husky"),
        Put(new(-6, 0.02f, -13.5f), 90), Do(() => Leave(2)), Wait(0.3f), Do(Fight), Wait(0.4f), Film("fight", 12, 0.12f),
        Do(() => all[2].Health!.Kill(0, null)), Film("death", 6, 0.2f),
        Put(new(8, 0.02f, -13), 0), Do(LineUp), Wait(0.1f), Film("rest", 12, 1.2f),
    ];

    static Step[] Run(int breed, string name) =>
    [
        Put(new(-11, 0.02f, -13.5f), 90), Face(90), Do(() => Leave(breed)), Wait(0.3f), Hold(Key.W), Wait(2.6f), Film(name, 6, 0.07f),
        Release(Key.W),
    ];

    static void Gather()
    {
        // The list is static and outlives a run, so old dogs are dropped before the new ones are
        // loaded.
        all.Clear();
        var manager = World.Find<DogManager>()!;
        foreach (var own in manager.Dogs)
            own.Despawn();
        manager.LoadAllDogs(all);
    }

    static void Leave(int breed)
    {
        // After this just one dog of the list is spawned, and the camera beside it is given the
        // same one.
        foreach (var dog in all)
            if (dog.IsSpawned)
                dog.Despawn();
        all[breed].Spawn();
        SideOfDog.Dog = all[breed].Object;
    }

    /// <summary>The hero has hit somebody, and his dog joins in.</summary>
    static void Fight()
    {
        var victim = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(all[2].Position + new Vector3(5, 0, 1),
            Maths.Euler(0, -90)).Find<Health>()!;
        // The message stands in for a real blow: the dog joins in on hearing it, without the hero
        // touching the victim.
        ServiceLocator.SendMessage(MessageID.Player.MeeleAttackDone, null, victim);
    }

    static void LineUp()
    {
        // Its camera has depth 10 against -10 for the player's, so while active it would cover the
        // view set below.
        World.Find<SideOfDog>()!.Object.Active = false;
        var hero = World.FindByTag(Tags.Player)!.Transform.Position;
        for (var i = 0; i < all.Count; i++)
        {
            // Dog 2 was killed a few steps earlier, and the others were despawned by Leave.
            all[i].Respawn();
            all[i].Transform.SetPose(hero + new Vector3(1 + i * 0.95f, 0, 0.8f), Maths.Euler(0, 150));
        }
        Watching.From(hero + new Vector3(2, 1, -2), 0, 12);
    }
}

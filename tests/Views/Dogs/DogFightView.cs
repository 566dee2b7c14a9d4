using App;
using App.Dogs;

namespace Views.Dogs;

/// <summary>The player looks at somebody and sends his dog; then the dog lies dead, and the screen tells for how long.</summary>
public sealed class DogFightView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(4), Do(StandBeforeSomebody), Face(0), Picture("ready"),
        Press(Key.X), Wait(0.5f), Film("fight", 9, 0.25f),
        Do(() => World.Find<DogManager>()!.dogs[0].Health!.Kill(0, null)), Wait(1.5f), Picture("dead"),
    ];

    static void StandBeforeSomebody()
    {
        var hero = World.FindByTag(Tags.Player)!.Transform;
        var victim = World.FindAllByTag(Tags.Enemy).MinBy(one => Vector3.Distance(one.Transform.Position, hero.Position))!;
        hero.Position = victim.Transform.Position - Vector3.UnitZ * 7;
        World.Find<DogManager>()!.dogs[0].Respawn();
    }
}

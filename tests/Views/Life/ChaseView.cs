using App;
using App.Core;
using App.Vehicles;
using Bots;
using Views.Effects;

namespace Views.Life;

/// <summary>Three stars: the hero takes a car and flees through the streets, the police at his heels, who get him when he stops.</summary>
public sealed class ChaseView : View
{
    /// <summary>Seconds of the game for each thing to happen.</summary>
    const float Patience = 120;

    /// <summary>Metres from him to whoever is at his heels.</summary>
    const float Heels = 15;

    /// <summary>Metres a second: slower, he doesn't flee.</summary>
    const float Fleeing = 5;

    const int Stars = 3;

    /// <summary>In the car's frame, and how far down they look. Where lorries stand on either side, the last looks over them.</summary>
    static readonly (Vector3 From, float Pitch)[] eyes = [(new(-3.2f, 2.3f, 5.6f), 8), (new(3.2f, 2.3f, 5.6f), 8), (new(-1.5f, 8, 4), 60)];

    readonly Getaway getaway = new() { flight = 3 * Patience, fast = 9 };
    Bot bot = null!;
    VehicleComponents? car;

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(5), Do(() => bot = new(seed: 2, () => [getaway])),
        Flee(() => Chasers > 1 && HasOnlookers), Flee(() => Chasers > 1, 20), LookBack, Picture("chased"),
        Flee(() => false, 4), Flee(() => Chasers > 1, 20), LookBack, Picture("later"),
        Do(() => getaway.flight = 0), Flee(() => Crime.Busted), LookBack, Picture("busted"),
    ];

    static CrimeManager Crime => World.Find<CrimeManager>()!;

    bool IsFleeing => bot.IsRiding && car.Exists() && car.Speed > Fleeing && Crime.StarCount >= Stars;

    int Chasers => !IsFleeing ? 0 : World.FindAll<PoliceCarAI>().Count(police => police.sirene.OrNull()?.Running == true
        && Vector3.Dot(police.Transform.Forward, car!.Transform.Forward) > 0.8f && IsNear(police.Transform));

    bool HasOnlookers => World.FindAllByTag(Tags.Enemy).Exists(person => !person.Parent.Exists() && IsNear(person.Transform));

    bool IsNear(Transform other) => Vector3.Distance(other.Position, car!.Transform.Position) < Heels;

    Step Flee(Func<bool> condition, float seconds = Patience) => Await(condition, seconds, everyFrame: Play);

    /// <summary>Whoever is dragged out takes the next car. The law wants him as soon as he drives, and doesn't forget him.</summary>
    void Play()
    {
        bot.Play();
        if (!bot.IsRiding || bot.Hero.PlayerMonitor!.GetVehicle().OrNull() is not { } now)
            return;
        car = now;
        if (car.Speed > Fleeing && Crime.StarCount < Stars)
            Want(Stars);
    }

    /// <summary>From before his bonnet, at what comes behind him. The stars stay in the picture.</summary>
    void LookBack(Stage stage)
    {
        var (place, yaw) = (car!.Transform.Position, car.Transform.EulerAngles.Y);
        var (from, pitch) = eyes.First(eye => IsFree(place, At(eye.From)) || eye == eyes[^1]);
        Watching.From(At(from), yaw + (from.X < 0 ? 160 : 200), pitch, hidesScreens: false);
        stage.Play(Time.PhysicsStep);

        Vector3 At(Vector3 eye) => place + Vector3.Transform(eye, Maths.Euler(0, yaw));
    }

    /// <summary>Whether nothing stands between the car's roof and an eye.</summary>
    static bool IsFree(Vector3 car, Vector3 eye) =>
        PhysicsQuery.OverlapCapsule(car + Vector3.UnitY * 2.3f, eye, 0.5f, new Collider[1], triggers: Triggers.Ignore) == 0;
}

using App;
using App.AI;
using App.Core;
using App.Player;
using App.Util;
using App.Vehicles;
using Views.Effects;

namespace Views.Life;

/// <summary>Somebody lies in the avenue: an ambulance comes, its paramedic kneels down, and both go on.</summary>
public sealed class AmbulanceView : View
{
    Health victim = null!;

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(12), Do(Strike), Wait(3), Do(Look), Until(() => Medic().Exists(), "an ambulance"), Wait(1), Do(Look), Picture("arrives"), Film("way", 6, 1),
        Until(() => Medic()!.Find<PlayerAnimatorHandler>()!.Rescue, "a paramedic"), Do(Look), Wait(1), Picture("kneels"), Film("rescue", 8, 1.5f),
        Until(() => victim.FindBelow<FreeWalkAIModule>()!.Enabled, "the patient on his feet"), Picture("revived"),
    ];

    static Step Until(Func<bool> condition, string awaited) => stage =>
    {
        for (var waited = 0f; !condition(); waited += 0.2f)
        {
            if (waited > 90)
                throw new TimeoutException($"Waited in vain for {awaited}.");
            stage.Play(0.2f);
        }
    };

    void Strike()
    {
        var hero = World.FindByTag(Tags.Player)!.Transform.Position;
        victim = World.FindAllByTag(Tags.Enemy).Where(person => !person.Parent.Exists() && person.FindBelow<AITransitions>()!.civil)
            .MinBy(person => Vector3.Distance(person.Transform.Position, hero))!.Find<Health>()!;
        victim.Kill(DamageTypes.Punch, null);
        // Nobody takes the hero for the one who did it.
        World.Find<CrimeManager>()!.SetCrime(0);
    }

    /// <summary>From the side of the street on which one sees most.</summary>
    void Look()
    {
        var body = victim.GetTargetBone().Position;
        Watching.From(body + new Vector3(5, 3, 8), 212, 15);
    }

    /// <summary>The one who has got out for the victim.</summary>
    SceneObject? Medic() => World.FindAll<RescuerAIModule>().Where(medic => medic.DeathTarget.Health == victim)
        .Select(medic => medic.ComponentsRoot.Object).FirstOrDefault();
}

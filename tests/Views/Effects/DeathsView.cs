using App;
using App.Core;
using App.Util;

namespace Views.Effects;

/// <summary>What is left of people, by what killed them: a beam, fire, acid, electricity and a blow.</summary>
public sealed class DeathsView : View
{
    static readonly int[] causes = [DamageTypes.Laser, DamageTypes.Burn, DamageTypes.Acid, DamageTypes.Electricity, DamageTypes.Punch];

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps => [Wait(0.5f), Do(Kill), Wait(0.1f), Film("after", 6, 0.35f)];

    static void Kill()
    {
        for (var i = 0; i < causes.Length; i++)
        {
            var man = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(628 + i * 1.7f, 0.15f, 690), Maths.Euler(0, 180));
            man.Find<Health>()!.Kill(causes[i], null);
        }
        Watching.From(new(631.5f, 1.7f, 685), yaw: 0, pitch: 9);
    }
}

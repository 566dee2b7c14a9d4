/*
 * Fights with single blows of a FightController, through the methods it overrides from
 * SparringPartner. Of builds the person with a voice and a foot below him, hands both to the
 * controller, and adds that before the Beginner, whose OnCreated looks it up. Fight starts the
 * controller if need be, and LowerFists stops it.
 */
namespace Content.Yard.Range;

/// <summary>Knows no combos: three punches, one at a time, and then a kick.</summary>
sealed class Beginner : SparringPartner
{
    const int Round = 4;

    FightController fists = null!;
    int blows;

    public static SceneObject Of(string person)
    {
        var beginner = Dummy.Person(person);
        var voice = new AudioSource { spatialBlend = 1, minDistance = 3, maxDistance = 40 };
        var foot = new SceneObject("Foot") { Transform = { LocalPosition = new(0, 0, 0.4f) } };
        beginner.Children.Add([new("Plain blows") { Components = { voice } }, foot]);
        return beginner.With(new FightController
        {
            punchDamage = 4, kickDamage = 8, kickPosition = foot.Transform, zdrojZvuku = voice,
            klipy = [Resources.Load<AudioClip>("Sounds/Fighting/Punch")!, Resources.Load<AudioClip>("Sounds/Fighting/Hit")!],
        }).With(new Beginner());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        fists = Find<FightController>()!;
    }

    protected override void LowerFists()
    {
        if (fists.Running())
            fists.Stop();
    }

    protected override void Fight(bool isNear, bool strikes)
    {
        if (!fists.Running())
            fists.Run();
        if (strikes)
            blows++;
        // Blows 1, 2 and 3 are punches, 4 is a kick, and 5 is a punch again. On a call without a
        // strike both get false.
        fists.kick(strikes && blows % Round == 0);
        fists.Control(strikes && blows % Round > 0);
    }
}

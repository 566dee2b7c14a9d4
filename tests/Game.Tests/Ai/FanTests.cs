/*
 * Checks how passers-by greet a hero who stands about: some photograph him and some wave. Both
 * tests raise the limits of the law first, so that the citizens don't take him for a criminal.
 * They then run the world in steps and look for the sign, which is a thing held close to him or
 * the animator's waving state. A dead hero must get neither.
 */
namespace Game.Tests.Ai;

public sealed class FanTests : StreetLifeTest
{
    /// <param name="from">Metres ahead of the hero, for the player who looks past him.</param>
    [Theory]
    [InlineData(12, true)]
    [InlineData(-12, false)]
    public void A_hero_who_stands_about_has_his_picture_taken_but_nobody_stands_before_the_players_eyes(float from, bool hasFans)
    {
        // The law of the bare street counts a saint as wanted.
        World.Find<CrimeManager>()!.criminalityTresholds = [10, 100, 200, 500];
        var (fan, isPhotographed) = (Citizen("Civilian", new(0, 0, from)), false);
        var pastime = fan.FindBelow<PastimeAIModule>()!;
        // Whether he stops for a picture is left to him, so he gets up to 600 seconds. The case
        // without fans has to last through all of them.
        for (var second = 0; second < 600 && !isPhotographed; second++)
        {
            // He comes by again and again, and has time each time.
            if (DistanceToHero(fan) > 14 || fan.Transform.Position.Z * from < 0)
            {
                // He is put back when he is more than 14 metres away or has passed the hero: with
                // from at 12, z = -1 gives a negative product. Switching the module off and on
                // around the move lets him begin afresh.
                pastime.Enabled = false;
                fan.Transform.SetPose(new(0, 0, from), Maths.Euler(0, from > 0 ? 180 : 0));
                pastime.Enabled = true;
            }
            Run(1);
            // Holding something isn't enough, as he might do so anywhere. He must also be within 3
            // metres of the hero.
            isPhotographed = fan.FindBelow<Held>().Exists() && DistanceToHero(fan) < 3;
        }
        Assert.Equal(hasFans, isPhotographed);

        Hero.Find<Health>()!.Kill(DamageTypes.Shot, null);
        Run(2.5f);
        Assert.False(fan.FindBelow<Held>().Exists(), "He takes pictures of a dead man.");
    }

    /// <param name="height">Metres of what he stands on.</param>
    [Theory]
    [InlineData(0, true, true)]
    [InlineData(8, true, false)]
    [InlineData(0, false, false)]
    public void Some_of_those_who_stand_about_wave_to_the_hero_but_not_to_a_roof_or_a_dead_man(float height, bool isAlive, bool isGreeted)
    {
        World.Find<CrimeManager>()!.criminalityTresholds = [10, 100, 200, 500];
        // The box is a metre thick and its top is at the given height, so at 0 it is level with
        // the street.
        World.Place(new("Roof") { Components = { new BoxCollider { center = new(0, height - 0.5f, 0), size = new(2, 1, 2) } } });
        Hero.Transform.Position = new(0, height + 0.05f, 0);
        if (!isAlive)
            Hero.Find<Health>()!.Kill(DamageTypes.Shot, null);
        const string Pastime = "Base Layer.WaitMachine.Listen", Wave = "Base Layer.WaitMachine.Wave";
        // Six people stand in a row 3 metres from the hero and face him. They settle only after he
        // is on the roof or dead.
        var people = Enumerable.Range(0, 6).Select(i =>
        {
            var spot = World.Place(new SceneObject("Spot")
            {
                Transform = { LocalPosition = new(i - 2.5f, 0, 3), LocalRotation = Maths.Euler(0, 180) },
                Components = { new RestingPlace { occupations = [new() { movements = [Pastime] }] } },
            });
            var person = Citizen("Civilian", new(i * 2 - 5, 0, 12));
            person.FindBelow<PastimeAIModule>()!.Settle(spot.Find<RestingPlace>()!);
            return person.FindBelow<Animator>()!;
        }).ToArray();

        var waving = 0;
        for (var step = 0; step < 20; step++)
        {
            Run(0.1f);
            // This keeps the greatest number who wave at the same moment, not how many have waved
            // in all. Between 1 and 5 means that somebody does, but never all six together.
            waving = Math.Max(waving, people.Count(static one => one.GetState().Path == Wave));
        }
        Assert.InRange(waving, isGreeted ? 1 : 0, isGreeted ? 5 : 0);
        Run(4);
        Assert.DoesNotContain(people, static one => one.GetState().Path == Wave);
    }
}

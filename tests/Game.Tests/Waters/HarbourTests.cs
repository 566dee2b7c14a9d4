/*
 * Checks the edge between city and sea from both sides: a swimmer has to get out at the quay, and
 * frightened people have to stay out of the deep. Both tests load the city and take their places
 * from the ground of a block, whose South is the shore, with the water at smaller z. The first
 * steers the hero by a held key, the second leaves the citizens to their own flight.
 */
using Content.City.Plan;

namespace Game.Tests.Waters;

public sealed class HarbourTests : GameTest
{
    [Fact]
    public void Whoever_swims_to_the_quay_climbs_out_of_the_harbour_with_one_key_held()
    {
        LoadQuietCity();
        var (hero, quay) = (World.FindByTag(Tags.Player)!, CityLayout.Block("Harbour").Ground);
        hero.Transform.SetPose(new(quay.Center.X + 35, -3, quay.South - 4), Quaternion.Identity);
        World.Find<CameraRigController>()!.LookAhead(hero.Transform);
        Run(1);
        Assert.Equal(CharacterMode.Swim, hero.Find<CharacterModesHandler>()!.GetRunningMode());

        Hands.Hold(Key.W);
        // He starts 4 south of the edge, so he has to get over it and 2 farther with nothing but
        // W.
        RunUntil(() => hero.Transform.Position.Z > quay.South + 2);
        Assert.Equal(CharacterMode.Default, hero.Find<CharacterModesHandler>()!.GetRunningMode());
    }

    [Fact]
    public void Whoever_runs_from_the_hero_by_the_sea_stays_out_of_deep_water()
    {
        LoadQuietCity();
        var hero = World.FindByTag(Tags.Player)!;
        foreach (var place in (string[])["Harbour", "Beach"])
        {
            var (x, shore) = (CityLayout.Block(place).Ground.Center.X + 30, CityLayout.Block(place).Ground.South);
            // The hero stands 14 inland and the people 5, so the straight way from him leads into
            // the sea. The middle one starts about 9 away, the outer ones about 10.3.
            hero.Transform.Position = new(x, 0.3f, shore + 14);
            SceneObject[] people = [Frighten(new(x - 5, 0.2f, shore + 5)), Frighten(new(x, 0.2f, shore + 5)),
                Frighten(new(x + 5, 0.2f, shore + 5))];
            for (var second = 0; second < 8; second++)
            {
                Run(1);
                // Looked at after each of the eight seconds, so that a bath in between is noticed
                // even if they come back.
                Assert.All(people, static person => Assert.InRange(person.Transform.Position.Y, CityPlan.SeaLevel - 1.2f, 1));
            }
            Assert.All(people, person => Assert.True(Vector3.Distance(person.Transform.Position, hero.Transform.Position) > 9));
        }

        SceneObject Frighten(Vector3 at)
        {
            var person = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(at, Quaternion.Identity);
            person.Find<Resetor>()!.ResetStates();
            person.FindBelow<AITransitions>()!.temperament = AITemperament.Fearful;
            // A scratch of 1 is enough, as it names the hero as the one they have to fear.
            person.Find<Health>()!.ApplyDamage(1, DamageTypes.Shot, hero);
            return person;
        }
    }
}

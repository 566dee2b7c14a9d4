/*
 * Follows things that people carry, each a Held, from the hand to the street: dropped in a fright,
 * let go, or snatched by a thief and lost again. The constructor places a camera, and its pose
 * decides what the player sees, on which both the tidying up and the end of a theft are tested.
 */
namespace Game.Tests.Ai;

public sealed class MeetingTests : StreetLifeTest
{
    readonly Transform eye;

    public MeetingTests()
    {
        eye = World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera, Components = { new Camera() } }).Transform;
        eye.SetPose(new(0, 3, -8), Quaternion.Identity);
    }

    [Fact]
    public void Whoever_is_frightened_drops_what_he_holds_and_it_lies_there_until_nobody_looks()
    {
        var spot = World.Place(new SceneObject("Spot")
        {
            Transform = { LocalPosition = new(0, 0, 12) },
            Components =
            {
                new RestingPlace
                {
                    // One movement and one thing are on offer, so whoever settles here is sure to
                    // hold the phone.
                    occupations = [new() { movements = ["Base Layer.StreetMachine.Type"],
                        things = [Resources.Load<SceneObject>("Belongings/Phone")!.Find<Held>()!] }],
                },
            },
        });
        var person = Citizen("Civilian", new(0, 0, 12), AITemperament.Fearful);
        person.FindBelow<PastimeAIModule>()!.Settle(spot.Find<RestingPlace>()!);
        Run(2);
        // Taken before the fright, because once dropped the phone is no longer to be found below
        // him.
        var phone = person.FindBelow<Held>()!;

        person.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        Run(4);

        // Without a parent it belongs to nobody, and at most 3 cm up it lies on the ground.
        Assert.False(phone.Object.Parent.Exists());
        Assert.InRange(phone.Transform.Position.Y, 0, 0.03f);
        Assert.True(DistanceToHero(person) > 14);
        // Time alone must not remove it while the camera looks that way; one second of looking
        // elsewhere must.
        Run(95);
        Assert.True(phone.Object.ActiveInHierarchy);
        eye.Rotation = Maths.Euler(0, 180);
        Run(1);
        Assert.False(phone.Object.ActiveInHierarchy);
    }

    /// <summary>And not on its end, as on the hip of whoever carried it.</summary>
    [Fact]
    public void A_bag_that_was_dropped_lies_on_its_side_with_its_strap_beside_it()
    {
        var bag = Resources.Load<SceneObject>("Belongings/RedBag")!.Instantiate(new Vector3(0, 1, 4), Quaternion.Identity).Find<Held>()!;
        bag.LetGo(Vector3.UnitX);
        Run(3);
        // The highest corner of all its meshes, in world space. A bag on its end would rise above
        // 0.15, and one sunk into the ground would stay below 0.05.
        var highest = bag.FindAllBelow<MeshRenderer>().SelectMany(static part =>
            part.mesh!.Positions.ToArray().Select(point => part.Transform.TransformPoint(point).Y)).Max();
        Assert.InRange(highest, 0.05f, 0.15f);
    }

    /// <param name="isStopped">Else he has only got away, and is needed elsewhere.</param>
    /// <param name="distance">Metres from which the player saw it.</param>
    [Theory]
    [InlineData(true, 10)]
    [InlineData(true, 55)]
    [InlineData(false, -10)]
    public void A_thief_runs_with_the_bag_until_somebody_stops_him_and_the_victim_applauds(bool isStopped, float distance)
    {
        var bag = Resources.Load<SceneObject>("Belongings/RedBag")!.Find<Held>()!;
        var (thief, victim) = (Citizen("Gangster", new(-2, 0, 14)), Citizen("Civilian", new(2, 0, 14), AITemperament.Fearful));
        Keep(thief);
        Keep(victim);
        var pastime = victim.FindBelow<PastimeAIModule>()!;
        // The bag is given while the module is off and before the reset, so that he sets out
        // afresh with it.
        pastime.Enabled = false;
        pastime.luggage = bag;
        pastime.ResetStates();
        pastime.Enabled = true;
        // The test does not force the theft but waits up to 400 s for it, and goes on as soon as
        // the thief has something in hand. The camera follows the victim all the while.
        for (var second = 0; second < 400 && !thief.FindBelow<Held>().Exists(); second++)
        {
            // Both would soon be out of each other's sight.
            if (second % 10 == 9)
                thief.Transform.Position = victim.Transform.Position + Vector3.UnitX * 3;
            eye.SetPose(victim.Transform.Position + new Vector3(0, 3, -10), Quaternion.Identity);
            Run(1);
        }
        Assert.True(thief.FindBelow<Held>().Exists() && !victim.FindBelow<Held>().Exists());

        // The camera looks along z, so a positive distance has the thief in view that many metres
        // ahead, while -10 puts him behind the player's back.
        eye.SetPose(thief.Transform.Position + new Vector3(0, 3, -distance), Quaternion.Identity);
        Run(Picture);
        // Either way he must lose the bag: by falling, or by going back to his pool. Only the fall
        // earns applause.
        if (isStopped)
            thief.Find<RagdollHelper>()!.Ragdolled = true;
        else
            World.Find<EnemyPooler>()!.Push(thief.Transform);
        Run(0.1f);
        Assert.False(thief.FindBelow<Held>().Exists());
        var applauds = false;
        for (var time = 0f; time < 5; time += Picture)
        {
            Run(Picture);
            // Gathered over the whole five seconds, as the applause may begin late or end early.
            applauds |= IsApplauding(victim);
        }
        Assert.Equal(isStopped, applauds);
    }

    static bool IsApplauding(SceneObject person) => person.FindBelow<Animator>()!.GetState().Path == "Base Layer.StreetMachine.Applaud";
}

/*
 * Plays the city with a bot as the player and checks that people are in place when he arrives,
 * stay plausible while he watches, and are recognised when he returns. The constructor prepares
 * the scene and the bot for every test. GoTo() jumps to a named corner and runs a single physics
 * step, so what is asserted right after it had to be there at once. Around() and Walkers() then
 * divide people into those settled at a place and those on foot, and tests compare these lists
 * before and after a trip.
 */
using Bots;

namespace Game.Tests.Traffic;

/// <summary>People are there before the player comes, and nobody sees how.</summary>
public sealed class UnseenTests : GameTest
{
    /// <summary>
    /// Metres from the player within which Around() counts settled people.
    /// </summary>
    const float Near = 40;

    readonly Bot player;

    public UnseenTests()
    {
        SceneLoader.Load(SceneNames.GameScene);
        // Without cars the tests are about people alone; only the test of the traffic switches the
        // spawner on again.
        World.Find<VehicleSpawner>()!.Enabled = false;
        // Who walks where must not depend on how much luck the scenery has used up.
        Chance.Seed(1);
        Run(2);
        player = new(1, static () => [new Linger()]);
    }

    [Fact]
    public void Whoever_is_suddenly_somewhere_else_finds_the_street_full_and_sees_nobody_come()
    {
        // One watch serves both corners, so its list of tricks covers the jump between them, too.
        var eyes = new StreetWatch();
        foreach (var corner in (string[])["Market", "Museum"])
        {
            GoTo(corner);
            Assert.InRange(Around().Count, 6, 60);
            for (var frame = 0; frame < 8 / Time.PhysicsStep; frame++)
            {
                eyes.Look();
                player.Play();
                Loop.Frame(Time.PhysicsStep);
            }
        }
        Assert.Empty(eyes.Tricks);
    }

    [Fact]
    public void Whoever_rushes_around_the_corners_sees_nobody_come_or_go()
    {
        const float speed = 14, reach = 9, perCorner = 6;
        var eyes = new StreetWatch();
        foreach (var (_, place) in StreetCorners.All.Take(5))
        {
            player.Travel(place);
            for (var time = 0f; time < perCorner; time += Time.PhysicsStep)
            {
                // The player runs in a circle of 9 m radius at 14 m/s, which is 14 / 9 = 1.56
                // radians a second, so the 6 s at each corner make about one and a half rounds. At
                // angle 0 the offset is only the height, 0.1 * 9 = 0.9 m, so each circle begins at
                // the corner itself.
                var angle = time * speed / reach;
                player.Travel(place + new Vector3(MathF.Sin(angle), 0.1f, MathF.Cos(angle) - 1) * reach);
                player.Play();
                Loop.Frame(Time.PhysicsStep);
                eyes.Look();
            }
        }
        Assert.Empty(eyes.Tricks);
    }

    [Fact]
    public void Traffic_is_there_soon_after_the_player_as_well()
    {
        World.Find<VehicleSpawner>()!.Enabled = true;
        Run(6);
        GoTo("Market");
        GoTo("Museum");
        Run(5);
        // Parked cars have the same tag, so only those with a driver count as traffic.
        Assert.InRange(World.FindAllByTag(Tags.Vehicle).Count(static car => car.Find<VehicleComponents>()!.Driver.Exists()), 8, 24);
    }

    [Fact]
    public void Whoever_comes_back_soon_finds_the_same_people_on_the_same_benches()
    {
        GoTo("Market");
        Run(1);
        var before = Around();
        GoTo("Villas");
        Run(10);
        GoTo("Market");
        var after = Around();

        Assert.InRange(before.Count, 6, 60);
        // A match needs the same person at the same rounded place, so somebody who has changed
        // benches counts as lost. Of 10 people, 7 must be found again.
        Assert.InRange(before.Count(person => after.Contains(person)), before.Count * 0.7f, before.Count);
    }

    [Fact]
    public void Nobody_sits_down_where_others_have_just_been_chased_away()
    {
        const float beside = 6;
        GoTo("Market");
        Run(1);
        // The rounded place of one guest near the player becomes the centre of the area to be
        // cleared; it stays fixed while the guests leave.
        var bench = Around().Where(static guest => PlayerView.Overlooks(guest.Item2)).MinBy(guest => player.Away(guest.Item1)).Item2;
        foreach (var (guest, _) in Beside())
        {
            // The temperament is set before the blow, so that the guest already is fearful when he
            // reacts to it.
            guest.FindBelow<AITransitions>()!.temperament = AITemperament.Fearful;
            guest.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, player.Hero.HeroObject);
        }
        for (var second = 0; second < 8; second++)
        {
            Run(1);
            // The first look comes a second after the blows. From then on nobody may be settled
            // within 6 m, neither a guest who stayed nor a newcomer.
            Assert.Empty(Beside());
        }

        IEnumerable<(SceneObject, Vector3)> Beside() => Around().Where(guest => Vector3.Distance(guest.Item2, bench) < beside);
    }

    [Fact]
    public void Whoever_comes_back_soon_meets_the_same_walkers()
    {
        GoTo("Market");
        Run(3);
        // Some ride.
        RunUntil(() => Walkers().Count >= 5);
        var before = Walkers();
        GoTo("Villas");
        Run(8);
        GoTo("Market");
        var after = Walkers();

        Assert.InRange(before.Count, 5, 15);
        // Only the person counts here, not the place, as walkers move on. Of 5 at least 3 must be
        // met again.
        Assert.InRange(before.Count(after.Contains), before.Count * 0.6f, before.Count);
    }

    [Fact]
    public void Two_who_walked_close_to_each_other_are_both_there_when_the_player_comes_back_soon()
    {
        var spawner = World.Find<HumanSpawner>()!;
        World.Find<Regulars>()!.Enabled = false;
        GoTo("Market");
        Run(3);
        var pair = Walkers().Where(person => player.Away(person) is > 15 and < 60).Take(2).ToArray();
        // Puts the second walker 2 m behind the first. Transform and navigation agent are both
        // moved, so that they agree on the place.
        var behind = pair[0].Transform.Position - pair[0].Transform.Forward * 2;
        pair[1].Transform.Position = behind;
        pair[1].Find<NavigationAgent>()!.Warp(behind);
        Run(2.5f);
        // Nobody else needs them meanwhile.
        spawner.Enabled = false;
        GoTo("Villas");
        Run(1);
        // Proves that both had really been put away; otherwise finding them active later would
        // show nothing.
        Assert.All(pair, static person => Assert.False(person.ActiveInHierarchy));

        // Must be on again before GoTo(), whose single step is all the time there is to bring them
        // back.
        spawner.Enabled = true;
        GoTo("Market");
        Assert.All(pair, static person => Assert.True(person.ActiveInHierarchy));
    }

    /// <summary>Of whoever dies by a beam only bones are left, and he himself waits in his pool.</summary>
    [Theory]
    [InlineData(DamageTypes.Punch)]
    [InlineData(DamageTypes.Laser)]
    public void Whoever_has_died_doesnt_stroll_there_when_the_player_comes_back(int death)
    {
        var spawner = World.Find<HumanSpawner>()!;
        World.Find<Regulars>()!.Enabled = false;
        GoTo("Market");
        Run(3);
        var victims = Walkers().Where(person => player.Away(person) is > 15 and < 60).Take(3).ToArray();
        var places = victims.Select(static one => one.Transform.Position).ToArray();
        foreach (var victim in victims)
            victim.Find<Health>()!.Kill(death, player.Hero.HeroObject);
        Run(1.5f);
        GoTo("Villas");
        Run(1);

        GoTo("Market");
        // With no victims the loop below would pass without checking anything.
        Assert.NotEmpty(victims);
        // A victim may be in use again elsewhere; only being active within 3 m of where he died is
        // wrong.
        for (var i = 0; i < victims.Length; i++)
            Assert.False(victims[i].ActiveInHierarchy && Vector3.Distance(victims[i].Transform.Position, places[i]) < 3);
    }

    /// <summary>At the lower qualities fewer stay in the world who are far away.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Whoever_sits_on_a_bench_ahead_stays_there_until_a_fast_player_has_come(int quality)
    {
        World.Find<HumanSpawner>()!.Enabled = false;
        // The setting is stored first and then announced, so whoever reads it on the message finds
        // the new value.
        World.Find<SaveEntities>()!.SettingsSave.graphicQuality = quality;
        ServiceLocator.SendMessage(MessageID.Game.QuealitySettingsChanged, this, quality);
        var hero = player.Hero.Transform!;
        // At 14 m/s the hero covers 84 m in 6 s, more than the 70 m within which a person who
        // vanishes would be noticed.
        var (from, course, speed, recognition) = (StreetCorners.All[0].Place + Vector3.UnitY * 0.1f, Vector3.UnitX, 14, 70);
        hero.Position = from;
        Run(2);
        var (seated, known) = (new HashSet<PastimeAIModule>(), new HashSet<PastimeAIModule>());
        for (var time = 0f; time < 6; time += Picture)
        {
            hero.Position = from + course * (time * speed);
            World.Find<CameraRigController>()!.Yaw = 90;
            Run(Picture);
            // Judges those who were seated after the previous step, before the set is renewed
            // below. They may have got up, but may be inactive only where the player cannot see
            // them.
            Assert.All(seated, person =>
                Assert.True(person.Object.ActiveInHierarchy || !PlayerView.Sees(person.ComponentsRoot.Position, recognition)));
            seated = [.. World.FindAll<PastimeAIModule>().Where(static person => person.IsSettled)];
            known.UnionWith(seated);
        }
        // Makes sure that enough people have been seated on the way for the check above to mean
        // something.
        Assert.InRange(known.Count, 8, 200);
    }

    [Fact]
    public void Others_are_about_elsewhere_and_they_are_people_who_were_seen_before()
    {
        var (everybody, encounters) = (new HashSet<SceneObject>(), 0);
        foreach (var corner in (string[])["Market", "Museum", "Villas", "Market", "Museum", "Villas"])
        {
            GoTo(corner);
            Run(4);
            var present = World.FindAllByTag(Tags.Enemy).Where(static person => person.TryFind(out Resetor? _)).ToList();
            // Counts people on foot, with two more than the spawner's limit allowed.
            Assert.InRange(present.Count(static person => !person.Parent.Exists() && !IsSettled(person)), 0,
                World.Find<HumanSpawner>()!.maxHumanCount + 2);
            everybody.UnionWith(present);
            encounters += present.Count;
        }
        // With 120 encounters in six visits there must be 21 to 96 different people: more than the
        // average visit shows, so the places differ, yet at least 20 encounters are with somebody
        // met before.
        Assert.InRange(everybody.Count, encounters / 6 + 1, Math.Min(96, encounters - 20));
    }

    [Fact]
    public void After_a_change_to_a_lower_quality_those_who_are_too_many_leave_soon()
    {
        GoTo("Market");
        Run(2);
        var settings = World.Find<SaveEntities>()!.SettingsSave;
        settings.graphicQuality = 0;
        ServiceLocator.SendMessage(MessageID.Game.QuealitySettingsChanged, this, 0);
        // He looks about. Somebody who has just got up from a bench leaves as well.
        for (var time = 0f; time < 20 || time < 25 && Walkers().Count > 4; time += Time.PhysicsStep)
        {
            player.Play();
            Loop.Frame(Time.PhysicsStep);
        }
        Assert.InRange(Walkers().Count, 0, 4);
    }

    [Fact]
    public void Nobody_is_put_into_the_pond_but_whoever_is_in_it_can_wade_out()
    {
        var pond = new Vector3(592, -0.65f, 711);
        // The mask admits walkable ground only, so the nearest point must be on the bank, above
        // the water. The search without it, further down, may end in the pond, and the path from
        // there has to be complete, not just partial.
        Assert.True(NavigationMesh.SamplePosition(pond, 30, 1 << NavigationAreas.Walkable, out var dry));
        Assert.InRange(dry.Position.Y, -0.2f, 1);
        var way = new NavigationPath();
        Assert.True(NavigationMesh.SamplePosition(pond, 8, out var wet)
            && NavigationMesh.CalculatePath(wet.Position, dry.Position, NavigationAreas.All, way));
        Assert.Equal(NavigationPathStatus.Complete, way.Status);
    }

    void GoTo(string corner)
    {
        // Names must match an entry of StreetCorners exactly.
        player.Travel(Array.Find(StreetCorners.All, one => one.Name == corner).Place);
        Loop.Frame(Time.PhysicsStep);
    }

    /// <summary>Those who belong to a place near the player.</summary>
    List<(SceneObject, Vector3)> Around() =>
        [.. World.FindAllByTag(Tags.Enemy).Where(person => IsSettled(person) && player.Away(person) < Near)
            .Select(static person => (person, Round(person.Transform.Position)))];

    /// <summary>On foot.</summary>
    static List<SceneObject> Walkers() =>
        [.. World.FindAllByTag(Tags.Enemy).Where(static person => !person.Parent.Exists() && !IsSettled(person))];

    /// <summary>
    /// Drops the height and rounds to whole metres, so that small shifts of a seated person don't
    /// make him a different entry when lists are compared.
    /// </summary>
    static Vector3 Round(Vector3 place) => new(MathF.Round(place.X), 0, MathF.Round(place.Z));

    /// <summary>
    /// Somebody without the module gives null, which is not true, and so counts as not settled.
    /// </summary>
    static bool IsSettled(SceneObject person) => person.FindBelow<PastimeAIModule>().OrNull()?.IsSettled == true;
}

/*
 * Plays hand-to-hand fights on the open pavement that the base class builds, with scripted keys in
 * place of a player. Meet puts a person before the hero, Surround sets five around him and lets
 * time run until the first blow, and Play then steps the world frame by frame and measures how
 * long a condition takes. Each test holds that time against a range. The camera is the test's own,
 * and LookAt has to place it before the keys that depend on the view are held.
 */
using App.Weapons;
using Game.Tests.Player;

namespace Game.Tests.Ai;

/// <summary>Somebody with nothing but a mouse and a few keys meets the people of the street.</summary>
public sealed class StreetFightTests : StreetLifeTest
{
    readonly SceneObject eye;
    /// <summary>
    /// Counts the calls of Hammer through a whole test and is not set back, so the rhythm of the
    /// presses runs on.
    /// </summary>
    int frame;

    public StreetFightTests()
    {
        HeroTest.UseKeys();
        Resources.Load<SceneObject>("Hud/WalkControls")!.Instantiate();
        eye = World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera, Components = { new Camera() } });
        // The crime value that Surround and the officer's chase set, 280, lies between the first
        // two of these thresholds, 50 and 300. The manager already exists here, because the base
        // constructor has placed it.
        World.Find<CrimeManager>()!.criminalityTresholds = [50, 300, 600, 900];
        World.Find<CrimeManager>()!.decreaseCriminalitySpeed = 0;
        Run(0.5f);
    }

    [Theory]
    [InlineData("Civilian", AITemperament.Fearful, 4)]
    [InlineData("Civilian", AITemperament.Brave, 8)]
    [InlineData("Officer", AITemperament.Policeman, 12)]
    [InlineData("Gangster", AITemperament.Brave, 15)]
    public void Whoever_is_attacked_with_a_held_button_is_down_for_good_after_a_while(string kind, AITemperament temper, float longest)
    {
        var person = Meet(kind, temper, new(0, 0, 1.3f));
        Hands.Hold(Key.MouseLeft);
        // The aim follows the ragdoll's whereabouts in every frame, as a blow can move the person
        // away from where he stood. If time runs out, Play returns a little more than the limit
        // and the range below fails.
        var seconds = Play(() => person.Dead(), longest, () => LookAt(person.Find<RagdollHelper>()!.Whereabouts));

        Assert.InRange(seconds, 0.5f, longest);
    }

    [Theory]
    [InlineData("Civilian", AITemperament.Brave)]
    [InlineData("Gangster", AITemperament.Brave)]
    public void Five_who_strike_at_once_need_long_for_a_hero_who_only_stands_there(string kind, AITemperament temper)
    {
        Surround(kind, temper);

        // The clock starts at the first blow, not at the first meeting. A hero still standing when
        // Play stops, just after 20.5 seconds, is within the range too, so what fails is a death
        // before 20 seconds.
        Assert.InRange(Play(() => Hero.Find<Health>()!.Dead(), 20.5f), 20, 21);
    }

    [Theory]
    [InlineData("Civilian", AITemperament.Brave)]
    [InlineData("Officer", AITemperament.Policeman)]
    [InlineData("Gangster", AITemperament.Brave)]
    public void Whoever_presses_the_key_of_flight_again_and_again_gets_away_from_five(string kind, AITemperament temper)
    {
        Surround(kind, temper);

        Assert.InRange(Play(() => Hero.Transform.Position.Y > 3, 6, () => Hammer(Key.F)), 0, 5);
    }

    [Theory]
    [InlineData("Civilian", AITemperament.Brave)]
    [InlineData("Gangster", AITemperament.Brave)]
    [InlineData("Officer", AITemperament.Policeman)]
    public void Whoever_jumps_ahead_again_and_again_gets_away_from_five(string kind, AITemperament temper)
    {
        var people = Surround(kind, temper);
        Hands.Hold(Key.W);

        // Two of them on the ground, if the first to reach him has thrown him there.
        Assert.InRange(Play(() => people.All(person => DistanceToHero(person.Object) > 3), 7, () => Hammer(Key.Space)), 0, 6);
    }

    [Fact]
    public void Whoever_runs_when_an_officer_starts_ten_metres_away_gets_away()
    {
        // The view goes along +Z while the officer starts at Z = -10, so the hero has his back to
        // him and W leads away.
        LookAt(Vector3.UnitZ);
        var officer = Meet("Officer", AITemperament.Policeman, new(0, 0, -10)).Object;
        Run(0.5f);
        World.Find<CrimeManager>()!.SetCrime(280);
        // The run starts only when the officer has gone over to fighting, otherwise the distance
        // would be won before any chase.
        Assert.InRange(Play(() => Does<FightAIModule>(officer), 5), 0, 5);
        Hands.Hold(Key.W);

        Assert.InRange(Play(() => DistanceToHero(officer) > 20, 13), 0, 12);
    }

    void Hammer(Key key)
    {
        // Down for 3 frames and up for 13: calls 0 to 2 hold the key, 3 to 15 release it, and call
        // 16 presses it anew. Without the release it would count as one long press.
        if (frame++ % 16 < 3)
            Hands.Hold(key);
        else
            Hands.Release(key);
    }

    /// <summary>Until the first blow.</summary>
    Health[] Surround(string kind, AITemperament temper)
    {
        // Five people 72 degrees apart, at 0, 72, 144, 216 and 288, each 1.6 metres from the
        // middle.
        var people = Enumerable.Range(0, 5)
            .Select(i => Meet(kind, temper, Vector3.Transform(new(0, 0, 1.6f), Maths.Euler(0, i * 72)))).ToArray();
        World.Find<CrimeManager>()!.SetCrime(temper == AITemperament.Policeman ? 280 : 0);
        foreach (var person in people)
            person.FindBelow<AggressionTracker>()!.SetAggresion();
        LookAt(Vector3.UnitZ);
        Assert.InRange(Play(() => Hero.Find<Health>()!.GetCurrentHealth() < 1, 5), 0, 5);
        return people;
    }

    /// <summary>
    /// Turns the person towards the middle, so the place must not be the middle itself. Unlike
    /// Citizen it lets no time pass, and so all five of Surround start at the same moment.
    /// </summary>
    static Health Meet(string kind, AITemperament temper, Vector3 at)
    {
        var person = Resources.Load<SceneObject>($"Citizens/{kind}")!.Instantiate(at, Maths.LookRotation(-at));
        person.Find<Resetor>()!.ResetStates();
        person.FindBelow<AITransitions>()!.temperament = temper;
        person.FindBelow<FreeWalkAIModule>()!.Enabled = true;
        return person.Find<Health>()!;
    }

    /// <summary>Answers how many seconds it took.</summary>
    static float Play(Func<bool> condition, float longest, Action? play = null)
    {
        var begin = Time.Now;
        // The condition is asked before the first step, so one that already holds gives 0. On a
        // timeout the result lies just above the longest time, which callers use to tell failure
        // from success.
        while (!condition() && Time.Now - begin <= longest)
        {
            play?.Invoke();
            Loop.Frame(Time.PhysicsStep);
        }
        return Time.Now - begin;
    }

    void LookAt(Vector3 point)
    {
        var way = Maths.Flat(point - Hero.Transform.Position);
        // A point almost at the hero's own place gives no direction, and normalising it could give
        // no usable vector, so the camera then stays as it was. With the hero at the origin and
        // the point at (0, 0, 1), the eye goes to (0, 2, -4) and looks along +Z.
        if (way.Length() > 0.1f)
            eye.Transform.SetPose(Hero.Transform.Position - Vector3.Normalize(way) * 4 + Vector3.UnitY * 2, Maths.LookRotation(way));
    }
}

/*
 * Cuts the hero short in the middle of what he does and checks that he is up, unchanged in size,
 * not robbed, and able to walk and to begin again. A pursuit joins the action that starts it, the
 * condition that shows it under way and the stops to try; a game is something played behind a
 * door. Both tests call Arrive first, which loads the city and measures the hero, then go through
 * Begin and Check. Faults are collected as sentences, so one failing pursuit does not hide the
 * others, and are asserted at the end. The last vehicle boarded is shared by starting, checking
 * and ending.
 */
using App.AirTracks;
using App.Bosses;
using App.Dancing;
using App.Minigames.HairDressing;
using App.Player;
using App.Traffic;
using BlackJackMiniGame;
using Content.City.Plan;
using Game.Tests.Dancing;

namespace Game.Tests.Meetings;

/// <summary>
/// Whatever the hero is in the middle of can be cut short: he dies, is arrested, his vehicle bursts, he goes through a door, or the player
/// closes the window. A new feature joins with a line in <see cref="pursuits"/>, one behind a door in <see cref="games"/>.
/// </summary>
public sealed class EveryStopTests : GameTest
{
    /// <summary>
    /// The longest wait, in seconds of game time, for a pursuit to begin, for the respawn screen
    /// and for the hero to be up again.
    /// </summary>
    const float MostSeconds = 12;

    /// <summary>Level ground with nothing on it, beside the runway.</summary>
    static readonly Vector3 field = CityLayout.Block("Airfield").Ground.Center with { Y = 0.2f };

    /// <summary>
    /// Walls to climb or to throw the rope at are looked for from here.
    /// </summary>
    static readonly Vector3 home = CityLayout.Place(PlaceKind.HeroStart).Position;

    /// <summary>
    /// The flags say which stops are tried. Death, Arrest, Bursting and Return belong to the first
    /// test, Door to the second, where the order of these lines also decides which game a pursuit
    /// is paired with.
    /// </summary>
    static readonly Pursuit[] pursuits =
    [
        new("on foot", Stops.Death | Stops.Door, static test => test.Stand(field), static _ => true),
        new("flying", Stops.Death, static test => test.TakeOff(), static test => test.Does(CharacterMode.Fly)),
        new("swimming", Stops.Death, static test => test.Stand(new(1050, CityPlan.SeaLevel - 1, 188)),
            static test => test.Does(CharacterMode.Swim)),
        new("climbing", Stops.Death, static test => test.Climb(), static test => test.Does(CharacterMode.Climb)),
        new("on the rope", Stops.Death, static test => test.ThrowRope(), static test => test.Does(CharacterMode.Rope)),
        .. ((string[])["saloon", "motorbike", "bus", "tank", "mech", "helicopter", "propellerPlane"]).Select(Driving),
        Boarding("saloon"), Boarding("motorbike"),
        new("on a skateboard", Stops.Death, static test => test.Board("skateboard"), static test => test.IsDriving),
        Working("taxi", Stops.Arrest), Working("ambulance", Stops.Death), Working("fireTruck", Stops.Bursting),
        Working("garbageTruck", Stops.Arrest), Working("policeCar", Stops.Death),
        new("on an errand", Stops.Arrest | Stops.Door, static _ => Quests.StartQuest("runawayPages"),
            static _ => Quests.CurrentQuest.Exists()),
        new("in a boss fight", Stops.Death | Stops.Arrest | Stops.Door, static test => test.CallBoss(),
            static _ => Bosses.Boss.OrNull() is { IsAlive: true, Object.Active: true }),
    ];

    /// <summary>
    /// Each game begins once the hero has arrived in its scene and is left while it is still going
    /// on.
    /// </summary>
    static readonly Game[] games =
    [
        new("a hand", SceneType.CasinoMiniGame, static test => test.TakeCards()),
        new("a song", SceneType.DancingMiniGame, static test => test.Dance()),
        new("a haircut", SceneType.HairDressingMiniGame, static test => test.TakeScissors()),
        new("a bout", SceneType.PrisonFightClub, static test => test.StepIntoTheRing()),
        new("a run", SceneType.AirTracksMinigame, static test => test.Race()),
    ];

    /// <summary>
    /// Filled by Begin, Check and the way through a door; a test passes only if it is still empty
    /// at the end.
    /// </summary>
    readonly List<string> faults = [];
    /// <summary>
    /// The one that Board made last. It may have been destroyed since, hence the checks for
    /// existence before its use.
    /// </summary>
    VehicleComponents? vehicle;
    /// <summary>
    /// Counts the vehicles made, so that each gets another spot than the one before.
    /// </summary>
    int boarded;
    /// <summary>
    /// Measured by Arrive on a fresh hero; Check compares with it after each stop.
    /// </summary>
    float[] sizes = [];

    [Flags]
    enum Stops
    {
        Death = 1,
        Arrest = 2,
        Bursting = 4,
        Door = 8,

        /// <summary>An errand takes back the vehicle that it lent.</summary>
        Return = 16,
    }

    /// <param name="Begin">As the player would, after each stop again.</param>
    sealed record Pursuit(string Name, Stops Stops, Action<EveryStopTests> Begin, Func<EveryStopTests, bool> Goes);

    /// <param name="Begin">Until he is in the middle of it.</param>
    sealed record Game(string Name, SceneType Place, Action<EveryStopTests> Begin);

    /// <summary>
    /// Looked up at each use, since the tests change scenes and would otherwise hold on to objects
    /// of the last one.
    /// </summary>
    static PlayerModel Hero => ServiceLocator.GetPlayerModel();

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    static QuestManager Quests => World.Find<QuestManager>()!;

    static BossManager Bosses => World.Find<BossManager>()!;

    static ViewsManager Screens => World.Find<ViewsManager>()!;

    bool IsDriving => vehicle.Exists() && vehicle.Driver == Hero.Transform;

    [Fact]
    public void After_each_the_hero_stands_whole_and_can_do_the_same_again()
    {
        Arrive();
        foreach (var pursuit in pursuits)
        {
            // The pursuit begins anew for each of its stops. If it does not begin, that is noted
            // and the stop is left out. In a saloon, for example, he starts before Death, Arrest
            // and Bursting and then once more, four times in all.
            foreach (var stop in (Stops[])[Stops.Death, Stops.Arrest, Stops.Bursting, Stops.Return])
                if (pursuit.Stops.HasFlag(stop) && Begin(pursuit, $"before {stop}"))
                    Check($"{stop} {pursuit.Name}", () => End(stop));
            Begin(pursuit, "once more");
            LeaveAll();
        }
        // Read before the run ends and compared before the next Check, which sets the score to its
        // own amount.
        var (cash, done) = (Save.score, Save.finishedQuests.Count);
        GameRun.End();
        Arrive();
        Assert.Equal((cash, done), (Save.score, Save.finishedQuests.Count));
        // Nothing is stopped here; the empty action only lets the checks run on the hero of the
        // new run.
        Check("A new start", static () => { });
        Assert.True(faults.Count == 0, string.Join("\n", faults));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Each_door_takes_him_elsewhere_and_back_from_the_middle_of_a_game()
    {
        Arrive();
        var interrupted = Array.FindAll(pursuits, static pursuit => pursuit.Stops.HasFlag(Stops.Door));
        for (var i = 0; i < games.Length; i++)
        {
            // Three pursuits carry Door, so they take turns over five games: on foot, errand, boss
            // fight, on foot, errand.
            var (pursuit, game) = (interrupted[i % interrupted.Length], games[i]);
            Begin(pursuit, $"before {game.Name}");
            Check($"{game.Name} {pursuit.Name}", () => GoThereAndBack(game));
            Begin(pursuit, $"after {game.Name}");
            LeaveAll();
        }
        Assert.True(faults.Count == 0, string.Join("\n", faults));
        Assert.Empty(Log.Errors);
    }

    static Pursuit Driving(string id) => new($"in a {id}", Stops.Death | Stops.Arrest | Stops.Bursting, test => test.Board(id),
        static test => test.IsDriving);

    /// <summary>
    /// Holds only in the short time when he already hangs below the vehicle's object but is not yet
    /// its driver. The stop must fall into that gap, so the condition is polled in small steps.
    /// </summary>
    static Pursuit Boarding(string id) => new($"getting into a {id}", Stops.Death | Stops.Bursting | Stops.Return, test => test.Board(id),
        static test => !test.vehicle!.Driver.Exists() && Hero.HeroObject!.IsBelow(test.vehicle.Object));

    /// <summary>
    /// Sitting at the wheel is not enough: the job must have given him a target as well.
    /// </summary>
    static Pursuit Working(string id, Stops stops) => new($"at work in a {id}", stops, test => test.Board(id),
        static test => test.IsDriving && World.Find<MissionManager>()!.Target is not null);

    void Arrive()
    {
        // A run that ends takes them away.
        Input.Source = Hands;
        LoadQuietCity();
        // Otherwise the first errand could call him in the middle of another pursuit.
        World.Find<FirstErrand>()!.CancelInvokes();
        // Nobody asks him whether to open his first boxes.
        World.Find<StartUpCheckerService>()!.Enabled = false;
        // Has to follow the loading and precede the first stop, as later comparisons take these
        // sizes for the right ones.
        sizes = Sizes();
        // Some come after a death.
        PlennixSDK.GetInstance()!.IsAdsEnabled = false;
    }

    /// <summary>
    /// Starts the pursuit and polls its condition. A failure is noted and returned; only the loop
    /// over the stops makes use of the result, elsewhere the test goes on.
    /// </summary>
    bool Begin(Pursuit pursuit, string when)
    {
        pursuit.Begin(this);
        if (Within(MostSeconds, () => pursuit.Goes(this)))
            return true;
        faults.Add($"{pursuit.Name}, {when}: it does not begin.");
        return false;
    }

    void End(Stops stop)
    {
        // Return lets an objective that knows nothing but this vehicle clear it away. The last
        // branch is the arrest: he is put out of his vehicle, if he has one, and then busted. Door
        // is never passed here.
        if (stop == Stops.Death)
            Hero.Health!.Kill(DamageTypes.Shot, null);
        else if (stop == Stops.Bursting)
            vehicle!.health!.Kill(DamageTypes.Explosion, null);
        else if (stop == Stops.Return)
            new ObjectiveData { Vehicle = vehicle }.DestroyRelatedObjects();
        else
        {
            vehicle.OrNull()?.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
            World.Find<CrimeManager>()!.SetBusted(true);
        }
        Run(4);
        // Not every stop brings him down, so the respawn screen is awaited only if he is. Its
        // Close is called directly, in place of the player.
        if (World.Find<PlayerRespawner>()!.IsPlayerDown
            && Within(MostSeconds, static () => Screens.CompareActiveViewType(PanelType.Respawn)))
            World.Find<RespawnView>()!.Close!();
        // Clears the road for the next pursuit. The stop may have removed the vehicle already.
        vehicle.OrNull()?.Object.Destroy();
        Run(1);
    }

    /// <summary>One sentence for each thing that is not as it was before.</summary>
    void Check(string what, Action stop)
    {
        const int before = 5000;
        Save.score = before;
        // A known amount is stored beforehand, so what is saved afterwards can be told from what
        // is merely in memory.
        Save.Save();
        stop();
        // Each fault is noted and the checks go on, so one stop can yield several sentences.
        if (!Within(MostSeconds, IsUp))
            faults.Add($"{what}: he is not up again, before him is " + $"{Screens.GetActiveView().OrNull()?.GetViewType()}.");
        if (!Sizes().SequenceEqual(sizes))
            faults.Add($"{what}: he has another size.");
        // A stop may cost up to the penalty for dying and must never bring money in.
        if (Save.score < before - World.Find<PlayerRespawner>()!.MoneyDeadPenalty || Save.score > before)
            faults.Add($"{what}: he has {Save.score} of {before}.");
        // Reads the stored number itself, so a loss that was never saved shows as a difference.
        if (Preferences.GetInt($"{Save.EntityKey}|Param:score") is var saved && saved != Save.score)
            faults.Add($"{what}: {saved} are saved of {Save.score}.");
        // Without a camera the eye counts as the origin, so far from there its absence is reported
        // as a distance.
        var (place, eye) = (Hero.Transform!.Position, Camera.Main.OrNull()?.Transform.Position ?? default);
        if (Vector3.Distance(place, eye) > 12)
            faults.Add($"{what}: the camera is {Vector3.Distance(place, eye):0} m away.");
        // Half a metre on the level within four seconds is enough. Height is left out, so falling
        // does not pass for walking.
        Hands.Hold(Key.W);
        if (!Within(4, () => Maths.Flat(Hero.Transform.Position - place).Length() > 0.5f))
            faults.Add($"{what}: he does not walk.");
        // Let go even after a failure, or the key would still be down in the next pursuit.
        Hands.Release(Key.W);
    }

    /// <summary>
    /// All four must hold together: he obeys the player, is alive, is no ragdoll, and no other
    /// screen is before him.
    /// </summary>
    static bool IsUp() => Hero.PlayerController!.Controlled && !Hero.Health!.Dead() && !Hero.RagdollHelper!.Ragdolled
        && Screens.CompareActiveViewType(PanelType.Game);

    void GoThereAndBack(Game game)
    {
        var door = WayTo(game.Place);
        Stand(door.Transform.Position);
        Run(1);
        // Taken before the door, so that an arrest which comes too late would show as missing
        // money.
        var cash = Save.score;
        Hands.Tap(Key.E);
        Run(0.1f);
        // Too late: he is through the door.
        World.Find<CrimeManager>()!.SetBusted(true);
        Arrive(game.Place);
        if (Save.score != cash)
            faults.Add($"{game.Name}: the way there cost {cash - Save.score}.");
        game.Begin(this);
        // Enters the exit directly, without walking there, while the game is still going on.
        World.Find<ExitMiniGameTriggerZone>()!.Enter(World.Find<SceneLoadManager>()!);
        Arrive(SceneType.Game);
        // The way back loads the city through the door and not through LoadQuietCity, so it has to
        // be quietened here.
        Quieten();
    }

    /// <summary>
    /// Takes the first door that the player can open and that leads to this scene. If there is
    /// none, the caller fails on the null.
    /// </summary>
    static EnterMiniGameTriggerZone WayTo(SceneType place) => World.FindAll<EnterMiniGameTriggerZone>().Find(way =>
        way.hasPlayerInteraction && way.TeleportData.to.sceneType == place)!;

    /// <summary>
    /// The name alone is not enough, as the loading screen may still cover the new scene.
    /// </summary>
    static void Arrive(SceneType place) =>
        RunUntil(() => SceneLoader.ActiveScene.Name == place.GetSceneName() && !LoadingScreen.Instance!.IsShown);

    /// <summary>At the table, and back into the hall with the cards still on it.</summary>
    void TakeCards()
    {
        WayTo(SceneType.BlackJackMiniGame).Enter(World.Find<SceneLoadManager>()!);
        Arrive(SceneType.BlackJackMiniGame);
        // The exchange opens by itself for whoever has no chips.
        Run(1.5f);
        // Puts the table in front of whatever has opened by itself.
        Screens.ShowView(PanelType.BlackJackGame);
        var (player, table) = (World.Find<QvPlayer>()!, World.Find<QvUIStates>()!);
        // The 100 given here cover the bet of 25; only after the bet can the deal button be
        // awaited.
        player.Win(100);
        World.Find<QvChipManager>()!.ChipClicked(25);
        RunUntil(() => table.dealButton.interactable);
        table.dealButton.Clicked.Raise();
        // A hand can be over as soon as it is dealt, and then the stand button never becomes
        // usable.
        RunUntil(() => table.standButton.interactable || player.endingGame);
        World.Find<BlackJackCasinoMiniGameView>()!.exitButton.Clicked.Raise();
        Arrive(SceneType.CasinoMiniGame);
    }

    /// <summary>A song is recorded beside the game before it can be fetched.</summary>
    void Dance()
    {
        var game = World.Find<DancingManager>()!;
        // Presses E once a second until the view is there, then only waits until the music plays.
        Patience.Until(() => game.mainAudioSource.IsPlaying && World.Find<DancingView>().Exists(), () =>
        {
            if (!World.Find<DancingView>().Exists())
                Hands.Tap(Key.E);
            Run(1);
        });
        Run(5);
        // Playing is not enough: after five seconds the source must hold the clip of the song
        // chosen.
        Assert.Equal(game.dropboxMusicManager.selectedSong!.mainAudioClip, game.mainAudioSource.clip);
    }

    void TakeScissors()
    {
        // Waits for a customer who sits in a barber's chair and not on another seat, which makes
        // the cast below valid.
        RunUntil(static () => World.Find<Customer>().OrNull() is { IsWaiting: true, Chair: BarberChair });
        var chair = (BarberChair)World.Find<Customer>()!.Chair;
        Hero.Transform!.SetPose(chair.BarberPosition, Maths.LookRotation(chair.BarberDirection));
        // The key acts on what the sensor has found, so E has to wait until that is the customer.
        RunUntil(static () => Hero.PlayerMonitor!.InteractiveObjectSensor.InteractiveObject is Customer);
        Press(ScreenChange, Key.E);
        Assert.True(Screens.CompareActiveViewType(PanelType.HairDressingShop));
    }

    /// <summary>The first tournament is free.</summary>
    void StepIntoTheRing()
    {
        Press(ScreenChange, Key.Up, Key.Enter, Key.Enter, Key.Enter, Key.E);
        Assert.False(World.Find<PrisonFightManager>()!.IsMenu);
    }

    void Race()
    {
        Press(ScreenChange, Key.Enter);
        // Puts him straight into the first active vehicle, without the way to its door.
        Hero.HeroObject!.Find<CarDriver>()!.RunDirectlySitting(World.FindAllByTag(Tags.Vehicle).First(static car => car.Active)
            .Find<VehicleComponents>()!);
        RunUntil(static () => Screens.CompareActiveViewType(PanelType.AirTracksMinigame));
        // W is held until the track runs, then let go so that it does not reach into what follows.
        Hands.Hold(Key.W);
        RunUntil(static () => World.Find<AirTracksGameManager>()!.CurrentTrack.IsRunning);
        Hands.Release(Key.W);
    }

    /// <summary>
    /// Ends whatever may be left: first the errand, then the boss, and last a death, which also
    /// clears away the vehicle.
    /// </summary>
    void LeaveAll()
    {
        if (Quests.CurrentQuest.Exists())
            Quests.AbandonActiveQuest();
        Bosses.DespawnBosss(force: true);
        End(Stops.Death);
    }

    /// <summary>
    /// A little above the place, so that he does not start inside the ground.
    /// </summary>
    void Stand(Vector3 place) => Hero.Transform!.Position = place + Vector3.UnitY * 0.1f;

    void TakeOff()
    {
        Stand(field);
        Run(1);
        Hands.Tap(Key.F);
    }

    void Climb()
    {
        var wall = NextWall();
        // One metre before the wall and facing it, as the normal points away from it.
        Hero.Transform!.SetPose(wall.Point + wall.Normal, Maths.LookRotation(-wall.Normal));
        LookAt(wall.Point, pitch: 0);
        Hands.Hold(Key.W);
        // The result is not used, because Begin polls the same condition afterwards.
        Within(3, () => Does(CharacterMode.Climb));
        Hands.Release(Key.W);
    }

    void ThrowRope()
    {
        var wall = NextWall();
        // The wall was found by looking from here, so it is also in sight from here.
        Stand(home);
        LookAt(wall.Point, pitch: -15);
        Run(1);
        Hands.Tap(Key.Q);
    }

    /// <summary>One that he sees from where he began.</summary>
    static RayHit NextWall()
    {
        var nearest = new RayHit();
        // Sends 36 rays, one every ten degrees, from one metre above the start and up to 200 far.
        // Only the first thing a ray meets counts, so a wall behind something else is passed over.
        // If nothing climbable is met, the hit returned is empty.
        for (var yaw = 0; yaw < 360; yaw += 10)
            if (PhysicsQuery.Ray(home + Vector3.UnitY, Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)), out var hit, 200)
                && hit.Collider.Object.Layer == Layers.Climbable && (!nearest.Collider.Exists() || hit.Distance < nearest.Distance))
                nearest = hit;
        return nearest;
    }

    static void LookAt(Vector3 place, float pitch)
    {
        // The yaw comes from the direction on the level, so the height of the place does not
        // matter; the pitch is the caller's.
        var eyes = World.Find<CameraRigController>()!;
        (eyes.Yaw, eyes.Pitch) = (Maths.EulerOf(Maths.LookRotation(Maths.Flat(place - Hero.Transform!.Position))).Y, pitch);
    }

    /// <summary>
    /// Sets a new vehicle on the field and taps E at its handle. The spots lie 12 metres apart: the
    /// first vehicle stands at 12, the nineteenth at 228, the twentieth at 0, and the next at 12
    /// again.
    /// </summary>
    void Board(string id)
    {
        // Pieces of the last one may lie about.
        var place = field + new Vector3(++boarded % 20 * 12, 1.2f, 0);
        vehicle = World.Find<PrefabsManager>()!.GetVehicle(id)!.Instantiate(place, Quaternion.Identity).Find<VehicleComponents>()!;
        // It is made 1.2 above the origin's height and needs time to drop and come to rest before
        // its handle is read.
        Run(2);
        // The handle may be higher than the ground, so only its place on the level is taken.
        Stand(vehicle.handleTrigger!.Position with { Y = field.Y });
        Run(0.5f);
        Hands.Tap(Key.E);
    }

    void CallBoss()
    {
        Stand(CityLayout.Place(PlaceKind.Boss).Position with { Y = field.Y } + new Vector3(0, 0, -20));
        // One that is already there is used again, so there is no second boss.
        if (!Bosses.Boss.Exists())
            Bosses.SpawnBoss("gravelKing");
    }

    /// <summary>
    /// Several modes can run at once, so the one asked for need only be among them.
    /// </summary>
    bool Does(CharacterMode mode) => Hero.CharacterModesHandler!.GetRunningMode().HasFlag(mode);

    /// <summary>
    /// The height scale of the hero, followed by that of each bone. A missing bone gives 0, so the
    /// list keeps its length and order and can be compared entry by entry.
    /// </summary>
    static float[] Sizes()
    {
        var animator = Hero.HeroObject!.Find<Animator>()!;
        return
        [
            Hero.Transform!.LocalScale.Y,
            .. Enum.GetValues<HumanBone>().Select(bone => animator.GetBone(bone).OrNull()?.LocalScale.Y ?? 0),
        ];
    }

    /// <summary>
    /// Looks before each tenth of a second and once more at the end, so a condition that holds
    /// already costs no time. It is evaluated again for the result and therefore must not change
    /// anything.
    /// </summary>
    static bool Within(float seconds, Func<bool> condition)
    {
        for (var waited = 0f; waited < seconds && !condition(); waited += 0.1f)
            Run(0.1f);
        return condition();
    }

    public override void Dispose()
    {
        // The songs are held statically and would outlive the test, so they are dropped once the
        // base has cleaned up.
        base.Dispose();
        DanceFloor.ForgetSongs();
    }
}

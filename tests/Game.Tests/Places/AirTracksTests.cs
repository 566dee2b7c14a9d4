/*
 * Plays the car tracks in the sky through their real scene, with keys for the menus and with keys
 * or set positions and speeds for the driving. Enter loads the scene and starts counting falls;
 * GetGoing then chooses a track, seats the hero in a car and waits until the screen for driving is
 * shown. After that a test drives by keys, or sends the car through gates with DriveThrough.
 * Results are read from the scene, the screen shown, the save and the count of falls.
 */
using App.AirTracks;
using Bots;

namespace Game.Tests.Places;

public sealed class AirTracksTests : GameTest
{
    /// <summary>
    /// Goes up with each Respawn message and starts from 0 at each Enter. Putting the car back by
    /// calling RespawnCar must not add to it, as one of the tests relies on.
    /// </summary>
    int falls;

    public AirTracksTests()
    {
        Enter();
    }

    /// <summary>
    /// Looked up at each use, because Enter loads the scene again and an object kept from before
    /// would be out of date.
    /// </summary>
    static AirTracksGameManager Game => World.Find<AirTracksGameManager>()!;

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    static PanelType Shown => World.Find<ViewsManager>()!.GetActiveView()!.GetViewType();

    /// <summary>
    /// Gates that are switched off are included. The tests take their order for the order in which
    /// they are driven through.
    /// </summary>
    static CheckPoint[] Gates => [.. Game.CurrentTrack.FindAllBelow<CheckPoint>(includeInactive: true)];

    /// <summary>
    /// Cars that are switched off do not count: before one gets in there are four, on the track
    /// just the chosen one.
    /// </summary>
    static SceneObject[] Cars => [.. World.FindAllByTag(Tags.Vehicle).Where(static car => car.Active)];

    /// <summary>
    /// The numbers are the track, the car and the most falls allowed. On the first track there may
    /// be none.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0, 1, 0)]
    [InlineData(0, 2, 0)]
    [InlineData(0, 3, 0)]
    [InlineData(1, 0, 5)]
    [InlineData(1, 2, 5)]
    [InlineData(2, 0, 5)]
    [InlineData(3, 2, 5)]
    [InlineData(3, 3, 5)]
    public void Held_keys_lead_to_the_finish(int track, int number, int mostFalls)
    {
        // So often his fingers think anew.
        PicturesASecond = StepsASecond;
        var car = GetGoing(track, number);
        var driver = new HeldKeys(Hands, car, Game.CurrentTrack);
        // The keys are chosen anew before each picture, until the track no longer runs, which is
        // how a finish shows.
        Patience.Play(() => !Game.CurrentTrack.IsRunning, () =>
        {
            driver.Play();
            Run(Picture);
        });

        Assert.InRange(falls, 0, mostFalls);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whoever_has_chosen_a_track_needs_one_key_to_get_in(int track)
    {
        // The first track is chosen at the start and each D goes one further, so track 2 takes two
        // taps.
        for (var i = 0; i < track; i++)
            Tap(Key.D);
        Tap(Key.Enter);
        Run(0.5f);
        Tap(Key.E);
        RunUntil(() => Shown == PanelType.AirTracksMinigame, 8);
    }

    /// <summary>Or a single fall would be one for ever. The slowest car is the measure.</summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 0)]
    [InlineData(3, 2)]
    public void Every_stretch_can_be_driven_from_where_one_is_put_back(int track, int number)
    {
        // So often his fingers think anew.
        PicturesASecond = StepsASecond;
        var car = GetGoing(track, number);
        var driver = new HeldKeys(Hands, car, Game.CurrentTrack);
        foreach (var gate in Gates)
        {
            // The gate passed last has moved the point of return, so each round begins at a
            // standstill on the next stretch.
            Game.CurrentTrack.RespawnCar();
            // A gate counts as open until it has been passed.
            Patience.Play(() => !gate.IsOpen, () =>
            {
                driver.Play();
                Run(Picture);
            });
        }
        Assert.Equal(0, falls);
    }

    [Fact]
    public void The_option_for_sight_counts_for_the_roads_but_not_for_the_horizon()
    {
        Tap(Key.Enter);
        // Both pairs are a share of 1500 m: 0.2 gives 300 and 0.4 gives 600.
        foreach (var (part, metres) in (ReadOnlySpan<(float, float)>)[(0.2f, 300), (0.4f, 600)])
        {
            World.Find<MvcApp>()!.ApplySight(part);
            Run(0.1f);
            var eye = Engine.Rendering.Camera.Main!;
            Assert.Equal(metres, eye.layerCullDistances[Layers.Ground]);
            // Whichever of the two distances is smaller decides what is seen of the horizon, so
            // that one is checked.
            Assert.InRange(MathF.Min(eye.farClip, eye.layerCullDistances[Layers.Horizon]), 1500, 5000);
        }
    }

    [Fact]
    public void Whoever_gets_past_a_gate_some_other_way_starts_again_before_it_and_so_do_platforms()
    {
        var car = GetGoing(track: 3);
        var (gate, platform) = (Gates[0], Game.CurrentTrack.FindBelow<LerpPositionPlatform>()!);
        // Moved to the far end first, or nobody could tell that the platform is put back to its
        // beginning.
        platform.Transform.Position = platform.movePoints[^1].Position;
        // The car is set down 3.2 m behind the gate and drives away from it, so it never goes
        // through.
        car.Transform.SetPose(gate.Transform.Position + gate.Transform.Forward * 3.2f, gate.Transform.Rotation);
        car.Find<Body>()!.Velocity = gate.Transform.Forward * 12;
        Run(0.5f);

        // Still open means that the gate was not counted as passed.
        Assert.True(gate.IsOpen);
        Assert.True(Vector3.Distance(Game.CurrentTrack.CurrentRespawnPoint.Transform.Position, car.Transform.Position) < 1);
        Assert.True(Vector3.Distance(platform.movePoints[0].Position, platform.Transform.Position) < 0.1f);
    }

    /// <summary>Both ferries, with the keys of somebody who brakes at the line, and of one who never does.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(1, false)]
    public void A_ferry_takes_whoever_drives_onto_it_across(int ferry, bool brakes)
    {
        var car = GetGoing(track: 3);
        var platform = Game.CurrentTrack.FindAllBelow<LerpPositionPlatform>()[ferry];
        // Both are kept before the platform moves. The place of the car is measured along this
        // fixed line: -45 at the start, 0 where the ferry waits, 70 well beyond.
        var (near, ahead) = (platform.Transform.Position, platform.Transform.Forward);
        car.Transform.SetPose(near - ahead * 45 + new Vector3(0, 0.1f, 0), platform.Transform.Rotation);
        car.Find<Body>()!.Velocity = ahead * 12;
        Hands.Hold(Key.W);
        var place = 0f;
        for (var second = 0f; second < 25 && place < 70; second += Picture)
        {
            Run(Picture);
            place = Vector3.Dot(car.Transform.Position - near, ahead);
            // Whoever never brakes keeps W down from before the loop, so there is nothing more to
            // do for him.
            if (!brakes)
                continue;
            // He stands until the bars rise.
            var waits = place > -10 && platform.Object.Children.First(static part => part.Name == "Barrier").Active;
            if (waits)
                Hands.Release(Key.W);
            else
                Hands.Hold(Key.W);
            // S is let go below 0.5 m/s, so that braking does not turn into driving backwards.
            if (waits && Vector3.Dot(car.Find<Body>()!.Velocity, ahead) > 0.5f)
                Hands.Hold(Key.S);
            else
                Hands.Release(Key.S);
        }
        // The place has to be checked as well, since the loop also ends after 25 seconds.
        Assert.True(place >= 70 && falls == 0, $"{place} m, {falls} falls");
    }

    [Theory]
    [InlineData(-25)]
    [InlineData(25)]
    public void Whoever_rams_the_gate_of_a_ferry_at_an_angle_stays_on_board(float degrees)
    {
        var car = GetGoing(track: 3);
        var platform = Game.CurrentTrack.FindBelow<LerpPositionPlatform>()!.Transform;
        // Six metres before the middle of the ferry and turned by 25 degrees to either side. The
        // speed below follows the nose of the car, so it meets the gate askew.
        car.Transform.SetPose(platform.Position - platform.Forward * 6 + new Vector3(0, 0.1f, 0),
            platform.Rotation * Maths.Euler(0, degrees, 0));
        car.Find<Body>()!.Velocity = car.Transform.Forward * 22;
        Hands.Hold(Key.W);
        Run(6);
        Assert.Equal(0, falls);
    }

    [Fact]
    public void A_dent_costs_a_car_nothing()
    {
        var car = GetGoing();
        var body = car.Find<Deformation>()!.body!;
        // A push of 0.4 backwards at a point 2 m ahead of the middle and 0.7 m up, so at the
        // front.
        body.Deform(car.Transform.Position + car.Transform.Forward * 2 + Vector3.UnitY * 0.7f, car.Transform.Forward * -0.4f);
        Run(1);
        // Without this, a push that did nothing would let the test pass.
        Assert.True(body.StructuralDamage > 0);
        Assert.Equal(1, car.health!.GetCurrentHealth());
    }

    [Fact]
    public void A_car_that_rolls_off_the_car_park_comes_back_with_its_driver()
    {
        var car = GetGoing();
        car.Transform.Position = new(0, 2, -60);
        RunUntil(() => falls > 0);
        Run(0.5f);
        Assert.True(Vector3.Distance(Game.CurrentTrack.CurrentRespawnPoint.Transform.Position, car.Transform.Position) < 1);
        // The driver is looked at on his own, since he could be left behind when the car is moved.
        Assert.True(Vector3.Distance(World.FindByTag(Tags.Player)!.Transform.Position, car.Transform.Position) < 3);
    }

    [Fact]
    public void A_finished_track_is_paid_and_shows_its_time_from_then_on()
    {
        var car = GetGoing();
        // The clock starts at this line, so it has to be crossed before the gates.
        DriveThrough(car, Game.CurrentTrack.FindBelow<StartTrigger>()!);
        foreach (var gate in Gates)
            DriveThrough(car, gate);
        Assert.True(Game.CurrentTrack.FinishAnimation.cameraAnimation.IsPlaying);
        RunUntil(() => Shown == PanelType.DoubledRewardView);
        Run(0.5f);
        Tap(Key.Escape);

        // Escape turns down the doubled reward, so the plain one is all that he has.
        Assert.Equal((PanelType.AirTracksSelection, Game.CurrentTrack.MoneyReward), (Shown, Save.score));
        var time = Game.CurrentTrack.BestTime;
        // DriveThrough takes one second for each gate, so the time in seconds is about the number
        // of gates, give or take a fifth.
        Assert.InRange(time, Gates.Length * 0.8f, Gates.Length * 1.2f);
        // The scene is loaded again, so what is shown afterwards has to come from the save.
        Enter();
        var selection = (AirTracksSelectionView)World.Find<ViewsManager>()!.GetActiveView()!;
        Assert.Equal((true, time), (selection.finishedFrame!.Active, Game.CurrentTrack.BestTime));
        Assert.EndsWith(TimeSpan.FromSeconds(time).ToString(@"mm\:ss"), selection.trackFinishedText.text);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_leaves_while_he_sees_his_finish_has_his_money_and_his_mark()
    {
        var car = GetGoing();
        DriveThrough(car, Game.CurrentTrack.FindBelow<StartTrigger>()!);
        foreach (var gate in Gates)
            DriveThrough(car, gate);
        Assert.True(Game.CurrentTrack.FinishAnimation.cameraAnimation.IsPlaying);
        // A fresh SaveEntities shows what has been stored by now, while the finish is still
        // playing. The reward is kept because the scene is about to be left.
        var (saved, reward) = (new SaveEntities(), Game.CurrentTrack.MoneyReward);
        // Writes the stored result into the track, so that the line below checks the save and not
        // what the track knew already.
        saved.AirTracksMinigameSaveEntity.LoadAirTracks([Game.CurrentTrack]);
        Assert.True(Game.CurrentTrack.IsFinished && Game.CurrentTrack.BestTime > 1);
        World.Find<SceneLoadManager>()!.LoadMainMenu();

        // The stored and the present money are both exactly one reward: it is neither lost nor
        // paid again on leaving.
        Assert.Equal((PanelType.LoadingScreen, reward, reward), (Shown, saved.PlayerSave.score, Save.score));
        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.MenuScene);
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, true)]
    [InlineData(8, false)]
    public void After_five_falls_a_way_past_is_offered_between_the_first_gate_and_the_last_stretch(int gates, bool isOffered)
    {
        var car = GetGoing();
        // With 2 the first two gates are passed and the third is the next. With 0 none is passed,
        // with 8 he is on the last stretch.
        foreach (var gate in Gates[..gates])
            DriveThrough(car, gate);
        for (var fall = 0; fall < 5; fall++)
        {
            // Checked before each fall, so an offer that came before the fifth would be noticed.
            Assert.Equal(PanelType.AirTracksMinigame, Shown);
            Tap(Key.R);
        }
        Assert.Equal(isOffered, Shown == PanelType.AirTracksAdSkipView);
        if (!isOffered)
            return;

        Run(0.5f);
        Tap(Key.Up);
        Tap(Key.Enter);
        // Gates[gates] is the first that he has not passed. The way past has to close it, move the
        // point of return to it and set the car there.
        RunUntil(() => !Gates[gates].IsOpen);
        Assert.Equal(Gates[gates].ChangeRespawnPoint, Game.CurrentTrack.CurrentRespawnPoint);
        Assert.True(Vector3.Distance(Gates[gates].ChangeRespawnPoint!.Transform.Position, car.Transform.Position) < 1);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0, 1)]
    [InlineData(0, 2)]
    [InlineData(0, 3)]
    [InlineData(1, 0)]
    [InlineData(2, 0)]
    [InlineData(3, 0)]
    public void Whoever_is_put_back_before_he_has_crossed_the_start_line_still_drives_against_the_clock(int track, int car)
    {
        GetGoing(track, car);
        var clock = World.Find<AirTracksMiniGameView>()!.timeText;
        // Put back before the line is crossed, which must neither start the clock nor keep it from
        // starting later.
        Tap(Key.R);
        Run(1.5f);
        Assert.Equal("0:00", clock.text);

        Hands.Hold(Key.W);
        RunUntil(() => clock.text != "0:00", 6);
    }

    [Fact]
    public void Who_falls_stands_on_the_road_again_at_once_while_the_clock_goes_on()
    {
        var car = GetGoing();
        DriveThrough(car, Game.CurrentTrack.FindBelow<StartTrigger>()!);
        DriveThrough(car, Gates[0]);
        Run(1);
        // 25 m to the side there is no road, and at 160 degrees the car is nearly on its roof. So
        // being put back has to right it as well as move it.
        car.Transform.SetPose(car.Transform.Position + new Vector3(25, 0, 0), Maths.Euler(0, 0, 160));
        RunUntil(() => falls > 0);
        Run(0.3f);

        Assert.True(Vector3.Distance(Gates[0].ChangeRespawnPoint!.Transform.Position, car.Transform.Position) < 1);
        Assert.True(car.Transform.Up.Y > 0.95f && car.Speed < 1);
        // The clock was started before the fall and must not have gone back to nothing.
        Assert.NotEqual("0:00", World.Find<AirTracksMiniGameView>()!.timeText.text);
    }

    /// <param name="share">Of the car's top speed.</param>
    /// <param name="aside">Metres off the middle of the road.</param>
    [Theory]
    [InlineData(0, 0.8f, -1)]
    [InlineData(0, 1, 0)]
    [InlineData(1, 0.75f, 0)]
    [InlineData(1, 0.85f, -2)]
    [InlineData(2, 0.75f, -3)]
    [InlineData(2, 1, -2)]
    [InlineData(3, 0.75f, 0)]
    [InlineData(3, 1, 2)]
    public void A_loop_carries_every_speed_and_the_camera_stays_behind_the_car(int number, float share, float aside)
    {
        // BeforeLoop is in metres along the spline of the track, Seconds is how long the car is
        // watched.
        const float BeforeLoop = 88, Seconds = 4.5f;
        var car = GetGoing(track: 1, number);
        var way = Game.CurrentTrack.Find<Spline>()!;
        car.Transform.SetPose(way.PositionAt(BeforeLoop) + new Vector3(aside, 0.1f, 0), Quaternion.Identity);
        // The top speed is divided by KilometresPerHour to get metres a second. The road runs
        // along Z here, so moving the car aside is a matter of X.
        car.Find<Body>()!.Velocity = Vector3.UnitZ * (car.Find<CarController>()!.m_Topspeed / Maths.KilometresPerHour * share);
        Hands.Hold(Key.W);
        var (eye, wasUpsideDown) = (World.FindByTag(Tags.MainCamera)!.Transform, false);
        for (var frame = 0; frame < Seconds / Picture; frame++)
        {
            Run(Picture);
            // The camera is judged just while the car is nearly on its head, where its up and
            // forward are the hardest to follow.
            if (car.Transform.Up.Y > -0.8f)
                continue;
            wasUpsideDown = true;
            Assert.True(Vector3.Dot(eye.Forward, car.Transform.Forward) > 0.7f && Vector3.Dot(eye.Up, car.Transform.Up) > 0.7f);
        }
        // wasUpsideDown makes sure that the loop was driven at all; otherwise nothing would have
        // been compared above.
        Assert.True(wasUpsideDown && falls == 0 && car.Transform.Up.Y > 0.8f);
    }

    [Fact]
    public void Who_leaves_a_track_stands_before_the_choice_again_and_the_cars_are_parked()
    {
        var car = GetGoing(track: 2);
        Assert.Single(Cars);
        Tap(Key.Backspace);
        Assert.Equal(PanelType.YesNoView, Shown);
        Tap(Key.Enter);

        Assert.Equal(PanelType.AirTracksSelection, Shown);
        // Without a driver and kinematic, the car stays where it is parked.
        Assert.True(!car.Driver.Exists() && car.Find<Body>()!.isKinematic);
        Tap(Key.D);
        Tap(Key.Enter);
        // The choice still stands at track 2, so one D leads to 3. All four cars are there again.
        Assert.Equal((PanelType.Game, 3, 4), (Shown, Game.SelectedTrackID, Cars.Length));
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Who_leaves_a_track_in_the_middle_of_a_loop_sees_nothing_but_the_flight_over_it()
    {
        const float BeforeLoop = 88;
        var car = GetGoing(track: 1);
        car.Transform.SetPose(Game.CurrentTrack.Find<Spline>()!.PositionAt(BeforeLoop) + new Vector3(0, 0.1f, 0), Quaternion.Identity);
        car.Find<Body>()!.Velocity = Vector3.UnitZ * 26;
        // He leaves while the car hangs upside down, when the camera that follows it is turned
        // over too.
        RunUntil(() => car.Transform.Up.Y < -0.5f);
        Tap(Key.Backspace);
        Tap(Key.Enter);
        Run(1);
        // The rig that follows the car must be off, or it would go on moving the picture during
        // the flight.
        Assert.Equal((PanelType.AirTracksSelection, false), (Shown, World.Find<CameraRigController>()!.Enabled));
    }

    [Fact]
    public void Onlookers_fall_when_they_are_run_over_and_let_the_car_through()
    {
        var car = GetGoing();
        // The onlooker nearest to this place is taken, so it matters little if he stands somewhat
        // elsewhere.
        var onlooker = World.FindAll<Glance>().MinBy(static one => Vector3.Distance(one.Transform.Position, new(3.8f, 0, 12)))!.Object;
        var place = onlooker.Transform.Position;
        // Seven metres beside him and turned towards him. At 12 m/s the car would go 12 m in the
        // second below, enough to get past him.
        car.Transform.SetPose(place + new Vector3(-7, 0.05f, 0), Maths.Euler(0, 90));
        Run(0.2f);

        car.Find<Body>()!.Velocity = new(12, 0, 0);
        Run(1);

        Assert.True(onlooker.Find<RagdollHelper>().OrNull() is { Ragdolled: true });
        Assert.True(car.Transform.Position.X > place.X);
    }

    [Fact]
    public void Tracks_lie_side_by_side()
    {
        // Whoever stands on the car park is still on all of them.
        const float CarPark = 60, Apart = 20;
        // Splines are reduced to their points seen from above. Those within 60 m of the middle are
        // left out, because the tracks come together there.
        var ways = World.FindAll<TrackManager>().Select(track => track.Find<Spline>()!)
            .Select(static way => way.points.Select(static point => Maths.Flat(point.position))
                .Where(static place => place.Length() > CarPark).ToArray()).ToArray();
        for (var one = 0; one < ways.Length; one++)
            foreach (var other in ways[..one])
                Assert.True(ways[one].Min(here => other.Min(there => Vector3.Distance(here, there))) > Apart);
    }

    [Fact]
    public void Whoever_walks_over_the_edge_stands_on_the_car_park_again()
    {
        Tap(Key.Enter);
        var hero = World.FindByTag(Tags.Player)!.Transform;
        hero.Position = new(60, 0, -60);
        Run(1);
        // Makes sure that he really fell before it is checked that he is back.
        Assert.True(hero.Position.Y < -5);

        Run(5);
        Assert.InRange(hero.Position.Y, -0.1f, 0.1f);
    }

    void Enter()
    {
        SceneLoader.Load(SceneNames.AirTracksMinigameScene);
        Run(0.3f);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.Respawn, this, () => falls++);
        // Set last, so that nothing told while the scene was loading counts as a fall.
        falls = 0;
    }

    /// <summary>Chooses a track and sits down in one of its cars.</summary>
    VehicleComponents GetGoing(int track = 0, int car = 0)
    {
        for (var i = 0; i < track; i++)
            Tap(Key.D);
        Tap(Key.Enter);
        // Has to be taken before he sits down, since afterwards the other cars are switched off
        // and the number would no longer fit.
        var chosen = Cars[car].Find<VehicleComponents>()!;
        World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(chosen);
        RunUntil(() => Shown == PanelType.AirTracksMinigame);
        return chosen;
    }

    static void DriveThrough(VehicleComponents car, Component gate)
    {
        // From 4 m before the gate, at 12 m/s for one second, the car ends up about 8 m behind it
        // if nothing slows it down.
        car.Transform.SetPose(gate.Transform.Position - gate.Transform.Forward * 4, gate.Transform.Rotation);
        car.Find<Body>()!.Velocity = gate.Transform.Forward * 12;
        Run(1);
    }

    void Tap(Key key)
    {
        Hands.Tap(key);
        // Gives the screen time to change, so that the next key reaches the new one.
        Run(0.2f);
    }
}

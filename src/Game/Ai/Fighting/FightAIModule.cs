/*
 * Runs a fist fight frame by frame. OnEnabled takes the hero as opponent and starts walker and
 * rhythm; OnFrame then leaves a hero in an openable vehicle to DriverRobbery, and otherwise calls
 * Fight unless a hit or grab holds the body. In Fight the walker closes the distance, the attack
 * zone tells whether a strike can land, and Rhythm tells when one is allowed. OnDisabled stops
 * them all.
 */
namespace App.AI;

/// <summary>Fights the hero hand to hand, and drags him out of vehicles.</summary>
public class FightAIModule : AbstractAIScript
{
    public FightAILevel fightAILevel;

    /// <summary>Seconds to drive off for a hero who has just got in, or has just stopped, before he is dragged out.</summary>
    public float headStart = 10;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 300;

    /// <summary>Metres from somebody on the ground at which one waits for him to get up.</summary>
    const float WaitDistance = 2;

    /// <summary>Metres at which a strike lands on whoever stands ahead.</summary>
    const float ArmsLength = 1.1f;

    PlayerModel player = null!;
    Opponent? hero;
    DriverRobbery robbery = null!;
    HitHandler? hitHandler;
    AttackZone? attackZone;

    private protected FightRhythm Rhythm { get; } = new();

    protected NavmeshWalker Walker { get; private set; } = null!;

    protected AdvancedFightController FightController { get; private set; } = null!;

    /// <summary>A grab or a hit that moves him has him in its power.</summary>
    protected bool IsHeld => hitHandler.Exists() && hitHandler.RunningKinematic;

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        Walker = this.GetComponentSafe<NavmeshWalker>()!;
        FightController = ComponentsRoot.GetComponentSafe<AdvancedFightController>()!;
        hitHandler = ComponentsRoot.GetComponentSafe<HitHandler>();
        attackZone = ComponentsRoot.GetComponentInChildrenSafe<AttackZone>(includeInactive: true);
        robbery = new(this, Walker);
        // The level is read only here, so changing it later leaves the rhythm as it was. A
        // Gangster pauses for 0.3 seconds at most, others for at least 0.6.
        if (fightAILevel == FightAILevel.Gangster)
            Rhythm.Set(pause: new(0.15f, 0.3f), attack: new(1.5f, 3));
        else
            Rhythm.Set(pause: new(0.6f, 0.9f), attack: new(0.3f, 1.3f));
    }

    protected override void OnEnabled()
    {
        if (player.HeroObject.OrNull() is not { } heroObject)
            return;
        // The Opponent is kept from fight to fight and replaced only when the hero has another
        // object.
        if (hero?.Object != heroObject)
            hero = new(heroObject);
        BeginFight(hero!);
    }

    protected override void OnDisabled()
    {
        robbery.Stop();
        EndFight();
    }

    protected override void OnFrame()
    {
        if (hero is null || !hero.Object.Exists())
            return;
        Rhythm.Update();
        if (player.PlayerMonitor.OrNull() is { } monitor && monitor.IsSittingInOpenableVehicle())
        {
            // Update answers true only in the frame in which the driver is seized, and only then
            // are the blows stopped. With a headStart of 10, a hero at rest for 4 seconds finds
            // him waiting at the door.
            if (robbery.Update(monitor.GetVehicle(), waits: monitor.SecondsAtRest < headStart))
                FightController.Stop();
        }
        else if (!IsHeld)
        {
            // Drops a half-finished wait at the door, so a hero who gets in again has the full
            // delay before him.
            robbery.Stop();
            Fight(hero);
        }
    }

    private protected void BeginFight(Opponent opponent)
    {
        Walker.FollowTransform(this, opponent.Transform, NavmeshWalkerSpeed.Run);
        Rhythm.Start();
        // Removing the handler first keeps it subscribed once, even if BeginFight runs twice
        // without EndFight between.
        FightController.OnStartCombo -= Rhythm.StartCombo;
        FightController.OnStartCombo += Rhythm.StartCombo;
    }

    protected void EndFight()
    {
        Walker.Stop();
        FightController.Stop();
        Rhythm.Stop();
        FightController.OnStartCombo -= Rhythm.StartCombo;
    }

    private protected void Fight(Opponent opponent)
    {
        // Repeated in each frame while he lies there, this restarts the pause of one second, so
        // strikes resume only about a second after he is up.
        if (opponent.IsDown)
            Rhythm.LetGetUp();
        var isInReach = attackZone.Exists() && attackZone.IsIn;
        if (isInReach)
        {
            FightController.Run();
            Walker.Stop();
            if (!opponent.IsDown)
                TurnTo(opponent.Place);
        }
        else if (opponent.IsDown && Vector3.Distance(opponent.Place, ComponentsRoot.Position) < WaitDistance)
        {
            Walker.Stop();
        }
        else if (Vector3.Distance(opponent.Place, ComponentsRoot.Position) < ArmsLength)
        {
            // Near enough, but he looks past him.
            Walker.Stop();
            // Turning on the spot is what brings him into the attack zone here.
            TurnTo(opponent.Place);
        }
        else if (Walker.TargetTransform != opponent.Transform)
        {
            // Needed after a robbery, for instance, when the walker may still be following a door
            // handle.
            Walker.FollowTransform(this, opponent.Transform, NavmeshWalkerSpeed.Run);
        }
        // Reached from all the branches above, so a pause or lost reach passes false in the same
        // frame.
        FightController.Control(!Rhythm.IsPaused && isInReach && opponent.CanBeAttacked, attackPressedDown: false);
    }

    void TurnTo(Vector3 opponent)
    {
        var way = Maths.Flat(opponent - ComponentsRoot.Position);
        // Somebody at the very same place gives no direction to look in. At 300 degrees a second,
        // a frame of 0.02 seconds turns him by 6 degrees at most.
        if (way != Vector3.Zero)
            ComponentsRoot.Rotation = Maths.RotateTowards(
                ComponentsRoot.Rotation, Maths.LookRotation(way), TurnSpeed * Time.Delta);
    }
}

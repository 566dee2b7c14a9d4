using Content.Places.RingHall.Fighters;
using static Content.Places.RingHall.HallPlan;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>
/// Whoever runs the fights, with all that he leads: the ways in, the places in the ring, the shots in which both are seen, and two
/// who fight as long as nobody pays for more.
/// </summary>
static class FightPlaces
{
    /// <summary>As large as any.</summary>
    const int TeamSize = 5;

    /// <summary>Nobody wins the fight that is only there to be looked at.</summary>
    const float Endless = 1_000_000;

    public static SceneObject Build()
    {
        var (left, right) = (new TeamCorner(-1, TeamSize), new TeamCorner(1, TeamSize));
        var (redFighter, blueFighter) = (Showman("Contenders/Anvil").At(-1, RingHeight, 0, yaw: 90),
            Showman("Contenders/Lefty").At(1, RingHeight, 0, yaw: -90));
        var centroid = new SceneObject("Centroid") { Components = { new CentroidBetweenFighters() } }.At(0, RingHeight + 1.5f, 0);
        var (noMoney, purchase) = (Sound("Interface/Back"), Sound("Interface/Coin"));
        var orbit = new CameraRotateAround
        {
            Loop = true, PlayOnEnable = false, pivotPoint = centroid.Transform, distanceFromPivot = 4.6f, cameraHeight = 0.5f,
            rotationSpeed = 9,
        };
        var manager = new PrisonFightManager
        {
            LeftSideInitPositions = left.Starts, RightSideInitPositions = right.Starts,
            LeftSideTargetPositons = left.Spots, RightSideTargetPositons = right.Spots,
            LeftSideEntranceCameras = left.Shots, RightSideEntranceCameras = right.Shots,
            ringReach = RingReach, CameraSwitchTriggers = [left.Trigger, right.Trigger], LeftDoor = left.Door, RightDoor = right.Door,
            MenuFighterA = redFighter, MenuFighterB = blueFighter, MenuCameraAnimation = orbit,
            Centroid = centroid.Find<CentroidBetweenFighters>()!, NoMoneySound = noMoney, PurchaseSound = purchase,
        };
        return new SceneObject("Fights")
        {
            Components = { new NavigationSurface(), orbit, noMoney, purchase, manager, new Padding { share = 0.6f } },
            Children = { left.Place, right.Place, centroid, redFighter, blueFighter },
        }.InPlace();
    }

    static SceneObject Showman(string look)
    {
        var fighter = Resources.Load<SceneObject>(look)!.Copy();
        fighter.Find<Health>()!.maxHealth = Endless;
        return fighter;
    }

    static AudioSource Sound(string name) => new() { clip = Resources.Load<AudioClip>("Sounds/" + name) };
}

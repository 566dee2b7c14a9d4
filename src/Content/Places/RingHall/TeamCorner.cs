/*
 * Sets up all that one team needs to enter: starting places behind the door, spots in the ring,
 * two camera shots, a trigger before the gate, and the door itself. The constructor does it all,
 * and Mark, Shot and Way hang what they make under Place. Coordinates count from the middle of the
 * ring, with side mirroring them. The public fields hand the pieces to whoever runs the entrance;
 * nothing here starts a shot or opens the door.
 */
using static Content.Places.RingHall.HallPlan;

namespace Content.Places.RingHall;

/// <summary>One team's side of the ring, with its way there.</summary>
sealed class TeamCorner
{
    /// <summary>Seconds; longer than anybody needs to come in.</summary>
    const float LongestShot = 25;

    /// <summary>
    /// Names the animator's bool after the door's own constant, so that both mean the same
    /// parameter.
    /// </summary>
    const string Open = SlidingDoor.OPEN;

    public readonly SceneObject Place;
    public readonly Transform[] Starts;
    public readonly EntranceTargetPoint[] Spots;

    /// <summary>At the door, and in the ring.</summary>
    public readonly CameraAnimationBase[] Shots;

    /// <summary>Before the gate.</summary>
    public readonly CameraSwitchTrigger Trigger;
    public readonly SlidingDoor Door;

    /// <param name="side">-1 for the left team, 1 for the right one.</param>
    public TeamCorner(int side, int teamSize)
    {
        // Must come first, since Mark, Shot and Way add to it.
        Place = new(side < 0 ? "Left team" : "Right team");
        (Starts, Spots) = (new Transform[teamSize], new EntranceTargetPoint[teamSize]);
        for (var member = 0; member < teamSize; member++)
        {
            // The first one in the middle, the others beside him.
            var (z, yaw) = ((member + 1) / 2 * (member % 2 == 0 ? 1 : -1), -90 * side);
            // For members 0 to 4 z is 0, -1, 1, -2, 2. Each waits half a metre behind the one
            // before, from 15.2 on, and the factor 0.35 keeps them between the walls of the
            // passage.
            var start = Mark("Start", new((HalfWidth + 1.2f + member * 0.5f) * side, 0, z * 0.35f), yaw);
            // Wider apart than at the start. The shift has the sign of the side, so the teams
            // stand 2.8 out of line with each other.
            var spot = Mark("Ring spot", new(TeamLine * side, RingHeight, z * 1.1f + TeamAside * side), yaw);
            (Starts[member], Spots[member]) = (start.Transform, new());
            spot.Components.Add(Spots[member]);
        }
        Shots =
        [
            Shot(from: new(8.9f * side, 1.2f, -1.5f), to: new(8.5f * side, 1.5f, -1.6f)),
            Shot(from: new(1.2f * side, 1.6f, -1.6f), to: new(2.4f * side, 2.3f, -1.2f)),
        ];
        // Needs Shots to be filled already: whoever reaches the gate switches to the view in the
        // ring.
        Trigger = new() { TargetInitiatorTags = [Tags.Player, Tags.Dog, Tags.Enemy], NextCamera = Shots[1] };
        // Inactive at first, so nobody sets it off until its object is switched on.
        var gate = Mark("At the gate", new((RingReach + 0.6f) * side, RingHeight, 0), 0);
        (gate.Layer, gate.Active) = (Layers.IgnoreRaycast, false);
        // Spans the whole width of the passage, so that no one walks past it.
        gate.Components.Add(new BoxCollider { center = new(0, 1, 0), size = new(0.4f, 2, TeamPassage), isTrigger = true });
        gate.Components.Add(Trigger);
        Door = Way(side);
    }

    SceneObject Mark(string name, Vector3 place, float yaw)
    {
        var mark = new SceneObject(name) { Transform = { LocalPosition = place, LocalRotation = Maths.Euler(0, yaw) } };
        Place.Children.Add(mark);
        return mark;
    }

    CameraSimpleLerp Shot(Vector3 from, Vector3 to)
    {
        // The curve reaches its end at 0.4, so the camera travels for 10 of the 25 seconds and
        // then rests.
        var shot = new CameraSimpleLerp
        {
            PlayOnEnable = false, Duration = LongestShot, pointA = Mark("Eye", from, 0).Transform, pointB = Mark("Eye", to, 0).Transform,
            animationCurve = new() { { 0, 0 }, { 0.4f, 1 }, { 1, 1 } }, dynamicZooming = true,
        };
        Place.Components.Add(shot);
        return shot;
    }

    /// <summary>The door and the gate before it open and close as one.</summary>
    SlidingDoor Way(int side)
    {
        var (leaf, gate) = (TeamDoor.Leaf(side < 0 ? Palette.Blue : Palette.Red), Cage.Gate());
        gate.Name = "Gate";
        // The door's z points away from the ring on both sides, so 6.5 - 14 = -7.5 puts the gate
        // right at the fence.
        gate.Transform.LocalPosition = new(0, RingHeight, RingReach - HalfWidth);
        var door = new SlidingDoor
        {
            openSound = Resources.Load<AudioClip>("Sounds/RingHall/DoorOpens"),
            closeSound = Resources.Load<AudioClip>("Sounds/RingHall/DoorCloses"),
        };
        Place.Children.Add(new SceneObject(side < 0 ? "LeftDoor" : "RightDoor")
        {
            Transform = { LocalPosition = new(HalfWidth * side, 0, 0), LocalRotation = Maths.Euler(0, 90 * side) },
            Components = { new Animator { controller = moves, rootMotion = false }, door },
            Children = { leaf, gate },
        });
        return door;
    }

    /// <summary>
    /// The clips only hold still; the movement comes from the blend between the two states. Tracks
    /// find their parts by name, so "Leaf" and "Gate" must stay the names of the door's children.
    /// </summary>
    static readonly AnimatorController moves = new("Team door")
    {
        bools = [Open],
        Layers =
        {
            new("Base Layer")
            {
                States = { Held("Closed", 0), Held("Opened", TeamPassage) },
                Transitions = { new("Closed", "Opened", Open, 0.9f), new("Opened", "Closed", "!" + Open, 0.7f) },
            },
        },
    };

    /// <summary>
    /// The same shift serves leaf and gate. Opened, it is as wide as the passage, which clears it
    /// wholly.
    /// </summary>
    static AnimatedState Held(string name, float aside)
    {
        var pose = PartPose.Moved(aside, 0, 0);
        return new(name, new PartClip(name, 1)
        {
            Tracks = { ["Leaf"] = { { 0, pose }, { 1, pose } }, ["Gate"] = { { 0, pose }, { 1, pose } } },
        }) { loop = true };
    }
}

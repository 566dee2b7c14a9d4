/*
 * Walks from the entrance to the ring, then jumps to the stairs and climbs them. The gallery and
 * the sparring are reached by Put as well. Walks are measured in seconds with W held, so a change
 * of speed or layout shifts what the pictures show.
 */
using App.GUI;

namespace Views.Places;

/// <summary>From the door into the cage, and up to the galleries.</summary>
public sealed class RingHallView : View
{
    public override string Scene => SceneNames.PrisonFightClubScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.6f),
        Picture("entrance"),
        Hold(Key.W),
        Wait(2.6f),
        Picture("lane"),
        Wait(1.2f),
        Film("gate", frames: 6, secondsBetween: 0.25f),
        Wait(0.6f),
        Release(Key.W),
        Wait(0.8f),
        Picture("ring"),
        Put(new(-6.6f, 0, 16.9f), yaw: -90),
        Face(-90),
        Picture("stairs"),
        Hold(Key.W),
        Film("climb", frames: 6, secondsBetween: 0.5f),
        Wait(1),
        Release(Key.W),
        Put(new(-15.4f, 4, 7), yaw: 120),
        Face(118),
        Look(right: 0, up: -60),
        Wait(0.5f),
        Picture("gallery"),
        Put(new(2, 0, -13.5f), yaw: 45),
        Wait(0.5f),
        Film("sparring", frames: 6, secondsBetween: 0.3f),
    ];
}

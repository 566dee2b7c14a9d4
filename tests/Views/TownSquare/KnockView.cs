/*
 * Sets a policeman 6 in front of the hero, who runs into him with W and Shift held. The keys stay
 * down through the first film, which spans 0.8 seconds, and are released before the second one
 * follows him getting up.
 */
namespace Views.TownSquare;

/// <summary>The hero runs into a policeman, who falls, gets up and goes on.</summary>
public sealed class KnockView : View
{
    public override string Scene => "Square";

    public override IReadOnlyList<Step> Steps =>
    [
        Do(StandInTheWay),
        Put(new(0, 0, -17.5f)),
        Hold(Key.W),
        Hold(Key.LeftShift),
        Wait(0.55f),
        Film("fall", frames: 9, secondsBetween: 0.1f),
        Release(Key.LeftShift),
        Release(Key.W),
        Look(right: 330, up: -40),
        Film("rise", frames: 16, secondsBetween: 0.3f),
    ];

    static void StandInTheWay()
    {
        var policeman = World.FindByName("Policeman")!;
        policeman.Transform.Position = new(0, 0, -11.5f);
        // Keeps him from walking out of the hero's path before they meet.
        policeman.Find<NavigationAgent>()!.speed = 0;
    }
}

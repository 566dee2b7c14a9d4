using Content.Places.Casino.Gaming;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>Slot machines along the left wall and, back to back, between the columns and it.</summary>
static class SlotHall
{
    /// <summary>The middle of the machines that look at the nave.</summary>
    public const float IslandX = -12.7f;

    const int Count = 5;

    /// <summary>The middle of a bay between two columns.</summary>
    public static float Bay(int bay) => Shell.FirstColumn + (bay + 0.5f) * Shell.ColumnStep;

    public static SceneObject Build()
    {
        var hall = new SceneObject("Slot hall")
        {
            Components = { Signs.Show("LUCKY SEVENS", 0.7f, -Shell.Side + 0.3f, 3.6f, Bay(2), yaw: -90) },
            Children = { Lamp("Slot lamp", Palette.Violet.Lighter(0.35f), range: 9, intensity: 0.7f).At(-13.5f, 3.6f, Bay(1)) },
        };
        for (var bay = 0; bay < 4; bay++)
            hall.Children.Add(SlotMachine.Bank(Count, bay).At(-Shell.Side + 0.45f, 0, Bay(bay), yaw: -90));
        for (var bay = 1; bay < 3; bay++)
        {
            hall.Children.Add(SlotMachine.Bank(Count, bay + 5).At(IslandX, 0, Bay(bay), yaw: -90));
            hall.Children.Add(SlotMachine.Bank(Count, bay + 9).At(IslandX - 0.65f, 0, Bay(bay), yaw: 90));
        }
        return hall;
    }
}

namespace Content.Vehicles.Assembly;

/// <summary>What turns, lifts or tips on a vehicle. No form of the vehicle ever welds it to the body.</summary>
static class MovingParts
{
    const string Name = "Moving parts";

    public static SceneObject Of(params SceneObject[] parts) => new(Name) { Children = { parts } };

    public static bool Contain(SceneObject part)
    {
        for (var above = part; above.Exists(); above = above.Parent!)
            if (above.Name == Name)
                return true;
        return false;
    }
}

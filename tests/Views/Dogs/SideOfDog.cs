namespace Views.Dogs;

/// <summary>Runs beside a dog and films it.</summary>
[CreationOrder(1000)]
sealed class SideOfDog : Component
{
    public static SceneObject? Dog { get; set; }

    public static void Begin()
    {
        foreach (var screen in World.FindAll<Canvas>())
            screen.Enabled = false;
        // The player's own camera goes on steering him.
        Camera.Main!.depth = -10;
        World.Place(new SceneObject("Viewer") { Components = { new Camera { depth = 10, fieldOfView = 42 }, new SideOfDog() } });
    }

    protected override void OnLateFrame()
    {
        if (!Dog.Exists())
            return;
        var middle = Dog.Transform.Position + new Vector3(1.4f, 0.6f, 0);
        Transform.Position = middle + new Vector3(0, 0.6f, -5);
        Transform.LookAt(middle);
    }
}

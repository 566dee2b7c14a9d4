namespace App.Dancing;

/// <summary>Cuts between places around the hero while he dances.</summary>
public sealed class DancingCameraManager : Component
{
    public Transform[] cameraPoints = [];

    /// <summary>In percent, each time.</summary>
    public int CameraChangePropability = 50;

    /// <summary>Seconds from one chance to the next.</summary>
    public float cameraChangeFrequency = 3;

    /// <summary>Metres above the hero's feet, where all of them look.</summary>
    public float cameraLookAtYoffset = 1.181f;

    Transform eye = null!, target = null!;
    float timer;

    public void PickCamera()
    {
        eye.Position = Chance.Of(cameraPoints).Position;
        eye.LookAt(target.Position);
    }

    protected override void OnEnabled() => timer = 0;

    protected override void OnFirstFrame()
    {
        var hero = ServiceLocator.GetPlayerModel().HeroObject!;
        eye = ServiceLocator.GetCamera()!.Transform;
        target = World.Place(new SceneObject("tempLookAtTarget")).Transform;
        foreach (var thing in cameraPoints.Append(eye).Append(target))
            thing.Object.SetParent(hero);
        target.LocalPosition = new(0, cameraLookAtYoffset, 0);
        Enabled = false;
    }

    protected override void OnFrame()
    {
        timer += Time.Delta;
        if (timer <= cameraChangeFrequency)
            return;
        timer = 0;
        if (CameraChangePropability > Chance.Range(0, 100))
            PickCamera();
    }
}

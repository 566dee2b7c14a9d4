namespace App.Util;

/// <summary>What is left of broken things goes only when nobody looks.</summary>
public static class Remains
{
    /// <summary>Whether the camera looks another way. Heights don't count.</summary>
    public static bool IsUnseen(Vector3 place)
    {
        var camera = ServiceLocator.GetCamera();
        return !camera.Exists()
            || Vector3.Dot(Maths.Flat(place - camera.Transform.Position), Maths.Flat(camera.Transform.Forward)) <= 0;
    }
}

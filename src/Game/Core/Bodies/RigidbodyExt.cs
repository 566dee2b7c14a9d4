namespace App.Util;

/// <summary>Switches a body between the simulation and whoever moves it.</summary>
public static class RigidbodyExt
{
    public static void SetCollisionDetection(this Body body, bool isKinematic) =>
        body.detection = isKinematic ? DetectionMode.Automatic : DetectionMode.Continuous;

    public static void SetIsKinematic(this Body body, bool isKinematic)
    {
        body.isKinematic = isKinematic;
        body.SetCollisionDetection(isKinematic);
    }

    /// <summary>Goes back to the detection that the body had in that mode, when it is known.</summary>
    public static void SetIsKinematic(this Body body, bool isKinematic, RigidbodyStateHolder originaStateHolder)
    {
        body.SetIsKinematic(isKinematic);
        if (originaStateHolder.IsInitialize && originaStateHolder.IsKinematic == isKinematic)
            body.detection = originaStateHolder.CollisionDetectionMode;
    }
}

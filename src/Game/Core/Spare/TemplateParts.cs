namespace App.Core;

/// <summary>How a piece of an imported model stands in the template that is made of it.</summary>
public abstract class TemplatePart
{
    /// <summary>Classes of the components that it gets.</summary>
    public Type[] attachedComponents = [];

    public PositioningType positioningType;
    public Vector3 usedPosition;

    /// <summary>The object, or the renderer, from which the position is measured.</summary>
    public string offsetedObjectHiearchyPath = "";

    public Vector3 offsetedBoundsPosition;
    public Quaternion localRotation = Quaternion.Identity;
    public Vector3 localScale = Vector3.One;
}

/// <summary>A piece that is put into the template.</summary>
public sealed class PrefabHiearchyModel : TemplatePart
{
    public SceneObject? gameObject;
    public string Tag = Tags.Untagged;
    public int Layer = Layers.Default;
    public bool keepTransformations, keepScale;
}

/// <summary>A piece that the template has already, and that moves to another place in it.</summary>
public sealed class ReAssignHiearchyModel : TemplatePart
{
    public SceneObject? gameObjectReference;
    public string AssignedHiearchyPath = "";
    public string Tag = Tags.VehicleCollider;
    public int Layer = Layers.Impact;
    public bool keepTransformations = true;
}

public enum PositioningType
{
    RelativePosition = 0,
    LocalPosition = 1,
    PositionOffsetFromObject = 2,
    PossitionOffsetFromRendererBounds = 3,
}

public enum WheelCountEnum
{
    FourWheels = 4,
    SixWheels = 6,
}

namespace App.Clothing;

/// <summary>An item with a shape: a head, a body, something to wear.</summary>
public class CustomizationItem : BaseItem
{
    public enum BodyTypes
    {
        None = 0,
        Normal = 2,
        Fat = 4,
        Slim = 8,
    }

    public enum RaceTypes
    {
        None = 0,
        Afro = 16,
        Caucasian = 32,
        Asian = 64,
    }

    public enum StatureType
    {
        Small = 0,
        Normal = 1,
        Tall = 2,
    }

    /// <summary>The path of its model.</summary>
    public string Widget3D { get; init; } = "";

    /// <summary>Of a head or a body: whom it belongs to.</summary>
    public BodyTypes bodyType;
    public RaceTypes raceType;

    /// <summary>The parts of the body below it stay visible.</summary>
    public bool noHideBody;

    /// <summary>How far its model takes on each of the shapes that it has, 0 to 1.</summary>
    public float[] blendShapeWeight = [];

    public virtual string GetItemPath(BodyTypes bodyType) => Widget3D;
}

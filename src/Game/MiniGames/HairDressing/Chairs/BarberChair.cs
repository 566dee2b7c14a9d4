namespace App.Minigames.HairDressing;

/// <summary>Here hair is cut.</summary>
public sealed class BarberChair : ChairBase
{
    /// <summary>Where the hairdresser stands.</summary>
    public Transform barberActionPosition = null!;

    public Vector3 BarberPosition => barberActionPosition.Position;

    public Vector3 BarberDirection => SitDirection;
}

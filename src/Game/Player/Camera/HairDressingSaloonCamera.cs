namespace App.Player;

/// <summary>Shows who sits in a barber's chair.</summary>
public sealed class HairDressingSaloonCamera : Component
{
    /// <summary>Moves there.</summary>
    public void SetCamera(Vector3 position, Vector3 direction) { } // open

    /// <summary>Is there at once.</summary>
    public void SetCamera(Vector3 position, Quaternion rotation) { } // open
}

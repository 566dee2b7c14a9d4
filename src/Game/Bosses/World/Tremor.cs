namespace App.Bosses;

/// <summary>The ground shakes under somebody so heavy. Clips call it.</summary>
public sealed class Tremor : Component
{
    /// <summary>Metres from which on nothing is felt.</summary>
    public float reach = 60;

    /// <param name="strength">Metres by which the picture shakes close by.</param>
    public void Tremble(float strength)
    {
        if (!Camera.Main.Exists())
            return;
        var share = 1 - Vector3.Distance(Camera.Main.Transform.Position, Transform.Position) / reach;
        if (share > 0)
            CameraShake.Begin(strength * share);
    }
}

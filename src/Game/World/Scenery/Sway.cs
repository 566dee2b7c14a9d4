namespace App.Scenery;

/// <summary>Looks around a little, like someone who leans on a table.</summary>
public sealed class Sway : Component
{
    /// <summary>To either side and up and down.</summary>
    public float degrees = 0.7f;

    public float seconds = 11;

    Quaternion calm;

    protected override void OnCreated() => calm = Transform.LocalRotation;

    protected override void OnFrame()
    {
        var part = Time.Now / seconds * MathF.Tau;
        Transform.LocalRotation = calm * Maths.Euler(MathF.Sin(part * 1.6f) * degrees * 0.5f, MathF.Sin(part) * degrees);
    }
}

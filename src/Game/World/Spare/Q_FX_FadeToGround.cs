namespace App.Effects;

/// <summary>Sinks and shrinks once it is told that the effect ends.</summary>
public sealed class Q_FX_FadeToGround : Q_FX_ScriptBase
{
    /// <summary>Metres a second.</summary>
    public Vector3 speed = -Vector3.UnitY;
    public bool isDown;

    /// <summary>Share of the way to <see cref="scale"/> in a second.</summary>
    public float scaleSpeed;
    public Vector3 scale;

    public void OnDead() => isDown = true;

    protected override void OnStart() { }

    protected override void OnResetObject() => isDown = false;

    protected override void OnFrame()
    {
        if (!isDown)
            return;
        Transform.Position += speed * Time.Delta;
        Transform.LocalScale = Maths.Lerp(Transform.LocalScale, scale, scaleSpeed * Time.Delta);
    }
}

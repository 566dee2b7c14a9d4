namespace App.GUI.InputHandling;

/// <summary>Lights a button up and lets it sink while it is held, by a finger or by a key.</summary>
public sealed class PressLight : Component
{
    public Color light = UiStyle.Primary;
    public float heldSize = 0.92f;

    const float SecondsToFade = 0.15f;

    IButton button = null!;
    Image face = null!;
    Color restingColor;
    float glow;

    protected override void OnCreated()
    {
        button = Find<IButton>()!;
        face = Find<Image>()!;
        restingColor = face.color;
    }

    protected override void OnLateFrame()
    {
        var goal = button.Pressed() ? 1 : Math.Max(0, glow - Time.RealDelta / SecondsToFade);
        if (goal == glow)
            return;
        glow = goal;
        face.color = Color.Lerp(restingColor, light, glow);
        Transform.LocalScale = new(Maths.Lerp(1, heldSize, glow));
    }
}

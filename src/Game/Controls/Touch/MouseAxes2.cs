namespace App.GUI.InputHandling;

/// <summary>The movement of the mouse as a pad, touched while the left button is held.</summary>
public sealed class MouseAxes2(string horizontalAxisName, string verticalAxisName) : IAxes2
{
    public Vector2 GetAxes() => new(Input.Axis(horizontalAxisName), Input.Axis(verticalAxisName));

    public bool Touched() => Input.Held(Key.MouseLeft);
}
